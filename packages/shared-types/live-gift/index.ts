export * from './catalog';
export * from './default-catalog';
export * from './errors';
export * from './names';
export * from './provider-order';
export * from './send';
