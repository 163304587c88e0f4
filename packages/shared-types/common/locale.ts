import { z } from 'zod';

/** The languages that the app itself speaks. Profiles, web pages and chart providers have lists of their own. */
export const appLocaleSchema = z.enum(['ms', 'en', 'zh-CN', 'th', 'id', 'vi', 'km']);
export type AppLocale = z.infer<typeof appLocaleSchema>;
