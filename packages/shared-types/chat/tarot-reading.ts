/*
 * Checks a tarot reading requested in chat and lists how many cards each spread takes. A reading
 * travels inside a create response and is parsed as a plain object, so unknown fields are dropped
 * rather than refused. Nothing here compares a reading's card list with the catalog.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema } from '../common';

/**
 * Any whole number from 1 up passes, whether or not the catalog lists it: 17 and 18 both parse, 0
 * does not.
 */
export const chatTarotSpreadIdSchema = positiveIntSchema;
export const chatTarotTopicIdSchema = positiveIntSchema;

/** How many cards each spread lays out. The chat texts name the spreads and the topics by their ids. */
export const chatTarotSpreadCatalog = [
  { spreadId: 1, cardCount: 1 },
  { spreadId: 2, cardCount: 2 },
  { spreadId: 3, cardCount: 3 },
  { spreadId: 4, cardCount: 4 },
  { spreadId: 5, cardCount: 4 },
  { spreadId: 6, cardCount: 4 },
  { spreadId: 7, cardCount: 5 },
  { spreadId: 8, cardCount: 5 },
  { spreadId: 9, cardCount: 5 },
  { spreadId: 10, cardCount: 7 },
  { spreadId: 11, cardCount: 7 },
  { spreadId: 12, cardCount: 7 },
  { spreadId: 13, cardCount: 9 },
  { spreadId: 14, cardCount: 9 },
  { spreadId: 15, cardCount: 10 },
  { spreadId: 16, cardCount: 10 },
  { spreadId: 17, cardCount: 13 },
] as const;

/**
 * Both card numbers may be 0, and an empty card list parses too.
 */
export const tarotReadingSchema = z.object({
  readingId: z.uuid(),
  cards: z.array(
    z.object({
      positionIndex: countSchema,
      cardNumber: countSchema,
      positionName: z.string(),
      cardName: z.string(),
      orientationText: z.string(),
      imageUrl: z.string(),
    }),
  ),
});
export type TarotReading = z.infer<typeof tarotReadingSchema>;
export type TarotReadingCard = TarotReading['cards'][number];

export const chatTarotReadingCreateResponseSchema = z.object({ reading: tarotReadingSchema });
export type ChatTarotReadingCreateResponse = z.infer<typeof chatTarotReadingCreateResponseSchema>;
