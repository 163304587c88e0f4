import type { VoiceRoomForegroundServiceOptions } from './types';

export async function startVoiceRoomForegroundService(_options: VoiceRoomForegroundServiceOptions) {}

export async function stopVoiceRoomForegroundService() {}

export async function setVoiceRoomNotificationChannelName(_name: string) {}
