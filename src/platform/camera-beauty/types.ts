export interface BeautyEffect {
  effectName: string;
  effectValue: number;
  /** Of a filter or a sticker, inside the module's own store. */
  resourcePath?: string;
}

/** Touches up the own camera's picture in a live room, in one session at a time. What fails rejects. */
export interface CameraBeauty {
  initialize(sessionId: string): Promise<void>;
  /** All that is to be on: what is missing goes off. */
  setEffects(sessionId: string, effects: BeautyEffect[]): Promise<void>;
  /** Shows the camera's own picture meanwhile. */
  setComparison(sessionId: string, comparing: boolean): Promise<void>;
  dispose(sessionId: string): Promise<void>;
  addListener?(event: 'onError', listener: (error: { sessionId: string }) => void): { remove(): void };
}
