export * from './chart-parameters';
export * from './charts';
export * from './classic';
export * from './insight';
export * from './labels';
export * from './new-home';
export * from './payment';
export * from './wallet';
