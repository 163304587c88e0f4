export * from './merge';
export * from './message';
