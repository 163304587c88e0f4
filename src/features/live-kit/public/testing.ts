export * from '../testing/native';
