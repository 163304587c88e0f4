import { z } from 'zod';
import { countSchema, numberLikeSchema, positiveIntSchema, trimmedText } from '../common';
import { articleListItemSchema } from './article';
import { articleLocaleSchema } from './locale';

const MAX_PAGE_SIZE = 20;
const MAX_IDS = 50;

export const articleListResponseSchema = z.object({ items: z.array(articleListItemSchema) });
export type ArticleListResponse = z.infer<typeof articleListResponseSchema>;

export const articleHotResponseSchema = z.object({ items: z.array(articleListItemSchema).max(5) });
export type ArticleHotResponse = z.infer<typeof articleHotResponseSchema>;

export const articleSearchQuerySchema = z.object({
  q: trimmedText(1, 80),
  page: numberLikeSchema.int().min(1).default(1),
  pageSize: numberLikeSchema.int().min(1).max(MAX_PAGE_SIZE).default(10),
});
export type ArticleSearchQuery = z.infer<typeof articleSearchQuerySchema>;

export const articleSearchResponseSchema = z.object({
  items: z.array(articleListItemSchema),
  page: positiveIntSchema,
  pageSize: positiveIntSchema.max(MAX_PAGE_SIZE),
  total: countSchema,
  hasMore: z.boolean(),
});
export type ArticleSearchResponse = z.infer<typeof articleSearchResponseSchema>;

/** A list of ids, or one text with commas between them. */
const articleIdsSchema = z
  .union([z.string().transform((ids) => ids.split(',')), z.array(z.string())])
  .transform((ids) => ids.map((id) => id.trim()).filter((id) => id !== ''))
  .pipe(z.array(z.string()).min(1).max(MAX_IDS));

export const articleByIdsQuerySchema = z.object({
  ids: articleIdsSchema,
  locale: articleLocaleSchema.default('en'),
});
export type ArticleByIdsQuery = z.infer<typeof articleByIdsQuerySchema>;

export const articleByIdsResponseSchema = z.object({ items: z.array(articleListItemSchema).max(MAX_IDS) });
export type ArticleByIdsResponse = z.infer<typeof articleByIdsResponseSchema>;
