/*
 * Pays for the gift chosen in the panel store, and settles a gift whose outcome is still open.
 * Both entries pass through alone and then pay, which hands the gift to paidCommand; tell turns
 * the outcome into a panel status, a wallet update and the caller's result. One idempotency key
 * links the panel, the stored command and the order throughout. The guard against parallel runs
 * lives inside a controller, so callers have to share one instance.
 */
import {
  liveGiftErrorCodeSchema,
  type SendGiftRequest,
  type SendGiftResponse,
} from '@orlavo/shared-types/live-gift';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import { fetchGiftCatalog } from '@/features/rooms/public/gift-catalog';
import { refreshWallet, syncLiveGiftWallet } from '@/features/rooms/public/wallet';
import { type PaidOutcome, paidCommand } from '@/services/paid-command';
import { checkPrice, isOtherPrice } from '@/services/paid-price';
import { getUserId } from '@/store/auth.store';
import { getLiveGiftOrderByIdempotencyKey, sendLiveGift } from './orders';
import { createLiveGiftIdempotencyKey, type GiftFailureCode, useLiveGiftPanelStore } from './panel-store';
import {
  clearPendingLiveGiftCommand,
  type PendingLiveGiftCommand,
  partyGiftSchema,
  readPendingLiveGiftCommand,
  writePendingLiveGiftCommand,
} from './pending-command';

export type LiveGiftSendResult =
  // Nothing was done, or what was done belongs to somebody else.
  | { status: 'not_ready' }
  | { status: 'succeeded'; response: SendGiftResponse }
  | { status: 'failed'; code: GiftFailureCode }
  // It may have been paid for.
  | { status: 'pending_confirmation'; idempotencyKey: string };

const services = {
  clearPendingCommand: clearPendingLiveGiftCommand,
  createIdempotencyKey: createLiveGiftIdempotencyKey,
  getCatalog: fetchGiftCatalog,
  getGiftOrder: getLiveGiftOrderByIdempotencyKey,
  now: () => Date.now(),
  readPendingCommand: readPendingLiveGiftCommand,
  refreshWallet,
  sendGift: sendLiveGift,
  syncWallet: syncLiveGiftWallet,
  writePendingCommand: writePendingLiveGiftCommand,
};

/**
 * Room and price travel with the request but are taken out again before it is sent as the body.
 */
type PartyGift = SendGiftRequest & { roomId: string; priceCoins?: number };
interface Sent {
  response: SendGiftResponse;
  /** An order that was looked up may be hours old, and its balance with it. */
  isFresh: boolean;
}

const NOT_READY: LiveGiftSendResult = { status: 'not_ready' };

const giftOf = ({ request, roomId, priceCoins }: PendingLiveGiftCommand): PartyGift => ({
  ...request,
  roomId,
  priceCoins,
});
/**
 * Asks for the present user at each call, so a command stored before a change of account no longer
 * counts as own.
 */
const isOwn = ({ senderUserId }: PendingLiveGiftCommand) => getUserId() === senderUserId;

/** Sends one gift at a time, and never pays twice for it: whoever asks meanwhile gets the same outcome. */
export function createLiveGiftSendController(replacements: Partial<typeof services> = {}) {
  const service = { ...services, ...replacements };
  const panel = useLiveGiftPanelStore.getState;
  let running: Promise<LiveGiftSendResult> | null = null;
  /** Of the gift that is being sent or confirmed. */
  let shownPrice: number | undefined;

  function keep({ roomId, priceCoins, ...request }: PartyGift) {
    const createdAt = new Date(service.now()).toISOString();
    service.writePendingCommand({ createdAt, request, roomId, priceCoins, senderUserId: getUserId() ?? '' });
  }

  const command = paidCommand<PartyGift, Sent>({
    name: 'party-gift',
    journal: {
      // At most one command is stored. One that belongs to another user is left out, so it isn't
      // taken up in this user's name.
      list: () => [service.readPendingCommand()].flatMap((one) => (one && isOwn(one) ? [giftOf(one)] : [])),
      keep,
      release: service.clearPendingCommand,
    },
    schema: partyGiftSchema,
    subject: ({ roomId, giftId, quantity }) => JSON.stringify([roomId, giftId, quantity]),
    // The price check comes before the order: if it rejects, sendGift isn't called. A gift that
    // has left the catalogue yields undefined as its present price.
    async send({ roomId, priceCoins, ...request }) {
      await checkPrice(priceCoins, async () => {
        const { gifts } = await service.getCatalog();
        return gifts.find(({ giftId }) => giftId === request.giftId)?.priceCoins;
      });
      return { response: await service.sendGift(roomId, request), isFresh: true };
    },
    async find({ roomId, idempotencyKey }) {
      try {
        return { response: await service.getGiftOrder(roomId, idempotencyKey), isFresh: false };
      } catch (error) {
        // A 404 means that there is no such order. Other errors are passed on, because they leave
        // open whether it exists.
        if (getErrorStatus(error) === 404) return null;
        throw error;
      }
    },
    // The key already in the panel is preferred, so that the panel and the order keep speaking of
    // the same gift.
    newKey: () => panel().activeIdempotencyKey ?? service.createIdempotencyKey(),
  });

  // Drops the stored command, but resets the panel only if it still shows this key and not a later
  // gift.
  function discard(key: string): LiveGiftSendResult {
    service.clearPendingCommand(key);
    if (panel().activeIdempotencyKey === key) panel().reset();
    return NOT_READY;
  }

  function tell(key: string, result: PaidOutcome<Sent>): LiveGiftSendResult {
    if (result.outcome === 'answered') {
      const { response, isFresh } = result.answer;
      if (isFresh) service.syncWallet(response);
      else service.refreshWallet();
      panel().markSendSucceeded(key, response);
      return { status: 'succeeded', response };
    }
    if (result.outcome === 'refused') {
      // A code outside the schema becomes UNKNOWN, which keeps the result within GiftFailureCode.
      // A changed price is told apart first.
      const known = liveGiftErrorCodeSchema.safeParse(getErrorCode(result.error)).data ?? 'UNKNOWN';
      const code = isOtherPrice(result.error) ? 'OTHER_PRICE' : known;
      panel().markSendFailed(key, code);
      return { status: 'failed', code };
    }
    // GiftSheetHost polls on this status, so the gift is asked about again until it is settled.
    panel().markSendConfirming(key);
    return { status: 'pending_confirmation', idempotencyKey: key };
  }

  /** A lost answer is asked for once more, at once. */
  async function pay(gift: PartyGift, attempts: number): Promise<LiveGiftSendResult> {
    // Kept for recover, which may have to rebuild the gift from the panel, where no price is
    // stored.
    shownPrice = gift.priceCoins;
    const userId = getUserId();
    const key = gift.idempotencyKey;
    // It rejects where nothing was sent.
    const result = await command.run(gift).catch((error) => ({ outcome: 'refused' as const, error }));
    // The account may have changed during the wait, and the new user mustn't be shown the former
    // one's outcome.
    if (getUserId() !== userId) return discard(key);
    // The retry passes on the same gift and so the same key. With attempts at 2, a first unknown
    // outcome runs the command again and a second one is told as pending.
    return result.outcome === 'unknown' && attempts > 1 ? pay(gift, attempts - 1) : tell(key, result);
  }

  function chosenGift(priceCoins?: number): PartyGift | null {
    const { activeIdempotencyKey: idempotencyKey, roomId, selectedGiftId: giftId, quantity } = panel();
    return idempotencyKey && roomId && giftId
      ? { idempotencyKey, roomId, giftId, quantity, priceCoins }
      : null;
  }

  async function send(priceCoins: number): Promise<LiveGiftSendResult> {
    const { sendStatus, roomId, startSend } = panel();
    if (!getUserId()) return NOT_READY;
    // While an outcome is open, Send asks about that gift and doesn't start a new one.
    if (sendStatus === 'confirming') return recover(roomId);
    // The gift is read only after startSend, so it holds the key and choice as startSend left
    // them.
    const gift = startSend(service.createIdempotencyKey) && chosenGift(priceCoins);
    return gift ? pay(gift, 2) : NOT_READY;
  }

  // The stored command comes before what the panel shows. Without one, only a panel that is still
  // confirming gives a gift to ask about.
  async function recover(roomId: string | null): Promise<LiveGiftSendResult> {
    if (!getUserId()) return NOT_READY;
    const stored = service.readPendingCommand();
    if (stored && !isOwn(stored)) return discard(stored.request.idempotencyKey);
    // Another window may have settled what this one still shows as open.
    const gift = stored
      ? giftOf(stored)
      : panel().sendStatus === 'confirming'
        ? chosenGift(shownPrice)
        : null;
    if (!gift) return NOT_READY;
    try {
      // A gift known only to the panel is stored again before it is run. If that fails, nothing is
      // sent and the panel goes on confirming.
      if (!stored) keep(gift);
    } catch {
      return NOT_READY;
    }
    // A gift from another room is settled too, but isn't restored into this room's panel.
    if (gift.roomId === roomId) panel().restorePendingCommand(gift);
    return pay(gift, 1);
  }

  // A call during a run gets that run's promise and its own arguments go unused: a send during a
  // recovery receives the recovery's result.
  function alone(start: () => Promise<LiveGiftSendResult>): Promise<LiveGiftSendResult> {
    if (running) return running;
    // Clears on failure as well, or later calls would get the old promise forever. The callback
    // runs asynchronously, so it comes after the assignment below.
    const operation = start().finally(() => {
      running = null;
    });
    running = operation;
    return operation;
  }

  return {
    sendSelected: (priceCoins: number) => alone(() => send(priceCoins)),
    /** Learns what has become of a gift whose outcome is open, from before a restart too. */
    recoverPending: (roomId: string) => alone(() => recover(roomId)),
  };
}
