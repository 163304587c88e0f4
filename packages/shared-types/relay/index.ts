export * from './channel';
export * from './frames';
export * from './login';
export * from './push-line';
