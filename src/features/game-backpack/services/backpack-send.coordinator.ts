import type {
  GetBackpackGiftOrderResponse,
  SendBackpackGiftRequest,
} from '@orlavo/shared-types/game-backpack';
import { type PaidOutcome, paidCommand } from '@/services/paid-command';
import {
  BackpackBusinessError,
  backpackErrorCode,
  getBackpackOrder,
  sendBackpackGift,
} from './backpack.service';
import { backpackSendSchema, type PendingBackpackSend, pendingBackpackSend } from './pending-backpack';

type SendAnswer = Extract<GetBackpackGiftOrderResponse, { status: 'succeeded' | 'processing' }>;
export type BackpackOutcome = PaidOutcome<SendAnswer>;

const PROCESSING: SendAnswer = { status: 'processing' };

/** A damaged record whose gift the server has never seen: nothing was sent, and nothing can be sent again. */
class LostSendError extends Error {}

async function post(send: PendingBackpackSend): Promise<SendAnswer> {
  const whole = backpackSendSchema.safeParse(send);
  if (!whole.success) throw new LostSendError('The gift could not be sent again');
  const { roomId, ...request } = whole.data;
  try {
    return await sendBackpackGift(roomId, request);
  } catch (error) {
    if (backpackErrorCode(error) === 'BACKPACK_IN_FLIGHT') return PROCESSING;
    throw error;
  }
}

async function follow(send: PendingBackpackSend): Promise<SendAnswer> {
  const order = await getBackpackOrder(send.roomId, send.idempotencyKey).catch((error) => {
    // Whatever its code: a refusal to tell of the gift doesn't refuse the gift.
    throw new Error('The gift could not be looked up', { cause: error });
  });
  if (order.status === 'missing') return post(send);
  if (order.status === 'failed') throw new BackpackBusinessError(order.code);
  return order;
}

const command = paidCommand<PendingBackpackSend, SendAnswer>({
  journal: {
    list: () => [pendingBackpackSend.get()].filter((send) => send !== null),
    keep: (send) => pendingBackpackSend.set(send),
    release: (key) => pendingBackpackSend.update((send) => (send?.idempotencyKey === key ? null : send)),
  },
  schema: backpackSendSchema,
  // One gift at a time: another one only leads to what has become of the first.
  subject: () => 'backpack',
  send: (send, { isRepeat }) => (isRepeat ? follow(send) : post(send)),
  isRefusal: (error) => error instanceof LostSendError || backpackErrorCode(error) !== null,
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
