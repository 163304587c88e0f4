/*
 * Lets a component follow one user's cached inbox, with a snapshot that changes identity only when
 * its content does, as useSyncExternalStore needs.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { useMemo, useSyncExternalStore } from 'react';
import { readCachedMasterChatInbox, subscribeToMasterChatInboxCache } from './inbox-cache';

function followInbox(appUserId: string | undefined) {
  let inbox = readCachedMasterChatInbox(appUserId);
  const readAgain = () => {
    inbox = replaceEqualDeep(inbox, readCachedMasterChatInbox(appUserId));
  };
  return {
    get: () => inbox,
    subscribe(onChange: () => void) {
      // Catches a write made between the render and the subscription, which no listener would have
      // reported.
      readAgain();
      return subscribeToMasterChatInboxCache(() => {
        readAgain();
        onChange();
      });
    },
  };
}

/** What a write leaves unchanged keeps its identity. */
export function useCachedMasterChatInbox(appUserId: string | undefined) {
  const { get, subscribe } = useMemo(() => followInbox(appUserId), [appUserId]);
  return useSyncExternalStore(subscribe, get);
}
