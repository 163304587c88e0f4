/*
 * Gives a recommended room's category its pair of gradient colours and its label, falling back to
 * a general look for a category that is missing or unknown.
 */
import type { TextKey } from '@/i18n';

interface CategoryMeta {
  colors: readonly [string, string];
  labelKey: TextKey<'party'>;
}

/**
 * Shared by two entries, so a change here recolours both.
 */
const CHAT_COLORS = ['#A78BFA', '#6D5BFF'] as const;
const RECOMMEND: CategoryMeta = { colors: ['#C27AFF', '#9848FF'], labelKey: 'categories.recommend' };

/**
 * Keys must be lower case without spaces, hyphens or underscores, because the lookup strips these
 * first: "Voice_Chat" is sought as "voicechat". A key spelt "voice_chat" would never be found.
 */
const CATEGORIES = new Map<string, CategoryMeta>([
  ['chat', { colors: CHAT_COLORS, labelKey: 'legacyCategories.chat' }],
  ['chill', { colors: ['#6CD2FF', '#2DBEFF'], labelKey: 'createSheet.categories.chill' }],
  ['fortune', { colors: ['#C27AFF', '#9848FF'], labelKey: 'createSheet.categories.fortune' }],
  ['game', { colors: ['#B83AF3', '#6950FB'], labelKey: 'legacyCategories.game' }],
  ['karaoke', { colors: ['#FF8960', '#FF62A5'], labelKey: 'legacyCategories.karaoke' }],
  ['life', { colors: ['#39D98A', '#12C96A'], labelKey: 'createSheet.categories.life' }],
  ['love', { colors: ['#FF9BCD', '#FF5FA6'], labelKey: 'createSheet.categories.love' }],
  ['mood', { colors: ['#FFCC73', '#FF9D34'], labelKey: 'createSheet.categories.mood' }],
  ['movie', { colors: ['#00B4FF', '#1A74FF'], labelKey: 'legacyCategories.movie' }],
  ['voicechat', { colors: CHAT_COLORS, labelKey: 'createSheet.categories.voiceChat' }],
]);

/** However the category is spelt: "Voice_Chat", "voice-chat". */
export const getLiveRoomRecommendationCategoryMeta = (category?: string | null): CategoryMeta =>
  CATEGORIES.get((category ?? '').replace(/[\s_-]/g, '').toLowerCase()) ?? RECOMMEND;
