import type { ChannelState, LinkSignal, SpokenLine } from '@orlavo/shared-types/relay';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CameraLook } from './camera-look';

export type DeviceKind = 'microphone' | 'camera';
/** "denied" may be asked again, "blocked" is changed in the settings only. */
export type MediaPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';
export type Facing = 'front' | 'back';
export type VideoSize = 'full' | 'guest';

/** Each from 0 to 1. */
export interface Beauty {
  smooth: number;
  whiten: number;
  ruddy: number;
  sharpen?: number;
}

export interface VideoSource {
  /** Missing for one's own camera. */
  readonly userId?: string;
  /** Tells the picture now and at every change. Gives back its own end. */
  watch(show: (track: MediaStreamTrack | null) => void): () => void;
}

export interface MusicOptions {
  loop?: boolean;
  /** Not after `stopMusic`. */
  onEnd?(how: 'completed' | 'failed'): void;
}

/** This window's devices, for one call or room. An open rejects with a `DeviceError`; one that a close overtakes opens nothing. */
export interface LocalMedia {
  openMicrophone(): Promise<void>;
  closeMicrophone(): void;
  /** From 0 to 1. At 0 the microphone is muted, and music plays on. */
  setMicrophoneGain(gain: number): void;
  /** How loud the microphone has just been, from 0 to 255. */
  readLevel(): number;
  /** Heard here, and sent with the voice. */
  playMusic(url: string, options?: MusicOptions): void;
  stopMusic(): void;
  setMusicVolume(volume: number): void;
  /** Also switches an open camera. */
  openCamera(facing?: Facing): Promise<void>;
  closeCamera(): void;
  setVideoSize(size: VideoSize): void;
  setBeauty(beauty: Beauty | null): void;
  /** Beside the beauty. */
  setLook(look: CameraLook | null): void;
  readonly video: VideoSource;
  getTracks(): Record<'audio' | 'video', MediaStreamTrack | null>;
  onTracksChange(listener: () => void): () => void;
  /** It was unplugged, or its permission was taken back. */
  onDeviceLost(listener: (kind: DeviceKind) => void): () => void;
  close(): void;
}

/** From 1, excellent, to 6, no way through; 0 where nothing can be measured. */
export type LinkQuality = 0 | 1 | 2 | 3 | 4 | 5 | 6;

/** The others of one channel, as this device plays them. */
export interface Peers {
  /** With null, nobody is there. */
  update(state: ChannelState | null): void;
  takeSignal(link: number, signal: LinkSignal): void;
  speak(userId: string, line: SpokenLine): void;
  /** From 0 to 1, for everybody or for one. */
  setVolume(volume: number, userId?: string): void;
  videoOf(userId: string): VideoSource;
  readQuality(): Promise<LinkQuality>;
  close(): void;
}

export type SendSignal = (link: number, signal: LinkSignal) => void;

/** What differs between a browser and a phone. */
export interface MediaEngine {
  createLocalMedia(): LocalMedia;
  createPeers(local: LocalMedia, sendSignal: SendSignal): Peers;
}

export interface VideoViewProps {
  source: VideoSource | null;
  fit?: 'cover' | 'contain';
  isMirrored?: boolean;
  /** Stands in while there is no picture, such as the person's avatar. */
  placeholder?: ReactNode;
  /** At a picture's first frame, and when its size changes. */
  onPicture?(size: { width: number; height: number }): void;
  /** For every frame that is painted. */
  onFrame?(): void;
  style?: StyleProp<ViewStyle>;
}
