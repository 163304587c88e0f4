/*
 * Connects the birth picker to a form that keeps date and time in one string. The string is split
 * for display and parsed when the picker calls `read`.
 */
import { BirthInput } from '@/features/user-profile/public/birth-picker';
import { useTranslation } from '@/i18n';
import { dateOfBirth, formatBirthDateTime, parseBirthDateTime, timeOfBirth } from './birth-text';

interface BirthFieldProps {
  birth: string;
  /**
   * Each pick is formatted together with the current `birth`, so both callbacks receive the
   * combined text, not just the picked part.
   */
  onChangeDate: (birth: string) => void;
  onChangeTime: (birth: string) => void;
}

export function BirthField({ birth, onChangeDate, onChangeTime }: BirthFieldProps) {
  const { t } = useTranslation('profile');
  return (
    <BirthInput
      label={t('editMyInfo.fields.birth')}
      birthDate={dateOfBirth(birth)}
      birthTime={timeOfBirth(birth)}
      birthDatePlaceholder={t('editMyInfo.placeholders.birthDate')}
      birthTimePlaceholder={t('editMyInfo.placeholders.birthTime')}
      read={() => parseBirthDateTime(birth)}
      onPickDate={(picked) => onChangeDate(formatBirthDateTime(picked, birth))}
      onPickTime={(picked) => onChangeTime(formatBirthDateTime(picked, birth))}
    />
  );
}
