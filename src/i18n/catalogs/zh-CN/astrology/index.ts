export * from './natal-info';
