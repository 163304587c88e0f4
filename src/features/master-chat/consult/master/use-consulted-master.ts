/*
 * Joins the master's record, the route's hints and the billing settings into one object that the
 * page's parts read. The record may be a placeholder; loaded is the same record once it is real,
 * and whether text or calls are taken depends on loaded.
 */
import type { BillingRuleSnapshot, ConsultationScene } from '@orlavo/shared-types/billing';
import { useState } from 'react';
import {
  formatVoiceBillingUnit,
  resolveVoiceBillingUnitLocale,
  type ShownPrice,
} from '@/features/billing/public/hints';
import { describeBlock, formatMasterRating } from '@/features/master/public/formats';
import { useMasterDetail } from '@/features/master/public/queries';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import type { ConsultParams } from '../consult-params';

const SHOWN_SPECIALTIES = 3;
export const UNKNOWN = '–';

export type ConsultedMaster = ReturnType<typeof useConsultedMaster>;

/** What the page says of its master, also while the record is on its way. */
export function useConsultedMaster({ masterId, masterRating, orlavocoinCost }: ConsultParams) {
  const { t, i18n } = useTranslation('party');
  const { master: record, error, isPlaceholder, refetch } = useMasterDetail({ masterId });
  const { catalog } = useMasterSpecialtiesCatalog();
  const usualStepMinutes = useBillingStore((state) => state.bootstrapData?.pricing.voice.stepMinutes);
  // What the server has named right before a consultation counts for more than the record, however new that is.
  const [named, setNamed] = useState<Partial<Record<ConsultationScene, BillingRuleSnapshot>>>({});
  // Nothing is sold before its price is known.
  const loaded = isPlaceholder ? null : record;
  const isOnline = record?.availabilityStatus === 'online';
  const isCallable = Boolean(loaded?.isVoiceCallEnabled && loaded.canStartVoiceCall);
  // A rating of 0 passes ?? and is formatted once the record is loaded; before that it shows the
  // dash.
  const rating = record?.rating ?? masterRating;
  // With a route cost of 20 and no chatPrice yet, text costs 20; a chatPrice of 25 replaces it,
  // and a named rule overrides both. Voice has no hint from the route.
  const price: Record<ConsultationScene, ShownPrice> = {
    TEXT: named.TEXT ?? { unitCoins: record?.chatPrice ?? orlavocoinCost },
    VOICE: named.VOICE ?? { unitCoins: record?.callPrice, stepMinutes: usualStepMinutes },
  };

  // In textPrice and voicePrice a 0 becomes null, the same as a price not known.
  return {
    record,
    loaded,
    error: record ? null : error,
    refetch,
    /** Whose block stands in the way. */
    block: record && describeBlock(record, t),
    name: record?.displayName || t('detail.fallbackTitle'),
    rating: loaded || rating ? formatMasterRating(rating) : UNKNOWN,
    specialties:
      record && catalog
        ? resolveMasterSpecialties(record.specialties, catalog).items.slice(0, SHOWN_SPECIALTIES)
        : [],
    price,
    // Stored by scene, so a named voice rule leaves the text price alone. The refetch isn't
    // awaited, and the named rule still wins after it.
    showNamedPrice(rule: BillingRuleSnapshot) {
      setNamed((before) => ({ ...before, [rule.scene]: rule }));
      void refetch();
    },
    textPrice: price.TEXT.unitCoins || null,
    voicePrice: price.VOICE.unitCoins || null,
    voiceUnit: formatVoiceBillingUnit(price.VOICE.stepMinutes, resolveVoiceBillingUnitLocale(i18n.language)),
    takesText: Boolean(loaded?.isTextChatEnabled && loaded.canStartTextChat),
    takesCalls: isOnline && isCallable,
    /** Busy or offline now. */
    takesCallsLater: !isOnline && isCallable,
  };
}
