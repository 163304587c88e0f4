/*
 * Reduces loose locale strings to the closed set of caption languages. The app's languages supply
 * one regional tag each, and 'zh-TW' is added as a caption language without an app language of its
 * own.
 */
import { z } from 'zod';
import type { AppLanguage } from '../locales';

const LANGUAGES = {
  zh: 'zh-CN',
  en: 'en-US',
  ms: 'ms-MY',
  id: 'id-ID',
  th: 'th-TH',
  vi: 'vi-VN',
  km: 'km-KH',
} as const satisfies Record<AppLanguage, string>;

export const liveCaptionLanguageSchema = z.enum([...Object.values(LANGUAGES), 'zh-TW']);
export type LiveCaptionLanguage = z.infer<typeof liveCaptionLanguageSchema>;

/**
 * 'EN_gb' becomes 'en-gb', then 'en', and gives 'en-US'; empty or unknown input gives null.
 */
export function normalizeLiveCaptionLanguage(value: string | null | undefined): LiveCaptionLanguage | null {
  const tag = (value ?? '').trim().replaceAll('_', '-').toLowerCase();
  if (tag === 'zh-tw' || tag === 'zh-hant') return 'zh-TW';
  const [primary] = tag.split('-');
  // Since 'zh-TW' stands last among the options, 'zh-HK' finds 'zh-CN' first.
  return liveCaptionLanguageSchema.options.find((language) => language.startsWith(`${primary}-`)) ?? null;
}

/**
 * Never returns null or 'zh-TW'.
 */
export function mapLocaleToLiveCaptionLanguage(locale: string | null | undefined): LiveCaptionLanguage {
  const language = normalizeLiveCaptionLanguage(locale) ?? 'en-US';
  return language === 'zh-TW' ? 'zh-CN' : language;
}
