export * from './captions';
export * from './profiles';
export * from './push';
export * from './session';
