export * from './access';
export * from './capability';
export * from './display-audience';
export * from './envelope';
export * from './errors';
export * from './realtime';
export * from './requests';
export * from './room';
