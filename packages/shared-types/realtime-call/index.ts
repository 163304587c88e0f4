export * from './errors';
export * from './invitation';
export * from './session';
