import { createLocalMedia } from './browser/local-media';
import { createPeers } from './browser/peers';
import type { MediaEngine } from './types';

export type * from './types';

export const mediaEngine: MediaEngine = { createLocalMedia, createPeers };
export const hasSoundAndPicture: boolean = true;
