import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useCallback, useEffect, useRef, useState } from 'react';
import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { getUserId } from '@/store/auth.store';
import { marketingKeys } from '../content/marketing-keys';
import { useMarketingContent, useMarketingPreferences } from '../content/marketing-queries';
import { expiryOf, marketingPreference } from '../content/marketing-rules';
import { currentMarketingOwner } from '../content/owner';
import { getAppOpen, watchAppOpens } from './app-open';
import { claimPopup, isWorthClaiming } from './claim-popup';
import { useMarketingInAppNotice } from './use-in-app-notice';
import { useVerifiedPopup } from './use-verified-popup';

interface SurfaceInputs {
  /** Nothing is going on that an offer would disturb. */
  safe: boolean;
  active: boolean;
  /** Must not change: the caller is mounted anew for another one. */
  owner: string;
}

/** What stands over the pages: one popup or one notice at a time, and notices go first. */
export function useMarketingSurface({ safe, active, owner }: SurfaceInputs) {
  const [open, setOpen] = useState(getAppOpen);
  const [held, setHeld] = useState<MarketingContentItem | null>(null);
  const [running, setRunning] = useState<{ openId: string } | null>(null);
  const dropPopup = useCallback(() => setHeld(null), []);

  const choices = useMarketingPreferences();
  const allowed = choices.isSuccess && marketingPreference(choices.data.preferences, 'popup').enabled;
  const { data: listed, fresh, dataUpdatedAt: contentTime } = useMarketingContent('popup', safe);
  const isGateOpen = safe && fresh && allowed;
  const blocked = held !== null || running?.openId === open.id;
  const notice = useMarketingInAppNotice({ safe, active, blocked, owner });

  const isAllowedNow = useRef(false);
  useEffect(() => {
    isAllowedNow.current = allowed;
    return () => {
      isAllowedNow.current = false;
    };
  }, [allowed]);

  useEffect(
    () =>
      watchAppOpens((next) => {
        setOpen(next);
        setHeld(null);
        void queryClient.invalidateQueries({ queryKey: marketingKeys.preferences(getUserId()) });
      }),
    [],
  );

  const candidate = listed[0]?.taskId ?? '';
  useEffect(() => {
    const claim = { open, owner, candidate, contentTime };
    if (!isGateOpen || blocked || notice.pending || !isWorthClaiming(claim)) return;
    const mark = { openId: open.id };
    setRunning(mark);
    const isCurrent = () =>
      isAllowedNow.current && open === getAppOpen() && owner === currentMarketingOwner();
    void claimPopup(claim, isCurrent).then((item) => {
      if (item) setHeld(item);
      setRunning((other) => (other === mark ? null : other));
    });
  }, [isGateOpen, blocked, notice.pending, open, owner, candidate, contentTime]);

  useEffect(
    () => (held?.expiresAt ? systemClock.at(expiryOf(held), dropPopup) : undefined),
    [held, dropPopup],
  );

  return { popup: useVerifiedPopup(isGateOpen ? held : null, listed, dropPopup), dropPopup, notice };
}
