/*
 * Holds the categories of rooms with their colours and text keys, and turns a category as it was
 * received into one of them. The short list is for creating a room; the larger table is for
 * showing one, and its keys define which names are known. Reading goes through those keys, so a
 * new entry in the table is recognised without further change.
 */
import type { TextKey } from '@/i18n';

export interface RoomCategory {
  /**
   * Should also be a key of ROOM_CATEGORY_META. The types don't check this, and an id without an
   * entry there is read back as "recommend".
   */
  id: string;
  labelKey: TextKey<'party'>;
}

/** What a room can be created under. */
export const PARTY_CREATE_CATEGORIES = [
  { id: 'love', labelKey: 'createSheet.categories.love' },
  { id: 'mood', labelKey: 'createSheet.categories.mood' },
  { id: 'fortune', labelKey: 'createSheet.categories.fortune' },
  { id: 'chill', labelKey: 'createSheet.categories.chill' },
  { id: 'voiceChat', labelKey: 'createSheet.categories.voiceChat' },
  { id: 'life', labelKey: 'createSheet.categories.life' },
] as const satisfies readonly RoomCategory[];

interface CategoryMeta {
  colors: readonly [string, string];
  labelKey: TextKey<'party'>;
}

/** Every category that a room may carry, also those of older rooms. */
export const ROOM_CATEGORY_META = {
  chat: { colors: ['#A78BFA', '#6D5BFF'], labelKey: 'legacyCategories.chat' },
  chill: { colors: ['#6CD2FF', '#2DBEFF'], labelKey: 'createSheet.categories.chill' },
  fortune: { colors: ['#C27AFF', '#9848FF'], labelKey: 'createSheet.categories.fortune' },
  game: { colors: ['#B83AF3', '#6950FB'], labelKey: 'legacyCategories.game' },
  karaoke: { colors: ['#FF8960', '#FF62A5'], labelKey: 'legacyCategories.karaoke' },
  movie: { colors: ['#00B4FF', '#1A74FF'], labelKey: 'legacyCategories.movie' },
  life: { colors: ['#39D98A', '#12C96A'], labelKey: 'createSheet.categories.life' },
  love: { colors: ['#FF9BCD', '#FF5FA6'], labelKey: 'createSheet.categories.love' },
  mood: { colors: ['#FFCC73', '#FF9D34'], labelKey: 'createSheet.categories.mood' },
  recommend: { colors: ['#C27AFF', '#9848FF'], labelKey: 'categories.recommend' },
  voiceChat: { colors: ['#A78BFA', '#6D5BFF'], labelKey: 'createSheet.categories.voiceChat' },
} as const satisfies Record<string, CategoryMeta>;

type RoomDisplayCategory = keyof typeof ROOM_CATEGORY_META;

/**
 * Object.keys is typed as plain strings, hence the cast.
 */
const NAMES = Object.keys(ROOM_CATEGORY_META) as RoomDisplayCategory[];

/** Reads "Voice-Chat" and "voice_chat" alike. */
export function normalizeRoomDisplayCategory(value?: string | null): RoomDisplayCategory {
  // " VOICE_CHAT " becomes "voicechat". Null and undefined become an empty text, which matches no
  // name.
  const plain = (value ?? '').replace(/[\s_-]/g, '').toLowerCase();
  // The names are lowered too, since "voiceChat" has a capital. Searching the list rather than
  // indexing the table keeps inherited names such as "toString" out.
  return NAMES.find((name) => name.toLowerCase() === plain) ?? 'recommend';
}
