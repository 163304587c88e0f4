/** Both answer false when they did not do it. */
export interface ForegroundService {
  startForegroundService(title?: string, description?: string): Promise<boolean>;
  stopForegroundService(): Promise<boolean>;
}

/** How a party room's socket hears that the user is still there. */
export interface VoiceRoomHeartbeat {
  intervalMs: number;
  roomId: string;
  /** Holds the access token: never log it. */
  websocketUrl: string;
}

export interface VoiceRoomForegroundServiceOptions {
  roomTitle: string;
  microphoneActive: boolean;
  /** While it is enabled, the service sends the heartbeats, and the app sends none. */
  heartbeat?: (VoiceRoomHeartbeat & { enabled: boolean }) | null;
}
