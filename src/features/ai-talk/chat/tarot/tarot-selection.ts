/*
 * Holds the topics, the first selection and the naming of a selection, all by numeric ids.
 */
import { chatTarotSpreadCatalog } from '@orlavo/shared-types/chat';
import type { Translate } from '@/i18n';

export const TAROT_TOPIC_IDS = [1, 2, 3, 4, 5] as const;

/** How many cards are drawn, and what about. */
export interface TarotSelection {
  spreadId: number;
  topicId: number;
}

// Three cards, about anything.
export const FIRST_TAROT_SELECTION: TarotSelection = { spreadId: 3, topicId: 5 };

/**
 * An id that isn't in the catalog or the topic list gives undefined for its name, so no
 * translation key is built from an unknown number.
 */
export function nameTarotSelection({ spreadId, topicId }: TarotSelection, t: Translate<'chat'>) {
  const spread = chatTarotSpreadCatalog.find((known) => known.spreadId === spreadId);
  const topic = TAROT_TOPIC_IDS.find((id) => id === topicId);
  return {
    spread: spread && t(`tarot.spreads.spread${spread.spreadId}`),
    topic: topic && t(`tarot.topics.topic${topic}`),
  };
}
