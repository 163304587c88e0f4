import type { ForegroundService } from './types';

// A browser keeps a page alive by itself while it uses the microphone or the camera.
export const foregroundService: ForegroundService | null = {
  startForegroundService: async () => true,
  stopForegroundService: async () => true,
};
