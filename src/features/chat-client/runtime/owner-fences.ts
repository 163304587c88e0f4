import { MASTER_CHAT_RUNTIME_REVOKED } from '../client/revoked';
import { clearCachedMasterChatInbox } from '../sessions/inbox-cache';

/** For whom some work was begun. A sign-out, another user, a new access token and a clearing all end it. */
export interface OwnerFence {
  appUserId: string;
  appSessionKey: string | null;
  isCurrent(): boolean;
  /** Throws once it has ended. Unless only the token is new, it also removes the user's cached inbox. */
  assert(): void;
}

export const createRuntimeRevokedError = () =>
  Object.assign(new Error('The master chat runtime owner was revoked.'), {
    code: MASTER_CHAT_RUNTIME_REVOKED,
  });

export function createOwnerFences(getSessionKey: (appUserId: string) => string | null) {
  const generations = new Map<string, object>();

  return {
    capture(appUserId: string): OwnerFence {
      const appSessionKey = getSessionKey(appUserId);
      const generation = generations.get(appUserId) ?? {};
      generations.set(appUserId, generation);
      const isCurrent = () =>
        generations.get(appUserId) === generation &&
        (appSessionKey === null || getSessionKey(appUserId) === appSessionKey);
      return {
        appUserId,
        appSessionKey,
        isCurrent,
        assert() {
          if (isCurrent()) return;
          const hasLeft = generations.get(appUserId) !== generation || getSessionKey(appUserId) === null;
          if (hasLeft) clearCachedMasterChatInbox(appUserId).catch(() => {});
          throw createRuntimeRevokedError();
        },
      };
    },

    /** Without a user, everybody's. */
    end(appUserId?: string) {
      if (appUserId) generations.delete(appUserId);
      else generations.clear();
    },
  };
}
