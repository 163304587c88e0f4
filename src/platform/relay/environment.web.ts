import { RELAY_PATH } from '@orlavo/shared-types/relay';
import { buildSettings } from '@/core/build-settings';

export const relayPath: string | null = buildSettings.relayPath ?? RELAY_PATH;

export const isOnline = (): boolean => navigator.onLine;
