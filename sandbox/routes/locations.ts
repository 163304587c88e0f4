/*
 * Searches places for two kinds of callers: one names its language in the query, the other in the
 * Accept-Language header.
 */
import {
  userProfileLocationSearchQuerySchema,
  userProfileLocationSearchResponseSchema,
} from '@orlavo/shared-types/profile';
import { z } from 'zod';
import { readQuery, reply } from '../contract';
import { findPlaces, PLACE_LANGUAGES } from '../gazetteer';
import type { Sandbox } from '../server';

const placeLanguageSchema = z.enum(PLACE_LANGUAGES);
/**
 * Trimming comes before the length check, so " a " counts as one letter and is refused.
 */
const searchSchema = z.object({ q: z.string().trim().min(2).max(120), lang: placeLanguageSchema });

export default function locations({ api }: Sandbox) {
  api.get('/locations/search', (c) => {
    const { q, lang } = readQuery(c, searchSchema);
    return c.json({ items: findPlaces(q, lang).map(({ timezone: _, ...item }) => item) });
  });

  api.get('/user-profiles/location-search', (c) => {
    const { q, count } = readQuery(c, userProfileLocationSearchQuerySchema);
    // "th-TH" is cut to "th"; a missing header or a language outside `PLACE_LANGUAGES` falls back
    // to "en".
    const language = placeLanguageSchema.catch('en').parse(c.req.header('accept-language')?.slice(0, 2));
    return reply(c, userProfileLocationSearchResponseSchema, {
      items: findPlaces(q, language).slice(0, count),
    });
  });
}
