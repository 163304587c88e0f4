export interface LoopingSound {
  /** Goes on where it was paused. */
  play(): void;
  pause(): void;
  release(): void;
}
