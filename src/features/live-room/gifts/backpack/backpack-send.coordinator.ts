/*
 * Describes the sending of a backpack gift to `paidCommand`: where its record is kept, how it is
 * sent and how the server is asked about it later. The record has a single slot, so at most one
 * gift is unsettled at a time. New sends and resumed ones go through the same `command.run`.
 */
import type {
  GetBackpackGiftOrderResponse,
  SendBackpackGiftRequest,
} from '@orlavo/shared-types/game-backpack';
import { OrderRefused, type PaidOutcome, paidCommand } from '@/services/paid-command';
import {
  BackpackBusinessError,
  backpackErrorCode,
  getBackpackOrder,
  sendBackpackGift,
} from './backpack.service';
import { backpackSendSchema, type PendingBackpackSend, pendingBackpackSend } from './pending-backpack';

type SendAnswer = Extract<GetBackpackGiftOrderResponse, { status: 'succeeded' | 'processing' }>;
export type BackpackOutcome = PaidOutcome<SendAnswer>;

async function send(gift: PendingBackpackSend): Promise<SendAnswer> {
  const whole = backpackSendSchema.safeParse(gift);
  // A damaged record whose gift the server has never seen: nothing was sent, and nothing can be sent again.
  if (!whole.success) throw new OrderRefused('DAMAGED_RECORD');
  const { roomId, ...request } = whole.data;
  try {
    return await sendBackpackGift(roomId, request);
  } catch (error) {
    // This error becomes an answer, 'processing', which `isSettled` doesn't take for the end.
    // Other errors go on to the command.
    if (backpackErrorCode(error) === 'BACKPACK_IN_FLIGHT') return { status: 'processing' };
    throw error;
  }
}

/**
 * A failed order is thrown with its code, and null means that the server has no such order; the
 * command gets an answer only for one that succeeded or is still processing.
 */
async function find({ roomId, idempotencyKey }: PendingBackpackSend): Promise<SendAnswer | null> {
  const order = await getBackpackOrder(roomId, idempotencyKey);
  if (order.status === 'failed') throw new BackpackBusinessError(order.code);
  return order.status === 'missing' ? null : order;
}

const command = paidCommand<PendingBackpackSend, SendAnswer>({
  name: 'backpack',
  journal: {
    list: () => [pendingBackpackSend.get()].filter((gift) => gift !== null),
    keep: pendingBackpackSend.setForSure,
    // The slot is emptied only if it still holds this key, so a late release can't drop a newer
    // gift's record.
    release: (key) => pendingBackpackSend.update((gift) => (gift?.idempotencyKey === key ? null : gift)),
  },
  schema: backpackSendSchema,
  // One gift at a time: another one only leads to what has become of the first.
  subject: () => 'backpack',
  send,
  find,
  isSettled: ({ status }) => status === 'succeeded',
});

export const hasPendingBackpackSend = (): boolean => command.unsettled().length > 0;

export const submitBackpackSend = (
  send: Omit<SendBackpackGiftRequest, 'idempotencyKey'> & { roomId: string },
): Promise<BackpackOutcome> => command.run(send);

/** Null when there is none. */
export function resumeBackpackSend(): Promise<BackpackOutcome> | null {
  const [send] = command.unsettled();
  return send ? command.run(send) : null;
}
