/*
 * Keeps the one gift with an open outcome on the device, so that it can be asked about under the
 * same key after a restart.
 */
import { type SendGiftRequest, sendGiftRequestSchema } from '@orlavo/shared-types/live-gift';
import { z } from 'zod';
import { storedRecord } from '@/store/stored/stored-record';

/** A gift that is being paid for. It stays on the device until its outcome is known. */
export interface PendingLiveGiftCommand {
  createdAt: string;
  request: SendGiftRequest;
  roomId: string;
  senderUserId: string;
  /** As it was shown. */
  priceCoins?: number;
}

const id = z.string().trim().min(1);
const priceCoins = z.number().optional();
export const partyGiftSchema = sendGiftRequestSchema.extend({ roomId: id, priceCoins });
const commandSchema = z.object({
  createdAt: z.string().refine((time) => !Number.isNaN(Date.parse(time))),
  request: sendGiftRequestSchema,
  roomId: id,
  senderUserId: id,
  priceCoins,
});

const record = storedRecord<PendingLiveGiftCommand | null>({
  lifetime: 'device',
  key: 'party.live-gift.pending-command.v1',
  // A record that doesn't fit the schema reads as null, just as if none were stored.
  read: (stored) => commandSchema.safeParse(stored).data ?? null,
});

export const readPendingLiveGiftCommand = record.get;
/**
 * Nothing may be sent unless its command is stored, so a write that fails has to reach the sender.
 */
export const writePendingLiveGiftCommand = (command: PendingLiveGiftCommand): void =>
  record.setForSure(command);

export function clearPendingLiveGiftCommand(idempotencyKey: string): void {
  // The key has to match, so that a late outcome for gift-1 can't wipe the command of gift-2.
  if (record.get()?.request.idempotencyKey === idempotencyKey) record.set(null);
}
