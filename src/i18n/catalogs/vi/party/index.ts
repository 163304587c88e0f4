export * from './consultation';
export * from './feed';
