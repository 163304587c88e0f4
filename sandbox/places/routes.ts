/*
 * Offers the same place search at two addresses: one takes the language from the query, the other
 * from the request's header and also limits how many places it returns.
 */
import { languageOf } from '@orlavo/shared-types/locales';
import {
  locationSearchLanguageSchema,
  locationSearchQuerySchema,
  locationSearchResponseSchema,
  userProfileLocationSearchQuerySchema,
  userProfileLocationSearchResponseSchema,
} from '@orlavo/shared-types/profile';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { findPlaces } from './gazetteer';

export default function locations({ api }: Sandbox) {
  api.get('/locations/search', (c) => {
    const { q, lang } = readQuery(c, locationSearchQuerySchema);
    return reply(c, locationSearchResponseSchema, { items: findPlaces(q, lang) });
  });

  api.get('/user-profiles/location-search', (c) => {
    const { q, count } = readQuery(c, userProfileLocationSearchQuerySchema);
    // A language that the search doesn't support falls back to English instead of failing the
    // request.
    const language = locationSearchLanguageSchema
      .catch('en')
      .parse(languageOf(c.req.header('accept-language')));
    // Cut only here, after ranking, so the best matches remain.
    return reply(c, userProfileLocationSearchResponseSchema, {
      items: findPlaces(q, language).slice(0, count),
    });
  });
}
