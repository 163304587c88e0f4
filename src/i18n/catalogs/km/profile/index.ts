export * from './account';
export * from './birth-profiles';
export * from './me';
export * from './settings';
