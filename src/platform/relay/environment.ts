import { buildSettings } from '@/core/build-settings';

export const relayPath: string | null = buildSettings.relayPath;

// A phone's socket finds out by itself.
export const isOnline = (): boolean => true;
