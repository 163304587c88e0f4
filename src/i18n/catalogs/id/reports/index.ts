export * from './checkout';
export * from './general';
