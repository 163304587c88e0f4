export * from './billing';
export * from './consultation';
export * from './feed';
export * from './media';
