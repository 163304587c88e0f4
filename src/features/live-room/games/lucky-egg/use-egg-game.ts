/*
 * Ties an egg game to React: it is created once per mount, follows the room while in view and
 * stops on unmount. The game reports through callbacks, which make the affected queries stale,
 * while its store feeds the component.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { useUserId } from '@/store/auth.store';
import { createEggGame } from './create-egg-game';
import type { RoomSession } from './pending-egg';
import { eggPanelKey, eggRecordsKey } from './use-egg-panel';

interface EggGameOptions {
  isInView: boolean;
  isOpen: boolean;
  onInsufficientBalance: () => void;
}

/** The game of one user in one session of a room: for others, it is mounted anew. */
export function useEggGame({ roomId, sessionId }: RoomSession, options: EggGameOptions) {
  const { isInView, isOpen } = options;
  const userId = useUserId();
  const queryClient = useQueryClient();
  const reload = (queryKey: readonly unknown[]) => queryClient.invalidateQueries({ queryKey });
  // The game keeps the callbacks of the first render. Through this event it still reaches the
  // latest handler.
  const onInsufficientBalance = useEffectEvent(options.onInsufficientBalance);
  // The initializer runs on mount only, so the user, room and session are fixed from then on.
  const [game] = useState(() =>
    createEggGame({
      roomId,
      sessionId,
      onResult() {
        void reload(eggPanelKey(userId, roomId));
        void reload(eggRecordsKey(userId, roomId));
      },
      // Matches by prefix: every query whose key begins with this is reloaded.
      onGiven: () => void reload(['game-backpack']),
      // Returns the promise, unlike its neighbours, so the game can wait for the new
      // configuration.
      onConfigChanged: () => reload(eggPanelKey(userId, roomId)),
      onInsufficientBalance: () => onInsufficientBalance(),
    }),
  );
  useEffect(() => game.stop, [game]);
  // A change of `isOpen` ends the running follow before the next begins.
  useEffect(() => (isInView ? game.follow(isOpen) : undefined), [game, isInView, isOpen]);
  return { ...useStore(game.store), smash: game.smash, endReveal: game.endReveal };
}
