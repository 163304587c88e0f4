import type { MasterDetail } from '@orlavo/shared-types/master';
import { formatBoundedRating } from '@/core/text/bounded-rating';
import type { Translate } from '@/i18n';

export const formatMasterRating = (value: number | null | undefined): string => formatBoundedRating(value);

// `band` is one of those that the application offers: "0-1", "1" to "9", or "10+".
export function formatProfessionalExperience(band: string | null | undefined, t: Translate<'party'>): string {
  if (!band) return '0';
  const unit = t('detail.stats.professionalExperienceYearUnit');
  if (band === '0-1') return `<1${unit}`;
  if (band === '10+') return `10${unit}+`;
  return /^\d$/.test(band) ? band + unit : band;
}

export const isBlockedByMe = ({ interactionState }: MasterDetail) =>
  interactionState === 'blocked_by_me' || interactionState === 'mutual_block';

/** Why nothing can be asked of a master, whatever their status. Null where nobody has blocked anybody. */
export function describeBlock(master: MasterDetail, t: Translate<'party'>): string | null {
  if (master.interactionState === 'none') return null;
  return t(isBlockedByMe(master) ? 'detail.safety.blockedByMe' : 'detail.safety.blockedByMaster');
}

export const getAvailabilityStatusLabel = (t: Translate<'party'>, status?: string | null): string =>
  t(`detail.badges.${status === 'busy' || status === 'offline' ? status : 'online'}`);
