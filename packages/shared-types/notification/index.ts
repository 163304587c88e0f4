export * from './content';
export * from './device';
export * from './item';
export * from './list';
export * from './push';
export * from './vocabulary';
