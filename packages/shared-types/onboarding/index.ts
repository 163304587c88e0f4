export * from './commands';
export * from './errors';
export * from './state';
