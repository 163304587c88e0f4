import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText } from '../common';
import { articleEditorBlockSchema } from './blocks';
import { articleSourceLocaleSchema, articleTranslationTargetLocaleSchema } from './locale';

export const articleTranslationModeSchema = z.enum(['generated', 'manual']);
export type ArticleTranslationMode = z.infer<typeof articleTranslationModeSchema>;

export const articleTranslationStrategySchema = z.enum(['publish', 'onDemand']);
export type ArticleTranslationStrategy = z.infer<typeof articleTranslationStrategySchema>;

export const articleTranslationMetadataSchema = z.object({
  mode: articleTranslationModeSchema,
  sourceHash: trimmedText(),
  translatedAt: z.union([z.string(), z.number(), z.date()]).pipe(z.coerce.date()),
  provider: z.literal('aliyun').optional(),
});
export type ArticleTranslationMetadata = z.infer<typeof articleTranslationMetadataSchema>;

export const articlePublicationOptionsSchema = z
  .object({
    sourceLocale: articleSourceLocaleSchema.default('zh-CN'),
    strategy: articleTranslationStrategySchema.default('onDemand'),
    targetLocales: z.array(articleTranslationTargetLocaleSchema).min(1),
    forceTranslationLocales: z.array(articleTranslationTargetLocaleSchema).default([]),
  })
  .superRefine(({ targetLocales, forceTranslationLocales }, context) => {
    for (const locale of forceTranslationLocales) {
      if (targetLocales.includes(locale)) continue;
      context.addIssue({
        code: 'custom',
        path: ['forceTranslationLocales'],
        message: `Forced translation locale ${locale} must also be selected as a target locale`,
      });
    }
  });
export type ArticlePublicationOptions = z.infer<typeof articlePublicationOptionsSchema>;

export const articleTranslationEditorContentSchema = z.object({
  url: z.string(),
  contentImageUrls: z.array(z.object({ id: nonEmptyTextSchema, url: z.string() })),
  richText: z.string(),
  summary: z.string(),
  readMinutes: z.string(),
  author: z.object({ name: z.string(), role: z.string(), avatarUrl: z.string() }),
  blocks: z.array(articleEditorBlockSchema),
});
export type ArticleTranslationEditorContent = z.infer<typeof articleTranslationEditorContentSchema>;

export const articleLocaleTranslationRequestSchema = z.object({
  targetLocale: articleTranslationTargetLocaleSchema,
  source: z.object({
    title: trimmedText(),
    contentMode: z.enum(['image', 'richText']),
    content: articleTranslationEditorContentSchema,
  }),
  target: z.object({ title: z.string(), content: articleTranslationEditorContentSchema }),
});
export type ArticleLocaleTranslationRequest = z.infer<typeof articleLocaleTranslationRequestSchema>;

export const articleLocaleTranslationResponseSchema = z.object({
  targetLocale: articleTranslationTargetLocaleSchema,
  title: trimmedText(),
  content: articleTranslationEditorContentSchema,
  metadata: articleTranslationMetadataSchema.extend({
    mode: z.literal('generated'),
    provider: z.literal('aliyun'),
  }),
});
export type ArticleLocaleTranslationResponse = z.infer<typeof articleLocaleTranslationResponseSchema>;
