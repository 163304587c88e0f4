/*
 * Shows the stored date and time of birth in one field and opens a picker that runs in two steps.
 * The step decides whether the modal is visible and which wheels it shows, while the draft holds
 * what the wheels stand on until it is confirmed. Confirming the date reports it and moves on to
 * the time; confirming the time reports that and closes.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { BirthDateTimePickerModal } from '../birth-picker/BirthDateTimePickerModal';
import { formatDateValue, formatTimeValue, parseBirthDateTime } from '../utils/birth-date-time';
import { formatStoredDate } from '../utils/date-locale';
import type { UserProfileForm } from '../utils/profile-form';
import { BirthDateTimeField } from './BirthDateTimeField';
import { missingFieldStyle } from './ProfileEditorFields';
import { ProfileFormFieldLabel, ProfileFormGlassField } from './ProfileFormField';

interface BirthFieldsProps {
  birthDate: string;
  birthTime: string;
  isMissing: boolean;
  /**
   * Each call carries one of the two fields, never both.
   */
  onChange: (change: Pick<UserProfileForm, 'birthDate'> | Pick<UserProfileForm, 'birthTime'>) => void;
}

// The date and the time of birth, and the wheels that pick the one and then the other.
export function BirthFields({ birthDate, birthTime, isMissing, onChange }: BirthFieldsProps) {
  const { t } = useTranslation('profile');
  const locale = useLocaleStore((store) => store.locale);
  // Null while the picker is closed.
  const [step, setStep] = useState<'date' | 'time' | null>(null);
  const [draft, setDraft] = useState(() => parseBirthDateTime(birthDate, birthTime));

  // A tap on the time asks for the date first if there is none yet, and then reaches the time by
  // way of onConfirmDate.
  const open = (first: 'date' | 'time') => {
    // Read anew from the props at each opening, so that what a cancelled round left in the draft
    // doesn't come back.
    setDraft(parseBirthDateTime(birthDate, birthTime));
    setStep(first);
  };

  return (
    <>
      <BirthDateTimeField
        label={t('editProfile.labels.birth')}
        birthDate={birthDate && formatStoredDate(birthDate, locale)}
        birthTime={birthTime}
        birthDatePlaceholder={t('editProfile.placeholders.birthDate')}
        birthTimePlaceholder={t('editProfile.placeholders.birthTime')}
        renderLabel={(label) => <ProfileFormFieldLabel label={label} />}
        renderContainer={(row) => (
          <ProfileFormGlassField compact style={[{ paddingVertical: 8 }, isMissing && missingFieldStyle]}>
            {row}
          </ProfileFormGlassField>
        )}
        onOpenDatePicker={() => open('date')}
        onOpenTimePicker={() => open(birthDate ? 'time' : 'date')}
      />
      <BirthDateTimePickerModal
        visible={step !== null}
        showBirthDatePicker={step !== 'time'}
        draftBirthDateTime={draft}
        onChange={setDraft}
        onConfirmDate={() => {
          // The date is reported before the time is picked, so cancelling at the time step keeps
          // the new date and the old time.
          onChange({ birthDate: formatDateValue(draft) });
          setStep('time');
        }}
        onConfirmTime={() => {
          onChange({ birthTime: formatTimeValue(draft) });
          setStep(null);
        }}
        onCancel={() => setStep(null)}
        cancelLabel={t('editProfile.actions.cancel')}
        nextLabel={t('editProfile.actions.next')}
        doneLabel={t('editProfile.actions.done')}
        dateTitle={t('editProfile.pickers.birthDate')}
        timeTitle={t('editProfile.pickers.birthTime')}
        calendarTabsEnabled
        timeZoneName="UTC"
      />
    </>
  );
}
