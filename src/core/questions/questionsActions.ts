export * from './questionsChanges'
export * from './questionsRequests'
