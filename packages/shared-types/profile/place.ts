/*
 * Describes the place stored with a birth profile and the search that finds such places. A search
 * result has the coordinates and time zone that the stored place can hold.
 */
import { z } from 'zod';
import { latitudeSchema, longitudeSchema, nonEmptyTextSchema, trimmedText } from '../common';

/**
 * Only `address` is required, so code that needs coordinates or a time zone must first check that
 * they are there.
 */
export const userProfileLocationSchema = z.object({
  address: trimmedText(),
  localizedAddress: trimmedText().optional(),
  country: trimmedText(1, 128).optional(),
  city: trimmedText(1, 128).optional(),
  countryCode: trimmedText(2, 3).optional(),
  locationId: trimmedText(1, 128).optional(),
  latitude: latitudeSchema.optional(),
  longitude: longitudeSchema.optional(),
  timezone: trimmedText().optional(),
});
export type UserProfileLocation = z.infer<typeof userProfileLocationSchema>;

/**
 * `count` is coerced because a query string carries text: `'3'` becomes 3 and a missing value 5.
 * An empty string becomes 0 and is refused, as is 11.
 */
export const userProfileLocationSearchQuerySchema = z.object({
  q: trimmedText(2, 120),
  count: z.coerce.number().int().min(1).max(10).default(5),
});
export type UserProfileLocationSearchQuery = z.infer<typeof userProfileLocationSearchQuerySchema>;

export const userProfileLocationSearchItemSchema = z.object({
  id: nonEmptyTextSchema,
  name: trimmedText(),
  label: trimmedText(),
  country: trimmedText(),
  admin1: trimmedText().nullable(),
  latitude: latitudeSchema,
  longitude: longitudeSchema,
  timezone: trimmedText(),
});
export type UserProfileLocationSearchItem = z.infer<typeof userProfileLocationSearchItemSchema>;

export const userProfileLocationSearchResponseSchema = z.object({
  items: z.array(userProfileLocationSearchItemSchema),
});
export type UserProfileLocationSearchResponse = z.infer<typeof userProfileLocationSearchResponseSchema>;
