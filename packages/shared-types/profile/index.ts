export * from './birth';
export * from './location-search';
export * from './me';
export * from './place';
export * from './profile';
