export * from './client-context';
export * from './copy';
export * from './list';
export * from './offers';
export * from './payment-methods';
export * from './product-bindings';
