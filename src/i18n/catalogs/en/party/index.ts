export * from './billing';
export * from './consult';
export * from './consultation';
export * from './feed';
export * from './gifts';
export * from './master-detail';
export * from './media';
export * from './room';
