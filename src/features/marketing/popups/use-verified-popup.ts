import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useEffect, useState } from 'react';
import { loadMarketingContentItem } from '../content/marketing.service';
import { isActive } from '../content/marketing-rules';

/** The server is asked again each time a popup is about to show, and whenever its list of popups changes. */
export function useVerifiedPopup(
  item: MarketingContentItem | null,
  listed: MarketingContentItem[],
  onGone: () => void,
): MarketingContentItem | null {
  const signature = listed.map(({ deliveryId, expiresAt }) => `${deliveryId}:${expiresAt}`).join('|');
  const [verified, setVerified] = useState<{ item: MarketingContentItem; signature: string } | null>(null);

  useEffect(() => {
    if (!item) return;
    let isWanted = true;
    loadMarketingContentItem(item.deliveryId).then(
      (found) => {
        if (!isWanted) return;
        if (found && isActive(found)) setVerified({ item, signature });
        else onGone();
      },
      () => {},
    );
    return () => {
      isWanted = false;
      setVerified(null);
    };
  }, [item, signature, onGone]);

  return verified?.item === item && verified.signature === signature ? item : null;
}
