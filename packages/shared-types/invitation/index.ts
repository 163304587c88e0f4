export * from './code';
export * from './errors';
export * from './history';
