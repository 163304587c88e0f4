/*
 * Asks the server for places that match a text and returns them checked against the shared schema.
 * The query is parsed before the request, so a text that the schema refuses rejects without
 * reaching the network. Each item then passes through a correction for Chongqing, which rebuilds
 * the label as well.
 */
import { languageOf } from '@orlavo/shared-types/locales';
import {
  type LocationSearchItem,
  type LocationSearchLanguage,
  locationSearchQuerySchema,
  locationSearchResponseSchema,
} from '@orlavo/shared-types/profile';
import { apiGet, buildApiUrl } from '@/services/api';

// The place search has languages of its own: "zh-CN" and "zh-TW" are both its "zh".
export const normalizeLocationSearchLanguage = (language: string): LocationSearchLanguage =>
  languageOf(language.trim()) ?? 'en';

export async function searchLocations(
  text: string,
  language: string,
  signal?: AbortSignal,
): Promise<LocationSearchItem[]> {
  const { q, lang } = locationSearchQuerySchema.parse({
    q: text,
    lang: normalizeLocationSearchLanguage(language),
  });
  const url = buildApiUrl(`/locations/search?q=${encodeURIComponent(q)}&lang=${encodeURIComponent(lang)}`);
  const answer = await apiGet(url, { signal, skipGlobalErrorToast: true });
  // The correction gets the parsed `q` and not the raw text, because it compares the query exactly
  // and stray spaces would spoil the match.
  return locationSearchResponseSchema.parse(answer).items.map((item) => correctChongqing(item, q, lang));
}

const CHONGQING_ID = '1814906';
const CHONGQING_PLACE = { latitude: 29.56026, longitude: 106.55771 };
/**
 * Languages without an entry keep the name and region that the server sent; the coordinates are
 * corrected all the same.
 */
const CHONGQING_NAMES: Partial<Record<LocationSearchLanguage, { name: string; admin1: string }>> = {
  zh: { name: '重庆', admin1: '重庆市' },
  th: { name: 'ฉงชิ่ง', admin1: 'ฉงชิ่ง' },
};

// The server's older record of the city carries the name and the place of a town in another province.
function correctChongqing(
  item: LocationSearchItem,
  query: string,
  language: LocationSearchLanguage,
): LocationSearchItem {
  const isMistaken =
    language === 'zh' &&
    ['重庆', '重庆市'].includes(query) &&
    item.name === '崇庆' &&
    item.admin1?.includes('重庆');
  if (item.countryCode !== 'CN' || !(item.id === CHONGQING_ID || isMistaken)) return item;
  // The order matters: the later spreads win over the item's own name, region and coordinates.
  const corrected = { ...item, ...CHONGQING_NAMES[language], ...CHONGQING_PLACE };
  return {
    ...corrected,
    label: buildLocationLabel(corrected.name, corrected.admin1, corrected.country),
  };
}

function buildLocationLabel(...parts: (string | null)[]): string {
  // Keeps the first spelling of each part, ignoring case, and skips empty ones: "Chongqing",
  // "Chongqing" and "China" become "Chongqing, China".
  const byName = new Map<string, string>();
  for (const part of parts) {
    const name = part?.toLocaleLowerCase();
    if (part && name && !byName.has(name)) byName.set(name, part);
  }
  return [...byName.values()].join(', ');
}
