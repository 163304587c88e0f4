/*
 * Sends the gift selected in the panel and settles what became of it, also for a command stored
 * before a restart. A command is stored under its idempotency key before the request goes out,
 * then ends as succeeded, failed or still open. Panel, stored command and wallet are brought into
 * line at each end, but only while the sender is still the signed-in user. Sends and recoveries
 * share one slot, so they never overlap within a controller.
 */
import { liveGiftErrorCodeSchema, type SendGiftResponse } from '@orlavo/shared-types/live-gift';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import { getUserId } from '@/store/auth.store';
import { getLiveGiftOrderByIdempotencyKey, sendLiveGift } from './orders';
import { createLiveGiftIdempotencyKey, type LiveGiftFailureCode, useLiveGiftPanelStore } from './panel-store';
import {
  clearPendingLiveGiftCommand,
  type PendingLiveGiftCommand,
  readPendingLiveGiftCommand,
  writePendingLiveGiftCommand,
} from './pending-command';
import { refreshWallet, syncLiveGiftWallet } from './wallet';

export type LiveGiftSendResult =
  // Nothing was done, or what was done belongs to somebody else.
  | { status: 'not_ready' }
  | { status: 'succeeded'; response: SendGiftResponse }
  | { status: 'failed'; code: LiveGiftFailureCode }
  // It may have been paid for.
  | { status: 'pending_confirmation'; idempotencyKey: string };

const services = {
  clearPendingCommand: clearPendingLiveGiftCommand,
  createIdempotencyKey: createLiveGiftIdempotencyKey,
  getCurrentUserId: getUserId,
  getGiftOrder: getLiveGiftOrderByIdempotencyKey,
  now: () => Date.now(),
  readPendingCommand: readPendingLiveGiftCommand,
  refreshWallet,
  sendGift: sendLiveGift,
  syncWallet: syncLiveGiftWallet,
  writePendingCommand: writePendingLiveGiftCommand,
};

const NOT_READY: LiveGiftSendResult = { status: 'not_ready' };

/** What a failed request says for certain. Null where the gift may have been paid for. */
function readRefusal(error: unknown): LiveGiftFailureCode | null {
  // A failure without a status, such as a lost connection, counts as 0 and so as uncertain.
  const status = getErrorStatus(error) ?? 0;
  // Only a 4xx is a definite no. After a 500 the order may exist, so the answer is null and the
  // caller must look it up.
  if (status < 400 || status > 499) return null;
  // A 4xx with a code the schema doesn't know is still a refusal, as 'UNKNOWN'.
  return liveGiftErrorCodeSchema.safeParse(getErrorCode(error)).data ?? 'UNKNOWN';
}

/** Sends one gift at a time, and never pays twice for it: whoever asks meanwhile gets the same outcome. */
export function createLiveGiftSendController(replacements: Partial<typeof services> = {}) {
  // A replacement swaps single services; the others stay real.
  const service = { ...services, ...replacements };
  const panel = useLiveGiftPanelStore.getState;
  let running: Promise<LiveGiftSendResult> | null = null;

  // Drops the stored command. A storage failure is swallowed, since it must not change an outcome
  // already known.
  function forget({ request }: PendingLiveGiftCommand) {
    try {
      service.clearPendingCommand(request.idempotencyKey);
    } catch {
      // It is looked up again next time.
    }
  }

  // Asked again after each wait, because the account can change while a request is under way.
  const isOwn = ({ senderUserId }: PendingLiveGiftCommand) => service.getCurrentUserId() === senderUserId;

  // Ends a command of another user without reporting its outcome or touching the wallet.
  function discard(command: PendingLiveGiftCommand): LiveGiftSendResult {
    forget(command);
    // The panel is reset only if it still shows this very command.
    if (panel().activeIdempotencyKey === command.request.idempotencyKey) panel().reset();
    return NOT_READY;
  }

  // Ownership comes first, so one user's balance is never written into another's wallet.
  function succeed(command: PendingLiveGiftCommand, response: SendGiftResponse, isFresh: boolean) {
    if (!isOwn(command)) return discard(command);
    forget(command);
    // An order that was looked up may be hours old, and its balance with it.
    if (isFresh) service.syncWallet(response);
    else service.refreshWallet();
    panel().markSendSucceeded(command.request.idempotencyKey, response);
    return { status: 'succeeded', response } as const;
  }

  function fail(command: PendingLiveGiftCommand, code: LiveGiftFailureCode) {
    if (!isOwn(command)) return discard(command);
    forget(command);
    panel().markSendFailed(command.request.idempotencyKey, code);
    return { status: 'failed', code } as const;
  }

  // Keeps the stored command, unlike succeed and fail, so that a later recovery finds its key.
  function leaveOpen(command: PendingLiveGiftCommand) {
    if (!isOwn(command)) return discard(command);
    const { idempotencyKey } = command.request;
    panel().markSendConfirming(idempotencyKey);
    return { status: 'pending_confirmation', idempotencyKey } as const;
  }

  // Sends the command once. A refusal is final; for anything uncertain the caller decides through
  // afterUnknown what comes next.
  async function post(
    command: PendingLiveGiftCommand,
    afterUnknown: (command: PendingLiveGiftCommand) => LiveGiftSendResult | Promise<LiveGiftSendResult>,
  ): Promise<LiveGiftSendResult> {
    let response: SendGiftResponse;
    try {
      response = await service.sendGift(command.roomId, command.request);
    } catch (error) {
      const code = readRefusal(error);
      return code ? fail(command, code) : afterUnknown(command);
    }
    return succeed(command, response, true);
  }

  // Asks for the order by its key, and sends again only if there is none. Fully traced from send:
  // post gets a 500, the lookup a 404, the second post times out, and leaveOpen ends it. So one
  // call posts twice at most, both times under the same key.
  async function recover(command: PendingLiveGiftCommand): Promise<LiveGiftSendResult> {
    if (!isOwn(command)) return discard(command);
    const { roomId, request } = command;
    let response: SendGiftResponse;
    try {
      response = await service.getGiftOrder(roomId, request.idempotencyKey);
    } catch (error) {
      // Only a 404 says that no order exists. After any other failure the gift may be paid, so it
      // stays open.
      if (getErrorStatus(error) !== 404) return leaveOpen(command);
      const stored = service.readPendingCommand();
      // With no stored command left, the gift isn't sent again but ends as failed.
      if (!stored) return fail(command, 'UNKNOWN');
      // Another command may have taken the place in storage during the lookup. Only the one still
      // stored may be sent again.
      const isStillStored =
        stored.senderUserId === command.senderUserId &&
        stored.request.idempotencyKey === request.idempotencyKey;
      return isStillStored && isOwn(command) ? post(command, leaveOpen) : leaveOpen(command);
    }
    return succeed(command, response, false);
  }

  // Builds a command from what the panel holds now, or null if key, room or gift is missing.
  function commandOf(senderUserId: string): PendingLiveGiftCommand | null {
    const { activeIdempotencyKey: idempotencyKey, roomId, selectedGiftId: giftId, quantity } = panel();
    if (!idempotencyKey || !roomId || !giftId) return null;
    const createdAt = new Date(service.now()).toISOString();
    return { createdAt, request: { giftId, idempotencyKey, quantity }, roomId, senderUserId };
  }

  /** Another window may have settled what this one still shows as open. */
  const findOpen = (userId: string) =>
    service.readPendingCommand() ?? (panel().sendStatus === 'confirming' ? commandOf(userId) : null);

  async function send(): Promise<LiveGiftSendResult> {
    const userId = service.getCurrentUserId();
    if (!userId) return NOT_READY;
    // A new key here could pay for a second gift, so pressing send while one is open only looks up
    // the old one.
    if (panel().sendStatus === 'confirming') {
      const open = findOpen(userId);
      return open?.senderUserId === userId ? recover(open) : NOT_READY;
    }
    // startSend must come first, because commandOf reads the active key from the panel.
    const command = panel().startSend(service.createIdempotencyKey) ? commandOf(userId) : null;
    if (!command) return NOT_READY;
    try {
      // Stored before the request, so the key survives a restart in mid-flight. If storing fails
      // nothing has been sent, and the gift can be called failed.
      service.writePendingCommand(command);
    } catch {
      return fail(command, 'UNKNOWN');
    }
    return post(command, recover);
  }

  async function recoverStored(roomId: string): Promise<LiveGiftSendResult> {
    const userId = service.getCurrentUserId();
    const command = userId && findOpen(userId);
    if (!command) return NOT_READY;
    if (!isOwn(command)) return discard(command);
    // A command from another room is still settled, but this room's panel doesn't take on its
    // gift.
    if (command.roomId === roomId) panel().restorePendingCommand({ ...command.request, roomId });
    return recover(command);
  }

  // Whoever calls during a run gets its promise, even if one call sends and the other recovers.
  function alone(start: () => Promise<LiveGiftSendResult>): Promise<LiveGiftSendResult> {
    if (running) return running;
    // Frees the slot after a rejection too; otherwise later calls would keep getting the old
    // failure.
    const operation = start().finally(() => {
      running = null;
    });
    // The finally callback runs in a later microtask, so this assignment always comes before the
    // clearing.
    running = operation;
    return operation;
  }

  return {
    sendSelected: () => alone(send),
    /** Learns what has become of a gift whose outcome is open, from before a restart too. */
    recoverPending: (roomId: string) => alone(() => recoverStored(roomId)),
  };
}
