/*
 * Gives the newcomer consultation schemas one shared rule for ids, times and revisions.
 */
import { countSchema, trimmedText, utcDateTimeSchema } from '../common';

export const id = trimmedText(1, 128);
export const time = utcDateTimeSchema;
export const revision = countSchema;
