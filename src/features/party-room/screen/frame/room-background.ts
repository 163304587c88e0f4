/*
 * Finds the background for a room's category, ignoring spaces around it; a missing or unknown
 * category gets the love picture.
 */
import { partyRoomImages } from '@/ui/pictures/images/party-room-images';

const { backgrounds } = partyRoomImages;

/**
 * The voiceChat picture can be found under 'chat' as well as under its own name.
 */
const BACKGROUNDS = new Map(Object.entries({ ...backgrounds, chat: backgrounds.voiceChat }));

export const getVoiceRoomBackgroundSource = (category?: string | null) =>
  BACKGROUNDS.get(category?.trim() ?? '') ?? backgrounds.love;
