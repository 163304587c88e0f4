export * from './general';
export * from './lucky-egg';
export * from './summon';
export * from './voice-room';
