/*
 * Builds the specialties setting out of the app's own label files. The keys of the English labels
 * decide which specialties there are and in what order, and the other languages are looked up by
 * those keys.
 */
import type { AppLocale } from '@orlavo/shared-types/locales';
import type { MasterSpecialtiesConfig } from '@orlavo/shared-types/master';
import { enMasterLabels } from '../../src/i18n/labels/en';
import { idMasterLabels } from '../../src/i18n/labels/id';
import { kmMasterLabels } from '../../src/i18n/labels/km';
import type { MasterSpecialtyKey } from '../../src/i18n/labels/master-specialties';
import { msMasterLabels } from '../../src/i18n/labels/ms';
import { thMasterLabels } from '../../src/i18n/labels/th';
import { viMasterLabels } from '../../src/i18n/labels/vi';
import { zhCNMasterLabels } from '../../src/i18n/labels/zh-CN';

/**
 * These leave out the "china" scope: "numerology" gets "overseas" and "global", while a key not
 * listed here gets all three.
 */
const ABROAD_ONLY: MasterSpecialtyKey[] = ['cleansing', 'numerology'];

/**
 * `sortOrder` is the position among the English keys, from 0, so reordering them reorders the
 * setting. `legacyValue` is the English label itself and changes with its wording. The `satisfies`
 * makes a missing locale a type error.
 */
export const SPECIALTIES: MasterSpecialtiesConfig = {
  items: (Object.keys(enMasterLabels.specialties) as MasterSpecialtyKey[]).map((id, sortOrder) => ({
    id,
    legacyValue: enMasterLabels.specialties[id],
    enabled: true,
    sortOrder,
    serviceScope: ABROAD_ONLY.includes(id) ? ['overseas', 'global'] : ['china', 'overseas', 'global'],
    labels: {
      en: enMasterLabels.specialties[id],
      'zh-CN': zhCNMasterLabels.specialties[id],
      ms: msMasterLabels.specialties[id],
      id: idMasterLabels.specialties[id],
      th: thMasterLabels.specialties[id],
      vi: viMasterLabels.specialties[id],
      km: kmMasterLabels.specialties[id],
    } satisfies Record<AppLocale, string>,
  })),
};
