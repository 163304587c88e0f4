/*
 * Joins the two birth texts of the profile form to BirthInput. They are formatted for display on
 * the way in, parsed when BirthInput calls read, and written back one field at a time after a
 * pick.
 */
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { BirthInput } from '../form-fields/BirthInput';
import { formatDateValue, formatTimeValue, parseBirthDateTime } from '../labels/birth-date-time';
import { formatStoredDate } from '../labels/date-locale';
import type { UserProfileForm } from './profile-form';

interface BirthFieldsProps {
  birthDate: string;
  birthTime: string;
  isMissing: boolean;
  onChange: (change: Pick<UserProfileForm, 'birthDate'> | Pick<UserProfileForm, 'birthTime'>) => void;
}

/**
 * An empty birthDate is passed on as it is instead of being formatted, and hasDate tells
 * BirthInput that there is none. Since read closes over the props, it parses the values of the
 * latest render.
 */
export function BirthFields({ birthDate, birthTime, isMissing, onChange }: BirthFieldsProps) {
  const { t } = useTranslation('profile');
  const locale = useLocaleStore((store) => store.locale);
  return (
    <BirthInput
      label={t('editProfile.labels.birth')}
      birthDate={birthDate && formatStoredDate(birthDate, locale)}
      birthTime={birthTime}
      birthDatePlaceholder={t('editProfile.placeholders.birthDate')}
      birthTimePlaceholder={t('editProfile.placeholders.birthTime')}
      isMissing={isMissing}
      hasDate={birthDate !== ''}
      read={() => parseBirthDateTime(birthDate, birthTime)}
      onPickDate={(birth) => onChange({ birthDate: formatDateValue(birth) })}
      onPickTime={(birth) => onChange({ birthTime: formatTimeValue(birth) })}
    />
  );
}
