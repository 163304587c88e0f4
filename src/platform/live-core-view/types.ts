import type { Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

export interface VideoSizeReport {
  liveId: string;
  userId: string;
  width: number;
  height: number;
  observationKey?: string;
  /** "room-mix" when the size is that of the room's mixed picture. */
  source?: string;
  /** From before this view was there. */
  cached?: boolean;
}

export interface LiveCoreViewHandle {
  /** Shown in place of the own picture while the camera is closed. */
  setLocalVideoMuteImage(first?: ImageSourcePropType, second?: ImageSourcePropType): void;
}

export interface LiveCoreViewProps {
  liveId: string;
  /** "pushView" shows the own camera also before the room is live. */
  coreViewType: 'pushView' | 'playView';
  round?: number;
  observeVideoSize?: boolean;
  videoUserId?: string;
  videoObservationKey?: string;
  onVideoSizeChanged?(event: { nativeEvent: VideoSizeReport }): void;
  onLocalVideoStarted?(event: { nativeEvent: object }): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LiveCoreViewHandle>;
}
