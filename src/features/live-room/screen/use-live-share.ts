/*
 * Gives a live room's page a function that copies its invite link and then tells in a toast
 * whether that worked. The room is read from a ref at the moment of the press, and looked at again
 * after the copying, so that no toast appears for a room that the user has left meanwhile.
 */
import { useCallback, useRef } from 'react';
import { getReportWebBaseUrl } from '@/core/addresses/report-web-address';
import { appI18n } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { showErrorToast, showInviteCopiedToast } from '@/store/toast.store';
import { createBusinessLiveInviteLink } from './invite-link';

interface ShareIdentity {
  roomId: string;
  sessionId: string;
}

/**
 * Never rejects: a link that can't be built counts as a failed copy. `share` relies on this to
 * clear `isCopying`.
 */
async function copyInvitation({ roomId, sessionId }: ShareIdentity): Promise<boolean> {
  try {
    return await copyText(createBusinessLiveInviteLink(getReportWebBaseUrl(), roomId, sessionId));
  } catch {
    return false;
  }
}

/** Copies an invitation into the live room. Undefined while there is none to share. */
export function useBusinessLiveShare(
  identity: ShareIdentity | null | undefined,
  isCurrent: () => boolean,
): (() => Promise<void>) | undefined {
  // Lets `share` see the newest room without becoming a new function whenever the identity object
  // changes.
  const latest = useRef(identity);
  latest.current = identity;
  const isCopying = useRef(false);
  const share = useCallback(async () => {
    const shared = latest.current;
    if (!shared || isCopying.current || !isCurrent()) return;
    isCopying.current = true;
    const isCopied = await copyInvitation(shared);
    isCopying.current = false;
    if (!isCurrent() || latest.current?.sessionId !== shared.sessionId) return;
    if (isCopied) showInviteCopiedToast();
    else showErrorToast(appI18n.t('tencentLive:info.copyFailed'));
  }, [isCurrent]);
  return identity ? share : undefined;
}
