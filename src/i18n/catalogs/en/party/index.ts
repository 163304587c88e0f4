export * from './billing';
export * from './consultation';
export * from './feed';
export * from './gifts';
export * from './room';
export * from './media';
