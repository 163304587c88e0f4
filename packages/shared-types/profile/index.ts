export * from './birth';
export * from './me';
export * from './place';
export * from './profile';
