export * from './conversation';
export * from './message';
export * from './sending';
export * from './vocabulary';
