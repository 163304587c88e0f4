export * from './list';
export * from './settings';
