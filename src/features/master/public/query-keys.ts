export * from '../queries/keys';
