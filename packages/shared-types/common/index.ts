export * from './date-time';
export * from './locale';
export * from './numbers';
export * from './text';
