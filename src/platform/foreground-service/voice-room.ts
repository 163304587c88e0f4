import { requireNativeModule } from 'expo';
import type { VoiceRoomForegroundServiceOptions } from './types';

interface NativeService {
  startAsync(options: VoiceRoomForegroundServiceOptions): Promise<void>;
  stopAsync(): Promise<void>;
}

const service = () => requireNativeModule<NativeService>('VoiceRoomForegroundService');

/** Also updates a running one. Rejects on a phone without the module. */
export const startVoiceRoomForegroundService = async (
  options: VoiceRoomForegroundServiceOptions,
): Promise<void> => service().startAsync(options);

export const stopVoiceRoomForegroundService = async (): Promise<void> => service().stopAsync();
