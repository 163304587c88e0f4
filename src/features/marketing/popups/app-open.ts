import { isPaymentPresentationBusy } from '@/features/billing/public/presentation';
import { getAppActivity, subscribeAppActivity } from '@/platform/app-state';
import { randomDigits } from '../content/marketing.service';

/** What one owner has asked for during one open. */
interface Claims {
  claimedTasks: Set<string>;
  exhaustedCandidates: Set<string>;
  lastFailure?: { candidate: string; contentTime: number };
}

/** One start of the app, or one return to it from the background. */
export interface AppOpen {
  id: string;
  claims: Map<string, Claims>;
}

const newOpen = (): AppOpen => ({ id: `marketing-open-${Date.now()}-${randomDigits()}`, claims: new Map() });

let current = newOpen();
let hasBeenInBackground = getAppActivity() === 'background';

export const getAppOpen = (): AppOpen => current;

/**
 * A system dialog over the app only makes it inactive. Google's payment sheet sends it to the background: neither
 * starts a new open. Gives back its own end.
 */
export const watchAppOpens = (onOpen: (open: AppOpen) => void): (() => void) =>
  subscribeAppActivity((activity) => {
    if (activity === 'background' && !isPaymentPresentationBusy()) hasBeenInBackground = true;
    if (activity !== 'active' || !hasBeenInBackground) return;
    hasBeenInBackground = false;
    current = newOpen();
    onOpen(current);
  });

export function claimsOf({ claims }: AppOpen, owner: string): Claims {
  const own = claims.get(owner) ?? { claimedTasks: new Set(), exhaustedCandidates: new Set() };
  claims.set(owner, own);
  return own;
}
