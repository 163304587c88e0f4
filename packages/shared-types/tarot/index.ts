export * from './errors';
export * from './packs';
export * from './quota';
