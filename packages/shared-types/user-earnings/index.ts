export * from './amount';
export * from './live-gifts';
export * from './period';
export * from './user';
