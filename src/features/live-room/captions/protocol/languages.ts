/*
 * Maps caption languages to the transcriber's and back, and picks the translation a reader should
 * see. Comparing by transcriber language makes both kinds of written Chinese the same speech,
 * which decides when no translation is needed.
 */
import type { LiveCaptionLanguage, TencentLiveCaptionSegment } from '@orlavo/shared-types/live-caption';

/** What the transcriber understands, and translates into. It knows no Khmer. */
export type TranscriberLanguage = 'zh' | 'en' | 'ms' | 'id' | 'th' | 'vi';

/**
 * The order matters for the way back: zh-CN stands before zh-TW, so zh turns into zh-CN.
 */
const TRANSCRIBED: Partial<Record<LiveCaptionLanguage, TranscriberLanguage>> = {
  'zh-CN': 'zh',
  'zh-TW': 'zh',
  'en-US': 'en',
  'ms-MY': 'ms',
  'id-ID': 'id',
  'th-TH': 'th',
  'vi-VN': 'vi',
};

const CAPTION_LANGUAGES = Object.keys(TRANSCRIBED) as LiveCaptionLanguage[];

export const toTranscriberLanguage = (language: LiveCaptionLanguage): TranscriberLanguage | null =>
  TRANSCRIBED[language] ?? null;

export const toCaptionLanguage = (language: string): LiveCaptionLanguage | undefined =>
  CAPTION_LANGUAGES.find((each) => TRANSCRIBED[each] === language);

export const isSameSpeech = (one: LiveCaptionLanguage, other: LiveCaptionLanguage) =>
  toTranscriberLanguage(one) === toTranscriberLanguage(other);

/** Either kind of written Chinese serves a reader of the other. */
const OTHER_CHINESE: Partial<Record<LiveCaptionLanguage, LiveCaptionLanguage>> = {
  'zh-TW': 'zh-CN',
  'zh-CN': 'zh-TW',
};

export function selectTranslation(
  { sourceLanguage, translations }: TencentLiveCaptionSegment,
  reader: LiveCaptionLanguage,
): string | null {
  // A zh-TW reader gets nothing for zh-CN speech. For English speech the same reader gets the
  // zh-TW text, or else the zh-CN one, or null if there is neither.
  if (isSameSpeech(sourceLanguage, reader)) return null;
  const other = OTHER_CHINESE[reader];
  return translations[reader] ?? (other && translations[other]) ?? null;
}
