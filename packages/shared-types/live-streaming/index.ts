export * from './profiles';
export * from './session';
