import { z } from 'zod';

/** ISO 8601 in UTC: ends in "Z", seconds and their fraction may be missing. */
export const utcDateTimeSchema = z.iso.datetime();

/** ISO 8601 that ends in "Z" or in a signed offset such as "+08:00". */
export const offsetDateTimeSchema = z.iso.datetime({ offset: true });
