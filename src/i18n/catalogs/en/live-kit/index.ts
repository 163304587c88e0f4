export * from './general';
export * from './lucky-egg';
export * from './summon';
export * from './unseen';
export * from './voice-room';
