/** Both answer false when they did not do it. */
export interface ForegroundService {
  startForegroundService(title?: string, description?: string): Promise<boolean>;
  stopForegroundService(): Promise<boolean>;
}

export interface VoiceRoomForegroundServiceOptions {
  roomTitle: string;
  microphoneActive: boolean;
}
