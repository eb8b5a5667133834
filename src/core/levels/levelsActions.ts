export * from './levelsChanges'
