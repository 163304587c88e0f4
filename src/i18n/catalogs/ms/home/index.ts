export * from './insight';
export * from './charts';
export * from './labels';
export * from './payment';
export * from './welcome';
