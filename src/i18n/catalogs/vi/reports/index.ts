export * from './checkout';
export * from './general';
export * from './soulmate';
