export * from './frames';
export * from './login';
