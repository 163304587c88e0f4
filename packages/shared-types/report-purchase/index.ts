export * from './errors';
export * from './history';
export * from './purchase';
export * from './requests';
export * from './settlement';
