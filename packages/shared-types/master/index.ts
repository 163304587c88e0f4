export * from './current-master';
export * from './masters';
export * from './specialties';
export * from './withdrawal';
