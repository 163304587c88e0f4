export * from './content';
export * from './preferences';
