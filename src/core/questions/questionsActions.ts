export * from './questionsChanges'
