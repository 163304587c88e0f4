export * from './analysis-modes';
