export { cue } from './cue';
export * from './flow';
export { look } from './look';
export type { Visitor } from './visitor';
export type { AppWindow } from './window';
