import type { ImageSourcePropType } from 'react-native';
import standIn from '@/assets/avatar.webp';

const NAMES = [
  'rtc-logo',
  'close',
  'left-arrow',
  'back-black',
  'right-arrow',
  'edit',
  'mode',
  'logout',
  'dashboard',
  'create-live',
  'kick-out-room',

  'live-home',
  'live-mask',
  'live-end',
  'live-gift',
  'live-like',
  'live-more',
  'live-beauty',
  'live-effects',
  'live-flip',
  'live-request',
  'live-disconnect',
  'live-dashboard',
  'live-comic',

  'network-good',
  'mute-mic',
  'unmute-mic',
  'end-camera',
  'start-camera',
  'flip',
  'flip-b',
  'hangup',
  'mirror',
  'link-host',
  'link-guest',

  'beauty',
  'beauty-close',
  'whiteness',
  'smooth',
  'live-ruddy',
  'no-effect',

  'sound-effect',
  'voice-wild',
  'voice-loli',
  'voice-uncle',
  'voice-ghost',
  'reverb-ktv',
  'reverb-metal',
  'reverb-bass',
  'reverb-bright',

  'gift_heart0',
  'gift_heart1',
  'gift_heart2',
  'gift_heart3',
  'gift_heart4',
  'gift_heart5',
  'gift_heart6',
  'gift_heart7',
  'gift_heart8',
] as const;

export type StaticImageName = (typeof NAMES)[number];

// The pictures are yet to be drawn.
export const StaticImages = Object.fromEntries(NAMES.map((name) => [name, standIn])) as Readonly<
  Record<StaticImageName, ImageSourcePropType>
>;
