// The side of operators, of the desktop client and of made-up viewers and hosts. The app neither sends nor reads any of it.
export * from './desktop';
export * from './digital-humans';
export * from './interaction';
export * from './mcn-commands';
export * from './moderation';
export * from './robots';
export * from './statistics';
