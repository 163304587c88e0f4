import { buildSettings } from '@/core/build-settings';

export const hasRelay: boolean = buildSettings.relaySwitch === '1';

// A phone's socket finds out by itself.
export const isOnline = (): boolean => true;
