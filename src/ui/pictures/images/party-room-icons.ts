/*
 * Builds the party room's icons at load, nearly all from glyphs through vectorIcon. Colour follows
 * the place: controls of the room itself are white, hearts and the flame pink, the host's wings
 * gold, and the settings panel's icons pass no colour and take vectorIcon's default. The exception
 * is settings, which is a bundled picture.
 */
import settings from '@/assets/party/room-settings.webp';
import { PALETTE } from '../../look/colors';
import { add } from '../glyphs/add';
import { checkmark } from '../glyphs/checkmark';
import { chevronForward } from '../glyphs/chevron-forward';
import { close } from '../glyphs/close';
import { exitOutline } from '../glyphs/exit-outline';
import { eyeOff } from '../glyphs/eye-off';
import { flame } from '../glyphs/flame';
import { happyOutline } from '../glyphs/happy-outline';
import { heart } from '../glyphs/heart';
import { heartCircle } from '../glyphs/heart-circle';
import { lockClosed } from '../glyphs/lock-closed';
import { mic } from '../glyphs/mic';
import { micOff } from '../glyphs/mic-off';
import { musicalNotes } from '../glyphs/musical-notes';
import { options } from '../glyphs/options';
import { pause } from '../glyphs/pause';
import { people } from '../glyphs/people';
import { personAdd } from '../glyphs/person-add';
import { personRemove } from '../glyphs/person-remove';
import { play } from '../glyphs/play';
import { radio } from '../glyphs/radio';
import { search } from '../glyphs/search';
import { trash } from '../glyphs/trash';
import { videocam } from '../glyphs/videocam';
import { volumeHigh } from '../glyphs/volume-high';
import { volumeLow } from '../glyphs/volume-low';
import { volumeMedium } from '../glyphs/volume-medium';
import { seat, wings } from './party-drawings';
import { vectorIcon } from './vector-icon';

/**
 * Keeps the colour in one place for the many white entries; those with another colour, or none,
 * call vectorIcon directly.
 */
const white = (shapes: Parameters<typeof vectorIcon>[0]) => vectorIcon(shapes, PALETTE.white);

/**
 * Some glyphs serve several roles: mic is both microphone and typeChat, micOff both
 * microphoneSlash and tooltipMute. Each role has its own entry, so one can get another glyph
 * without changing the rest. settingsSound is the medium volume glyph, between settingsVolumeLow
 * and settingsVolumeHigh. follow and following are a plus and a check mark, two states of one
 * button.
 */
export const partyRoomIcons = {
  close: white(close),
  emoji: white(happyOutline),
  follow: white(add),
  following: white(checkmark),
  giftHeart: vectorIcon(heartCircle, PALETTE.pink),
  hotScoreFlame: vectorIcon(flame, PALETTE.pink),
  hostWings: vectorIcon(wings, '#FFD868'),
  invite: white(personAdd),
  microphone: white(mic),
  microphoneSlash: white(micOff),
  miniClose: white(close),
  miniLive: white(radio),
  removeUser: white(personRemove),
  seat: white(seat),
  sendHeart: vectorIcon(heart, PALETTE.pink),
  settings,
  settingsChevron: vectorIcon(chevronForward),
  settingsEqualizer: vectorIcon(options),
  settingsHideChat: vectorIcon(eyeOff),
  settingsMusic: vectorIcon(musicalNotes),
  settingsPause: vectorIcon(pause),
  settingsPlay: vectorIcon(play),
  settingsSearch: vectorIcon(search),
  settingsSound: vectorIcon(volumeMedium),
  settingsTrash: vectorIcon(trash),
  settingsVolumeHigh: vectorIcon(volumeHigh),
  settingsVolumeLow: vectorIcon(volumeLow),
  tooltipDisconnect: white(exitOutline),
  tooltipInvite: white(personAdd),
  tooltipLock: white(lockClosed),
  tooltipMute: white(micOff),
  typeChat: white(mic),
  typeLive: white(videocam),
  userCount: white(people),
} as const;
