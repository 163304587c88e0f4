export * from './profiles';
export * from './push';
export * from './session';
