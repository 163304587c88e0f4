import { requireNativeModule, requireOptionalNativeModule } from 'expo';
import type { VoiceRoomForegroundServiceOptions } from './types';

interface NativeService {
  startAsync(options: VoiceRoomForegroundServiceOptions): Promise<void>;
  stopAsync(): Promise<void>;
  setNotificationChannelName?(name: string): Promise<void>;
}

const MODULE = 'VoiceRoomForegroundService';

const service = () => requireNativeModule<NativeService>(MODULE);

/** Otherwise nobody but the app itself sends a room's heartbeats. iPhones never have it. */
export const hasVoiceRoomForegroundService = (): boolean =>
  requireOptionalNativeModule<NativeService>(MODULE) !== null;

/** Also updates a running one. Rejects on a phone without the module. */
export const startVoiceRoomForegroundService = async (
  options: VoiceRoomForegroundServiceOptions,
): Promise<void> => service().startAsync(options);

export const stopVoiceRoomForegroundService = async (): Promise<void> => service().stopAsync();

export const setVoiceRoomNotificationChannelName = async (name: string): Promise<void> =>
  requireOptionalNativeModule<NativeService>(MODULE)?.setNotificationChannelName?.(name);
