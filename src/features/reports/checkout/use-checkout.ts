import type { ReportPurchaseMethod } from '@orlavo/shared-types/report-catalog';
import { useMemo, useState } from 'react';
import { useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { commandsInWriting, findOpenOrder } from '../purchase/pending-command';
import { normalizeReportProfileCount, reconcileReportProfileSelection } from './profile-selection';
import { findOption, quoteReport, type Terms } from './quote';
import { useOfferedMethods } from './use-offered-methods';
import { useReportNativePrice } from './use-report-native-price';

interface Choices {
  method?: ReportPurchaseMethod;
  profileIds?: string[];
  isSelectorOpen?: boolean;
}

interface Checkout extends Pick<Terms, 'item' | 'benefit' | 'availableCoins'> {
  visible: boolean;
  requiredProfileCount?: number;
}

/** What the user has chosen since the sheet opened, and the order that follows from it. */
export function useCheckout({ visible, requiredProfileCount, ...terms }: Checkout) {
  const { item } = terms;
  const { t } = useTranslation('reports');
  const profiles = useUserProfileStore((state) => state.profiles);
  const usualProfileId = useUserProfileStore((state) => state.selectedProfileId);

  const [choices, setChoices] = useState<Choices>({});
  const shownReportId = visible ? item.reportId : null;
  const [lastReportId, setLastReportId] = useState(shownReportId);
  if (shownReportId !== lastReportId) {
    setLastReportId(shownReportId);
    if (visible) setChoices({});
  }

  const methods = useOfferedMethods(item, visible);
  const preferred = [choices.method, 'orlavo-coins' as const, methods[0]];
  const method = preferred.find((one) => one && methods.includes(one)) ?? null;
  const option = findOption(item, method);
  const storeProductId = option && 'storeProductId' in option ? option.storeProductId : null;
  const storePrice = useReportNativePrice({ method, storeProductId });
  const required = normalizeReportProfileCount(requiredProfileCount ?? item.requiredProfileCount);
  const profileIds = reconcileReportProfileSelection(
    choices.profileIds ?? (usualProfileId ? [usualProfileId] : []),
    profiles.map(({ id }) => id),
    required,
  );
  const chosen = JSON.stringify(profileIds);
  const mayBePaid = useMemo(
    () =>
      shownReportId !== null &&
      (findOpenOrder(shownReportId, 'orlavo-coins') !== null ||
        commandsInWriting
          .list()
          .some(
            ({ request }) =>
              request.reportId === shownReportId && JSON.stringify(request.profileIds) === chosen,
          )),
    [shownReportId, chosen],
  );
  const quote = quoteReport({ ...terms, method, mayBePaid, storePrice }, t);
  const { paymentMethod, priceCoins, isPayable } = quote;
  const { purchaseClientContext: clientContext, reportId } = item;
  const isComplete = isPayable && paymentMethod !== null && profileIds.length === required;

  return {
    methods,
    method,
    quote,
    required,
    profileIds,
    profile: profiles.find(({ id }) => id === profileIds[0]),
    isSelectorOpen: visible && choices.isSelectorOpen === true,
    choose: (change: Choices) => setChoices((before) => ({ ...before, ...change })),
    order: isComplete
      ? { ...(clientContext && { clientContext }), paymentMethod, priceCoins, profileIds, reportId }
      : null,
  };
}

export type ReportOrder = NonNullable<ReturnType<typeof useCheckout>['order']>;
