import { z } from 'zod';

export const liveCaptionLanguageSchema = z.enum([
  'zh-CN',
  'zh-TW',
  'en-US',
  'ms-MY',
  'id-ID',
  'th-TH',
  'vi-VN',
  'km-KH',
]);
export type LiveCaptionLanguage = z.infer<typeof liveCaptionLanguageSchema>;

export function normalizeLiveCaptionLanguage(value: string | null | undefined): LiveCaptionLanguage | null {
  const tag = (value ?? '').trim().replaceAll('_', '-').toLowerCase();
  if (tag === 'zh-tw' || tag === 'zh-hant') return 'zh-TW';
  const [primary] = tag.split('-');
  return liveCaptionLanguageSchema.options.find((language) => language.startsWith(`${primary}-`)) ?? null;
}

export function mapLocaleToLiveCaptionLanguage(locale: string | null | undefined): LiveCaptionLanguage {
  const language = normalizeLiveCaptionLanguage(locale) ?? 'en-US';
  return language === 'zh-TW' ? 'zh-CN' : language;
}
