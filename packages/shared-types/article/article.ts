import { z } from 'zod';
import { countSchema, nonEmptyTextSchema, positiveIntSchema, trimmedText } from '../common';
import { articleBlockSchema } from './blocks';
import { articleLocaleSchema, articleTranslationFailureSchema } from './locale';

export const articleContentModeSchema = z.enum(['url', 'image', 'text', 'richText']);
export type ArticleContentMode = z.infer<typeof articleContentModeSchema>;

export const articleTitleSchema = z.object({
  en: nonEmptyTextSchema,
  'zh-CN': nonEmptyTextSchema,
  ms: nonEmptyTextSchema,
  th: nonEmptyTextSchema.optional(),
  id: nonEmptyTextSchema.optional(),
  vi: nonEmptyTextSchema.optional(),
  km: nonEmptyTextSchema.optional(),
});
export type ArticleTitle = z.infer<typeof articleTitleSchema>;

export const articleAuthorSchema = z.object({
  name: trimmedText(),
  role: trimmedText(),
  avatarUrl: z.url(),
});
export type ArticleAuthor = z.infer<typeof articleAuthorSchema>;

export const articleContentImageUrlSchema = z.object({ url: z.url() });
export type ArticleContentImageUrl = z.infer<typeof articleContentImageUrlSchema>;

export const articleListItemSchema = z.object({
  id: nonEmptyTextSchema,
  url: z.url(),
  coverImageUrl: z.url(),
  tag: nonEmptyTextSchema,
  summary: nonEmptyTextSchema.nullable(),
  readCount: countSchema,
  displayStyle: z.enum(['compact', 'featured']),
  title: articleTitleSchema,
  translationFailures: z.array(articleTranslationFailureSchema).optional(),
});
export type ArticleListItem = z.infer<typeof articleListItemSchema>;

export const articleDetailResponseSchema = z.object({
  id: nonEmptyTextSchema,
  groupId: nonEmptyTextSchema,
  locale: articleLocaleSchema,
  contentMode: articleContentModeSchema,
  contentImageUrls: z.array(articleContentImageUrlSchema),
  url: z.url(),
  coverImageUrl: z.url(),
  title: trimmedText(),
  tag: trimmedText(),
  summary: trimmedText(),
  readCount: countSchema,
  readMinutes: positiveIntSchema,
  isPublished: z.literal(true),
  author: articleAuthorSchema,
  richText: trimmedText().nullish(),
  blocks: z.array(articleBlockSchema).optional(),
  translationFailures: z.array(articleTranslationFailureSchema).optional(),
});
export type ArticleDetailResponse = z.infer<typeof articleDetailResponseSchema>;

export const articleViewResponseSchema = z.object({ articleId: nonEmptyTextSchema, readCount: countSchema });
export type ArticleViewResponse = z.infer<typeof articleViewResponseSchema>;
