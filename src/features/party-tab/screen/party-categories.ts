/*
 * Builds two lists from the categories a room can be created in: one with RECOMMEND in front, and
 * one that has MASTER as well.
 */
import { PARTY_CREATE_CATEGORIES, type RoomCategory } from '@/features/rooms/public/categories';

export const RECOMMEND = 'recommend';
/** The tab that shows masters in place of rooms. */
export const MASTER = 'master';

export const PARTY_FEED_CATEGORIES: readonly RoomCategory[] = [
  { id: RECOMMEND, labelKey: 'categories.recommend' },
  ...PARTY_CREATE_CATEGORIES,
];

/**
 * The first three are RECOMMEND and two room categories, so MASTER lands at index 3 and the rest
 * follow in their order.
 */
export const PARTY_NAVIGATION_CATEGORIES: readonly RoomCategory[] = [
  ...PARTY_FEED_CATEGORIES.slice(0, 3),
  { id: MASTER, labelKey: 'categories.master' },
  ...PARTY_FEED_CATEGORIES.slice(3),
];
