/*
 * Picks the scenario popup or the plain card for an item and gives both the same texts and
 * handlers. It reports the impression and the dismissal, and calls onDone when the item has been
 * opened or dismissed.
 */
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/i18n';
import { reportMarketingEvent } from '../content/marketing.service';
import { openPressedItem } from '../opens/open-item';
import { MarketingCardPopup } from './MarketingCardPopup';
import { MarketingScenarioPopup } from './MarketingScenarioPopup';
import { resolveMarketingPresentation } from './presentation';

/** Mounted only while it shows. */
export function MarketingPopup({ item, onDone }: { item: MarketingContentItem; onDone: () => void }) {
  const { t } = useTranslation('profile');
  const [isOpening, setOpening] = useState(false);
  const { iconKey, title, body } = resolveMarketingPresentation(item);

  // Runs again for a new item object, so a parent has to pass the same object across renders to
  // count one impression.
  useEffect(() => reportMarketingEvent(item, 'impression'), [item]);

  const common = {
    title,
    body,
    actionLabel: item.content.buttonText ?? t('marketing.open'),
    dismissLabel: t('marketing.dismiss'),
    disabled: isOpening,
    onOpen() {
      setOpening(true);
      void openPressedItem(item).then(onDone);
    },
    onDismiss() {
      // The buttons are disabled by now, but the layer's close request still gets here, and an
      // item being opened must not be reported as dismissed.
      if (isOpening) return;
      reportMarketingEvent(item, 'dismiss');
      onDone();
    },
  };
  return iconKey ? (
    <MarketingScenarioPopup {...common} visible iconKey={iconKey} />
  ) : (
    <MarketingCardPopup {...common} imageUrl={item.content.imageUrl} />
  );
}
