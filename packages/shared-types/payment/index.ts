export * from './apple-iap';
export * from './history';
export * from './native-orders';
export * from './products';
export * from './purchases';
