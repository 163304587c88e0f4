export * from './billing';
export * from './consult';
export * from './consultation';
export * from './feed';
export * from './master-detail';
export * from './media';
export * from './ongoing';
export * from './text-room';
