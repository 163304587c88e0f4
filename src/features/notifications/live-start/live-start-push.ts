/*
 * Reads live-start data out of push payloads and keeps a single tapped one in storage until it can
 * be opened. The extension is checked when a tap is kept and again when it is read back, so a
 * stored value that no longer fits counts as no tap.
 */
import { type LiveStartNotice, liveStartNoticeSchema } from '@orlavo/shared-types/live-streaming';
import { z } from 'zod';
import { isRecord } from '@/core/is-record';
import { binding } from '@/features/push/public/binding';
import { readEmbeddedRecord } from '@/features/push/public/data';
import { KEPT_TAP_LIFETIME_MS, keptTap } from '../im-push/kept-tap';

const extensionSchema = liveStartNoticeSchema
  .pick({ roomId: true, sessionId: true })
  .extend({ type: z.literal('live_started') });

const readExtension = (value: unknown) => extensionSchema.safeParse(readEmbeddedRecord(value)).data;

export function readLiveStartMessage(message: unknown): LiveStartNotice | undefined {
  if (!isRecord(message)) return undefined;
  // Without a valid extension both ids are undefined, and the parse at the end fails on them; no
  // check of its own is needed here.
  const { roomId, sessionId } = readExtension(message.ext ?? message.Ext) ?? {};
  const words = { title: message.title ?? message.Title, body: message.desc ?? message.Desc };
  return liveStartNoticeSchema.safeParse({ roomId, sessionId, ...words }).data;
}

/**
 * `ext` stays a JSON string, but it must still read as an extension. A `storedAt` in the future is
 * refused too, so a clock that was set back can't make a tap last longer.
 */
const tapSchema = z
  .object({
    ext: z.string().refine(readExtension),
    ownerUserId: z.string().trim().min(1),
    storedAt: z.number(),
  })
  .refine(({ storedAt }) => storedAt <= Date.now() && Date.now() - storedAt <= KEPT_TAP_LIFETIME_MS);

const kept = keptTap(
  'push-notifications.tim-live-pending-open.v1',
  (stored) => tapSchema.safeParse(stored).data ?? null,
);

export interface LiveStartTap {
  ownerUserId: string;
  roomId: string;
  sessionId: string;
}

export function readLiveStartTap(): LiveStartTap | null {
  const tap = kept.get();
  const room = tap && readExtension(tap.ext);
  return tap && room
    ? { ownerUserId: tap.ownerUserId, roomId: room.roomId, sessionId: room.sessionId }
    : null;
}

export const removeLiveStartTap = (): void => kept.set(null);

/**
 * False as soon as the tap has been removed, has expired or was replaced by another, which lets an
 * opening notice that after its lookup.
 */
export function isKept({ ownerUserId, roomId, sessionId }: LiveStartTap): boolean {
  const held = readLiveStartTap();
  return held?.ownerUserId === ownerUserId && held.roomId === roomId && held.sessionId === sessionId;
}

/** The push names no recipient: it is for whom the device is bound to. Answers whether the tap is a new one. */
export function keepLiveStartTap(payload: unknown): boolean {
  const extension = typeof payload === 'string' && readExtension(payload);
  const ownerUserId = binding.get()?.userId;
  // A repeat of the kept tap changes nothing, so its lifetime still runs from the first one.
  if (!extension || !ownerUserId || isKept({ ...extension, ownerUserId })) return false;
  kept.set({ ext: JSON.stringify(extension), ownerUserId, storedAt: Date.now() });
  return true;
}
