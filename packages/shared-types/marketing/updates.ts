/*
 * Describes the messages about marketing updates: the client authenticates with a token, and the
 * server says that it is ready or that a channel has content.
 */
import { z } from 'zod';

export const marketingUpdateClientMessageSchema = z.object({
  type: z.literal('authenticate'),
  token: z.string().min(1).max(8192),
});

export const marketingUpdateServerMessageSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal('ready') }),
  z.object({ type: z.literal('content_available'), channel: z.enum(['in_app', 'popup']) }),
]);
export type MarketingUpdateServerMessage = z.infer<typeof marketingUpdateServerMessageSchema>;
/**
 * Picked out of the server message, so a channel added there widens this type too.
 */
export type MarketingUpdateChannel = Extract<MarketingUpdateServerMessage, { channel: string }>['channel'];
