export * from './catalog';
export * from './errors';
export * from './names';
export * from './provider-order';
export * from './send';
