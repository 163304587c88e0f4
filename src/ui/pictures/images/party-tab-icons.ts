import { PALETTE } from '../../look/colors';
import { add } from '../glyphs/add';
import { cafe } from '../glyphs/cafe';
import { chatbubbles } from '../glyphs/chatbubbles';
import { happy } from '../glyphs/happy';
import { heart } from '../glyphs/heart';
import { leaf } from '../glyphs/leaf';
import { mic } from '../glyphs/mic';
import { sparkles } from '../glyphs/sparkles';
import { videocam } from '../glyphs/videocam';
import { vectorIcon } from './vector-icon';

/** What the party tab itself draws: apart from the room's icons, which only a room loads. */
export const partyTabIcons = {
  createCategoryIcons: {
    chill: vectorIcon(cafe, '#2DBEFF'),
    fortune: vectorIcon(sparkles, '#9848FF'),
    life: vectorIcon(leaf, '#12C96A'),
    love: vectorIcon(heart, '#FF5FA6'),
    mood: vectorIcon(happy, '#FF9D34'),
    voiceChat: vectorIcon(mic, '#7A6DFF'),
  },
  createRoomIcon: vectorIcon(add, PALETTE.brandBright),
  liveCreateIcon: vectorIcon(videocam, PALETTE.white),
  createRoomTypeIcons: {
    chat: vectorIcon(chatbubbles, '#9848FF'),
    live: vectorIcon(videocam, PALETTE.pink),
  },
} as const;
