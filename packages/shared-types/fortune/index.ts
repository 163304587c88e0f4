export * from './bazi-fortune';
export * from './hero-copy';
export * from './unified-fortune';
