export * from './hero-copy';
export * from './unified-fortune';
