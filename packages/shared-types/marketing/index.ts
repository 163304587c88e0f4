export * from './content';
export * from './preferences';
export * from './updates';
