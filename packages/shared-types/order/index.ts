export * from './lists';
export * from './ongoing';
