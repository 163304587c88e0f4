/*
 * Describes a place search by text and language and the list of places it returns, each with its
 * coordinates.
 */
import { z } from 'zod';
import { latitudeSchema, longitudeSchema, nonEmptyTextSchema, trimmedText } from '../common';

/** The languages that the place search answers in. */
export const locationSearchLanguageSchema = z.enum(['th', 'id', 'vi', 'km', 'ms', 'en', 'zh']);
export type LocationSearchLanguage = z.infer<typeof locationSearchLanguageSchema>;

/**
 * `lang` is required and has no default, and the text must have 2 to 120 characters.
 */
export const locationSearchQuerySchema = z.object({
  q: trimmedText(2, 120),
  lang: locationSearchLanguageSchema,
});
export type LocationSearchQuery = z.infer<typeof locationSearchQuerySchema>;

/**
 * `countryCode` is exactly two characters or null, and `admin1` may be null too, so a display must
 * manage without either.
 */
export const locationSearchItemSchema = z.object({
  id: nonEmptyTextSchema,
  name: trimmedText(),
  label: trimmedText(),
  country: trimmedText(),
  countryCode: trimmedText(2, 2).nullable(),
  admin1: trimmedText().nullable(),
  latitude: latitudeSchema,
  longitude: longitudeSchema,
});
export type LocationSearchItem = z.infer<typeof locationSearchItemSchema>;

export const locationSearchResponseSchema = z.object({ items: z.array(locationSearchItemSchema) });
export type LocationSearchResponse = z.infer<typeof locationSearchResponseSchema>;
