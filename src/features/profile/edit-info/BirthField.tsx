import { useState } from 'react';
import { BirthDateTimeField, BirthDateTimePickerModal } from '@/features/user-profile/public/birth-picker';
import { ProfileFormFieldLabel, ProfileFormGlassField } from '@/features/user-profile/public/form-fields';
import { useTranslation } from '@/i18n';
import { dateOfBirth, formatBirthDateTime, parseBirthDateTime, timeOfBirth } from './birth-text';

interface BirthFieldProps {
  birth: string;
  onChangeDate: (birth: string) => void;
  onChangeTime: (birth: string) => void;
}

// First the date is picked, then the time.
export function BirthField({ birth, onChangeDate, onChangeTime }: BirthFieldProps) {
  const { t } = useTranslation('profile');
  const [step, setStep] = useState<'date' | 'time' | null>(null);
  const [draft, setDraft] = useState(() => parseBirthDateTime(birth));

  const open = () => {
    setDraft(parseBirthDateTime(birth));
    setStep('date');
  };

  return (
    <>
      <BirthDateTimeField
        label={t('editMyInfo.fields.birth')}
        birthDate={dateOfBirth(birth)}
        birthTime={timeOfBirth(birth)}
        birthDatePlaceholder={t('editMyInfo.placeholders.birthDate')}
        birthTimePlaceholder={t('editMyInfo.placeholders.birthTime')}
        renderLabel={(label) => <ProfileFormFieldLabel label={label} />}
        renderContainer={(row) => (
          <ProfileFormGlassField compact style={{ paddingVertical: 8 }}>
            {row}
          </ProfileFormGlassField>
        )}
        onOpenDatePicker={open}
        onOpenTimePicker={open}
      />
      <BirthDateTimePickerModal
        visible={step !== null}
        showBirthDatePicker={step !== 'time'}
        draftBirthDateTime={draft}
        onChange={setDraft}
        onConfirmDate={() => {
          onChangeDate(formatBirthDateTime(draft, birth));
          setStep('time');
        }}
        onConfirmTime={() => {
          onChangeTime(formatBirthDateTime(draft, birth));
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
