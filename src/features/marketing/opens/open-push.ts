import type { MarketingJump } from '@orlavo/shared-types/marketing';
import { getUserId } from '@/store/auth.store';
import { eventOf, loadMarketingPreferences, recordMarketingEvent } from '../content/marketing.service';
import { marketingPreference } from '../content/marketing-rules';
import { currentMarketingOwner } from '../content/owner';
import { navigateMarketingJump } from './marketing-jump';

interface MarketingPushOpen {
  deliveryId: string;
  jump: MarketingJump;
}

/**
 * Rejects when the server doesn't take the click, so a push for an unknown delivery leads nowhere. Neither does one that
 * nobody waits for any more.
 */
export async function executeMarketingPushOpen(
  { deliveryId, jump }: MarketingPushOpen,
  isAwaited = () => true,
): Promise<void> {
  const owner = currentMarketingOwner();
  if (!getUserId()) return;
  const { preferences } = await loadMarketingPreferences();
  if (owner !== currentMarketingOwner() || !marketingPreference(preferences, 'push').enabled) return;
  await recordMarketingEvent(deliveryId, eventOf({ deliveryId }, 'click'));
  if (isAwaited()) await navigateMarketingJump(jump, owner);
}
