export * from './channel';
export * from './frames';
export * from './live-room';
export * from './login';
export * from './push-line';
