import { z } from 'zod';
import { SUPPORTED_LOCALES } from '../locales';

export type { AppLocale } from '../locales';

/** The languages that the app itself speaks. Profiles, web pages and chart providers have lists of their own. */
export const appLocaleSchema = z.enum(SUPPORTED_LOCALES);
