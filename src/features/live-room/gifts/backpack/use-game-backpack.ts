/*
 * Gives a screen the backpack's contents along with the state of the one gift being sent from it.
 * Sends, retries, polls and returns to the app all go through `run`, which lets one work at a time
 * and turns its outcome into `busy`, `pending` and `error`. Whether a gift is pending is asked of
 * the coordinator, so one left over from an earlier visit is picked up again.
 */
import type { GameBackpackErrorCode } from '@orlavo/shared-types/game-backpack';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { whileAppActive } from '@/core/foreground';
import { startPolling } from '@/core/time/polling';
import { getApiBaseUrl } from '@/services/api';
import { useUserId } from '@/store/auth.store';
import { backpackErrorCode, getGameBackpack } from './backpack.service';
import {
  type BackpackOutcome,
  hasPendingBackpackSend,
  resumeBackpackSend,
  submitBackpackSend,
} from './backpack-send.coordinator';

const ASK_EVERY_MS = 2000;

interface SendState {
  busy: boolean;
  /** A gift is on its way, and nobody knows yet whether it has arrived. */
  pending: boolean;
  error: GameBackpackErrorCode | 'UNKNOWN' | null;
}

function useBackpackInventory({ enabled = true } = {}) {
  const userId = useUserId();
  return useQuery({
    queryKey: ['game-backpack', getApiBaseUrl(), userId],
    queryFn: getGameBackpack,
    enabled: enabled && userId !== undefined,
    retry: false,
    staleTime: 0,
  });
}

/** The user's backpack, and the gift that is being sent from it to this room's host. */
export function useGameBackpack(roomId: string, sessionId: string) {
  const userId = useUserId();
  const inventory = useBackpackInventory();
  const queryClient = useQueryClient();
  const [state, setState] = useState<SendState>({ busy: false, pending: false, error: null });
  const visit = useRef(new AbortController());
  const isRunning = useRef(false);

  // The first part of the key alone matches the lists of all users and servers in the cache.
  const reload = () => void queryClient.invalidateQueries({ queryKey: ['game-backpack'] });

  async function run(start: () => Promise<BackpackOutcome> | null) {
    // A ref, since `state.busy` changes only with the next render and two quick taps would both
    // get past it.
    if (isRunning.current || !userId) return;
    // Taken before the wait, because `visit.current` may belong to another room after it.
    const { signal } = visit.current;
    const outcome = start();
    if (!outcome) return setState({ busy: false, pending: false, error: null });
    isRunning.current = true;
    setState((before) => ({ ...before, busy: true, error: null }));
    const result = await outcome.catch((error): BackpackOutcome => ({ outcome: 'unknown', error }));
    const code = result.outcome === 'answered' ? null : (backpackErrorCode(result.error) ?? 'UNKNOWN');
    const hasArrived = result.outcome === 'answered' && result.answer.status === 'succeeded';
    // A known refusal reloads too, as the stock on screen may be out of date. An answer of
    // `processing` changes nothing yet. This stands before the abort check, so the cache is
    // refreshed even when the user has left.
    if (hasArrived || (code && code !== 'UNKNOWN')) reload();
    // The next visit has reset `isRunning` and the state, and may have a run of its own under way,
    // so a run from an earlier one must touch neither.
    if (signal.aborted) return;
    isRunning.current = false;
    setState({ busy: false, pending: hasPendingBackpackSend(), error: code });
  }
  const resume = useEffectEvent(() => run(resumeBackpackSend));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each room and each user is a visit of its own
  useEffect(() => {
    const controller = new AbortController();
    visit.current = controller;
    isRunning.current = false;
    setState({ busy: false, pending: hasPendingBackpackSend(), error: null });
    let isReturn = false;
    const leave = whileAppActive(() => {
      // The first call is the arrival itself; only later ones are returns that reload the list.
      if (isReturn) reload();
      isReturn = true;
      void resume();
      return () => {};
    });
    return () => {
      controller.abort();
      leave();
    };
  }, [userId, roomId, sessionId]);

  useEffect(() => {
    if (state.pending) return startPolling({ intervalMs: ASK_EVERY_MS, run: () => resume() });
  }, [state.pending]);

  return {
    ...state,
    inventory,
    send: (giftId: string, quantity: number) =>
      void run(() => submitBackpackSend({ roomId, sessionId, giftId, quantity })),
    retry: () => void run(resumeBackpackSend),
  };
}

/** Whether there is anything to look at in it. */
export function useHasBackpack(options: { enabled: boolean }): boolean {
  const { data } = useBackpackInventory(options);
  // A pending gift counts even with an empty list: it may have been the last item, and its outcome
  // is still to be learned.
  return options.enabled && ((data?.items.length ?? 0) > 0 || hasPendingBackpackSend());
}
