import type { Planet } from '../../astrology/sky';
import { PATRONS } from '../../home/fortunes/months';
import type { ReportType } from '../catalog';
import type { Voice } from './voice';
import type { Topic } from './words';

export type ChapterId = Topic | 'sky' | 'pillars' | 'now';

/** The chapters of each report, and the topic that its preview speaks of. */
export const OUTLINES: Record<ReportType, { lead: Topic; chapters: ChapterId[] }> = {
  love_2026: { lead: 'love', chapters: ['sky', 'love', 'pillars'] },
  soulmate_portrait: { lead: 'love', chapters: ['sky', 'love', 'pillars'] },
  career_2026: { lead: 'work', chapters: ['sky', 'work', 'pillars'] },
  wealth_2026: { lead: 'money', chapters: ['sky', 'money', 'pillars'] },
  personal_growth_2026: { lead: 'self', chapters: ['sky', 'self', 'pillars'] },
  current_status_2026: { lead: 'self', chapters: ['now', 'sky', 'self'] },
  comprehensive_exploration_2026: {
    lead: 'self',
    chapters: ['sky', 'pillars', 'love', 'work', 'money', 'self', 'now'],
  },
};

/** Where a chart speaks of a topic. */
export const RULERS: Record<Topic, { planet: Planet; houses: number[] }> = {
  love: { planet: PATRONS.love, houses: [5, 7] },
  work: { planet: PATRONS.work, houses: [6, 10] },
  money: { planet: PATRONS.money, houses: [2, 8] },
  self: { planet: 'Mercury', houses: [1, 9] },
};

export const isTopic = (chapter: ChapterId): chapter is Topic => chapter in RULERS;

export const titleOf = (chapter: ChapterId, { words, language }: Voice) =>
  isTopic(chapter) ? language.subjects[chapter].label : words[chapter];

/** From Aries on, the signs go round the four elements. */
export const portraitOf = (topic: Topic, sign: number, { words }: Voice) => words.portraits[topic][sign % 4];
