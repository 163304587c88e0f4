import { engineWithoutDevices } from './no-devices';
import type { MediaEngine } from './types';

export type * from './types';

// A phone has sound and picture through the SDKs only. Over the relay it has neither.
export const mediaEngine: MediaEngine = engineWithoutDevices;
export const hasSoundAndPicture: boolean = false;
