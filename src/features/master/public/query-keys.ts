export * from '../server/keys';
