import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

/** A film whose left half holds the colours and whose right half, in grey, how opaque they are. */
export interface GiftAnimationTask {
  /** One that was stopped goes on where it was, also in another host. */
  taskId: string;
  format: 'vap';
  /** Whole within the view: in its middle, or on its lower edge. */
  contentMode: 'contain' | 'contain-bottom';
  muted: boolean;
  /** An address, or as an import gives it. */
  resource: { uri: string | number; version: string };
}

export type GiftAnimationResult =
  { status: 'completed' | 'stopped' } | { status: 'failed'; code: string; message: string };

export interface GiftAnimationPlayer {
  /** Ends the play before it. Never rejects. */
  play(task: GiftAnimationTask): Promise<GiftAnimationResult>;
  /** Of what plays. */
  setMuted(muted: boolean): void;
  stop(): void;
}

export interface GiftAnimationHostProps extends Pick<ViewProps, 'style' | 'testID'> {
  ref?: Ref<GiftAnimationPlayer>;
  onStateChange?: (change: { state: 'loading' | 'playing'; taskId: string }) => void;
}
