import type { Planet } from '../../astrology/sky';
import { PATRONS } from '../../home/fortunes/months';
import type { ReportType } from '../catalog';
import type { Voice } from './voice';
import type { Topic } from './words';

export type ChapterId = Topic | 'sky' | 'pillars' | 'now';

interface Outline {
  /** The topic that the preview speaks of. */
  lead: Topic;
  chapters: ChapterId[];
  /** Whether the skies are read for the lead alone, so that two reports don't say the same. */
  isOfLead?: boolean;
}

const about = (lead: Topic): Outline => ({ lead, chapters: ['sky', lead, 'now'], isOfLead: true });

export const OUTLINES: Record<ReportType, Outline> = {
  love_2026: about('love'),
  soulmate_portrait: about('love'),
  career_2026: about('work'),
  wealth_2026: about('money'),
  personal_growth_2026: about('self'),
  current_status_2026: { lead: 'self', chapters: ['now', 'pillars'] },
  comprehensive_exploration_2026: {
    lead: 'self',
    chapters: ['sky', 'pillars', 'love', 'work', 'money', 'self', 'now'],
  },
};

/** Where a chart speaks of a topic. */
export const RULERS: Record<Topic, { planet: Planet; beside: Planet[]; houses: number[] }> = {
  love: { planet: PATRONS.love, beside: ['Moon', 'Neptune'], houses: [5, 7] },
  work: { planet: PATRONS.work, beside: ['Saturn'], houses: [6, 10] },
  money: { planet: PATRONS.money, beside: ['Pluto'], houses: [2, 8] },
  self: { planet: 'Mercury', beside: ['Sun', 'Uranus'], houses: [1, 9] },
};

export const isTopic = (chapter: ChapterId): chapter is Topic => chapter in RULERS;

export const titleOf = (chapter: ChapterId, { words, language }: Voice) =>
  isTopic(chapter) ? language.subjects[chapter].label : words[chapter];

/** From Aries on, the signs go round the four elements. */
export const portraitOf = (topic: Topic, sign: number, { words }: Voice) => words.portraits[topic][sign % 4];
