/*
 * Collects the party room's bitmaps into one constant table, grouped by the part of the room that
 * shows them. The love background stands in it twice, within the group and under a key of its own,
 * both holding the same import.
 */
import chill from '@/assets/party/room-bg-chill.webp';
import fortune from '@/assets/party/room-bg-fortune.webp';
import life from '@/assets/party/room-bg-life.webp';
import love from '@/assets/party/room-bg-love.webp';
import mood from '@/assets/party/room-bg-mood.webp';
import voiceChat from '@/assets/party/room-bg-voice-chat.webp';
import hostAvatar from '@/assets/party/room-ended-host-avatar.webp';
import statsTexture from '@/assets/party/room-ended-stats-texture.webp';
import viewerLucky from '@/assets/party/room-ended-viewer-lucky.webp';
import viewerMoonlight from '@/assets/party/room-ended-viewer-moonlight.webp';
import viewerSweetie from '@/assets/party/room-ended-viewer-sweetie.webp';
import kai from '@/assets/party/room-leave-kai.webp';
import lina from '@/assets/party/room-leave-lina.webp';

/**
 * partyAssets spreads this table into its room entry and sets beauty, ended and icons afterwards,
 * so a key named beauty or icons added here would be overwritten there.
 */
export const partyRoomImages = {
  backgrounds: { chill, fortune, life, love, mood, voiceChat },
  backgroundLove: love,
  ended: { hostAvatar, statsTexture, viewerLucky, viewerMoonlight, viewerSweetie },
  leaveSuggestions: { kai, lina },
} as const;
