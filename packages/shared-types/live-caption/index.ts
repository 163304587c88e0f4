export * from './language';
export * from './message';
export * from './room-state';
