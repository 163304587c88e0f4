export * from './direct-messaging';
export * from './general';
