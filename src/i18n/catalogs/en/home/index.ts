export * from './chart-parameters';
export * from './charts';
export * from './insight';
export * from './labels';
export * from './payment';
export * from './vip';
export * from './welcome';
