import {
  formatMasterRating,
  formatOrlavocoinAmount,
  useVoiceBillingUnit,
} from '@/features/master/public/formats';
import { useMasterDetail } from '@/features/master/public/queries';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { useTranslation } from '@/i18n';
import type { ConsultParams } from '../consult-params';

const SHOWN_SPECIALTIES = 3;
export const UNKNOWN = '–';

export type ConsultedMaster = ReturnType<typeof useConsultedMaster>;

/** What the page says of its master, also while the record is on its way. */
export function useConsultedMaster({ masterId, masterRating, orlavocoinCost }: ConsultParams) {
  const { t } = useTranslation('party');
  const { master: record, error, isPlaceholder, refetch } = useMasterDetail({ masterId });
  const { catalog } = useMasterSpecialtiesCatalog();
  const voiceUnit = useVoiceBillingUnit();
  // Nothing is sold before its price is known.
  const loaded = isPlaceholder ? null : record;
  const isOnline = record?.availabilityStatus === 'online';
  const isCallable = Boolean(loaded?.isVoiceCallEnabled && loaded.canStartVoiceCall);
  const rating = record?.rating ?? masterRating;

  return {
    record,
    loaded,
    error: record ? null : error,
    refetch,
    name: record?.displayName || t('detail.fallbackTitle'),
    rating: loaded || rating ? formatMasterRating(rating) : UNKNOWN,
    specialties:
      record && catalog
        ? resolveMasterSpecialties(record.specialties, catalog).items.slice(0, SHOWN_SPECIALTIES)
        : [],
    textPrice: formatOrlavocoinAmount(record?.chatPrice ?? orlavocoinCost) ?? UNKNOWN,
    voicePrice: formatOrlavocoinAmount(record?.callPrice) ?? UNKNOWN,
    voiceUnit,
    takesText: Boolean(loaded?.isTextChatEnabled && loaded.canStartTextChat),
    takesCalls: isOnline && isCallable,
    /** Busy or offline now. */
    takesCallsLater: !isOnline && isCallable,
  };
}
