import { z } from 'zod';
import { nonEmptyTextSchema, trimmedText } from '../common';

const imageWidthSchema = z.enum(['full', 'wide', 'compact']);
const imageAspectRatioSchema = z.enum(['16:9', '4:3', '1:1']);

export const articleImageWidthSchema = imageWidthSchema.nullish().transform((width) => width ?? 'full');
export const articleImageAspectRatioSchema = imageAspectRatioSchema
  .nullish()
  .transform((ratio) => ratio ?? '16:9');

export const articleHeadingBlockSchema = z.object({
  id: nonEmptyTextSchema,
  type: z.literal('heading'),
  text: trimmedText(),
});
export type ArticleHeadingBlock = z.infer<typeof articleHeadingBlockSchema>;

/** Its text is light markdown, see `parseArticleMarkdownBlocks`. */
export const articleParagraphBlockSchema = z.object({
  id: nonEmptyTextSchema,
  type: z.literal('paragraph'),
  text: trimmedText(),
});
export type ArticleParagraphBlock = z.infer<typeof articleParagraphBlockSchema>;

export const articleCalloutBlockSchema = z.object({
  id: nonEmptyTextSchema,
  type: z.literal('callout'),
  label: trimmedText().nullish(),
  title: trimmedText(),
  description: trimmedText(),
});
export type ArticleCalloutBlock = z.infer<typeof articleCalloutBlockSchema>;

export const articleImageBlockSchema = z.object({
  id: nonEmptyTextSchema,
  type: z.literal('image'),
  imageUrl: z.url(),
  caption: trimmedText().nullable(),
  width: articleImageWidthSchema,
  aspectRatio: articleImageAspectRatioSchema,
});
export type ArticleImageBlock = z.infer<typeof articleImageBlockSchema>;

export const articleRichTextBlockSchema = z.object({
  id: nonEmptyTextSchema,
  type: z.literal('richText'),
  html: trimmedText(),
});
export type ArticleRichTextBlock = z.infer<typeof articleRichTextBlockSchema>;

export const articleBlockSchema = z.discriminatedUnion('type', [
  articleHeadingBlockSchema,
  articleParagraphBlockSchema,
  articleCalloutBlockSchema,
  articleImageBlockSchema,
  articleRichTextBlockSchema,
]);
export type ArticleBlock = z.infer<typeof articleBlockSchema>;

/** The same blocks while somebody still writes them: texts may be empty, pictures may be missing. */
export const articleEditorBlockSchema = z.discriminatedUnion('type', [
  z.object({ id: nonEmptyTextSchema, type: z.literal('heading'), text: z.string() }),
  z.object({ id: nonEmptyTextSchema, type: z.literal('paragraph'), text: z.string() }),
  z.object({
    id: nonEmptyTextSchema,
    type: z.literal('callout'),
    label: z.string().optional(),
    title: z.string(),
    description: z.string(),
  }),
  z.object({
    id: nonEmptyTextSchema,
    type: z.literal('image'),
    imageUrl: z.string(),
    caption: z.string(),
    width: imageWidthSchema,
    aspectRatio: imageAspectRatioSchema,
  }),
]);
