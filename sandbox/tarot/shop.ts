import {
  TAROT_BILLING_ERROR_BUSINESS_STATUS,
  type TarotBillingErrorCode,
  type TarotCreditPack,
  type TarotPackOrderStatus,
  type TarotQuotaEnforcementMode,
} from '@orlavo/shared-types/tarot';
import { Refusal } from '../refusal';
import { shelf } from '../store';

const pack = (displayOrder: number, creditQuantity: number, coinAmount: number): TarotCreditPack => ({
  packCode: `tarot-${creditQuantity}`,
  name: `${creditQuantity} tarot readings`,
  creditQuantity,
  validityType: 'permanent',
  expiresInDays: null,
  displayOrder,
  // Goes up with every change of a pack: who still sees the old price is then refused, not charged the new one.
  packVersion: 1,
  paymentMethod: 'orlavo_coin',
  coinAmount,
});

export const SMALL_PACK = pack(1, 3, 90);
export const MIDDLE_PACK = pack(2, 10, 260);

interface Shop {
  packs: TarotCreditPack[];
  enforcementMode: TarotQuotaEnforcementMode;
  /** The people whose quota counts under "allowlist". */
  enforcedIds: string[];
  nextStatus?: TarotPackOrderStatus;
}

export const shop = shelf(
  (): Shop => ({
    packs: [SMALL_PACK, MIDDLE_PACK, pack(3, 30, 690)],
    enforcementMode: 'on',
    enforcedIds: [],
  }),
);

export function refuseBilling(code: TarotBillingErrorCode, details: object = {}) {
  const businessStatus = TAROT_BILLING_ERROR_BUSINESS_STATUS[code];
  const status = businessStatus === 'service_unavailable' ? 503 : businessStatus === 'not_found' ? 404 : 409;
  return new Refusal(status, code, code, { businessStatus, ...details });
}
