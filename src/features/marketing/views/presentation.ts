/*
 * Chooses an item's icon and texts for the views; without a known scenario the icon is null, which
 * makes MarketingPopup use the plain card.
 */
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { getMarketingScenario } from '@orlavo/shared-types/marketing/scenarios';

export function resolveMarketingPresentation({ scenario, content: { title, body } }: MarketingContentItem) {
  const iconKey = getMarketingScenario(scenario)?.icon ?? null;
  return { template: iconKey ? ('scenario' as const) : ('generic' as const), iconKey, title, body };
}

/** What both popups take. */
export interface PopupProps {
  title: string;
  body: string;
  actionLabel: string;
  dismissLabel: string;
  onOpen: () => void;
  onDismiss: () => void;
  /**
   * Holds back the buttons; a layer's close request still calls onDismiss.
   */
  disabled?: boolean;
}
