export * from './captions';
export * from './profiles';
export * from './session';
