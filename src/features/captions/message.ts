import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';

/** Milliseconds as decimal texts, of any size. */
interface LiveCaptionStamps {
  textTs: string;
  time: string;
}

export interface LiveCaptionVersion extends LiveCaptionStamps {
  isFinal: boolean;
}

type ByCaptionLanguage<Value> = Partial<Record<LiveCaptionLanguage, Value>>;

/** What is known so far of one sentence of one speaker. */
export interface LiveCaptionMessage extends LiveCaptionVersion {
  sentenceId: string;
  packetId: string;
  speakerRtcUid: number | null;
  sourceLanguage: LiveCaptionLanguage | null;
  originalText: string;
  translations: ByCaptionLanguage<string>;
  fragmentIndex: number;
  /** Only once fragments with different indexes have been merged. */
  fragments?: LiveCaptionMessage[];
  originalVersion?: LiveCaptionVersion;
  translationVersions?: ByCaptionLanguage<LiveCaptionVersion>;
}

export const translationsOf = ({ translations }: LiveCaptionMessage) =>
  Object.entries(translations) as [LiveCaptionLanguage, string][];

export const fragmentsOf = (message: LiveCaptionMessage) => message.fragments ?? [message];

const stampOf = ({ textTs, time }: LiveCaptionStamps) => BigInt(textTs === '0' ? time : textTs);

export function compareLiveCaptionFreshness(one: LiveCaptionStamps, other: LiveCaptionStamps): number {
  return Math.sign(Number(stampOf(one) - stampOf(other)));
}

/** None where the sentence was spoken in that language. */
export const selectLiveCaptionTranslation = (
  { sourceLanguage, translations }: Pick<LiveCaptionMessage, 'sourceLanguage' | 'translations'>,
  language: LiveCaptionLanguage,
): string | null => (sourceLanguage === language ? null : (translations[language] ?? null));
