import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { claimMarketingPopup, loadMarketingPreferences } from '../content/marketing.service';
import { isActive, marketingPreference } from '../content/marketing-rules';
import { type AppOpen, claimsOf } from './app-open';

interface PopupClaim {
  open: AppOpen;
  owner: string;
  /** The task of the first popup listed; empty without one. */
  candidate: string;
  /** When that list was fetched. */
  contentTime: number;
}

export function isWorthClaiming({ open, owner, candidate, contentTime }: PopupClaim): boolean {
  const { exhaustedCandidates, lastFailure } = claimsOf(open, owner);
  const hasFailed = lastFailure?.candidate === candidate && lastFailure.contentTime === contentTime;
  return !exhaustedCandidates.has(candidate) && !hasFailed;
}

/** The popup to hold, if there is one. A task comes once in an open. Never rejects. */
export async function claimPopup(
  { open, owner, candidate, contentTime }: PopupClaim,
  isCurrent: () => boolean,
): Promise<MarketingContentItem | null> {
  const claims = claimsOf(open, owner);
  try {
    const item = await claimMarketingPopup({ openId: open.id });
    if (!item || claims.claimedTasks.has(item.taskId)) {
      claims.exhaustedCandidates.add(candidate);
      return null;
    }
    claims.claimedTasks.add(item.taskId);
    if (!isCurrent()) return null;
    const { preferences } = await loadMarketingPreferences();
    return isCurrent() && marketingPreference(preferences, 'popup').enabled && isActive(item) ? item : null;
  } catch {
    claims.lastFailure = { candidate, contentTime };
    return null;
  }
}
