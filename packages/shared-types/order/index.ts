export * from './ongoing';
