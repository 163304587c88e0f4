/*
 * Joins the birth field to the modal with the wheels. A press opens the modal on a draft,
 * confirming the date moves on to the time, and confirming the time closes it. Each confirmation
 * is reported at once, so cancelling at the time step doesn't take back a date already handed
 * over.
 */
import { type ComponentProps, useState } from 'react';
import { useTranslation } from '@/i18n';
import { BirthDateTimePickerModal } from '../birth-picker/BirthDateTimePickerModal';
import { getDateParts } from '../birth-picker/date-time-draft';
import { missingFieldStyle } from '../editor/ProfileEditorFields';
import { BirthDateTimeField } from './BirthDateTimeField';
import { ProfileFormFieldLabel, ProfileFormGlassField } from './ProfileFormField';

/**
 * Taken from the field's own props, so their types can't drift apart.
 */
interface BirthInputProps
  extends Pick<
    ComponentProps<typeof BirthDateTimeField>,
    'label' | 'birthDate' | 'birthTime' | 'birthDatePlaceholder' | 'birthTimePlaceholder'
  > {
  isMissing?: boolean;
  /** The time can be picked without going through the date. */
  hasDate?: boolean;
  /** On what the wheels begin to turn. */
  read: () => Date;
  /**
   * Both callbacks get the whole draft, date and time together. The caller takes the part it
   * needs.
   */
  onPickDate: (birth: Date) => void;
  onPickTime: (birth: Date) => void;
}

const getToday = () => getDateParts(new Date(), false);

// The date and the time of birth, and the wheels that pick the one and then the other.
export function BirthInput(props: BirthInputProps) {
  const { isMissing, hasDate, read, onPickDate, onPickTime, ...field } = props;
  const { t } = useTranslation('profile');
  // Null means closed.
  const [step, setStep] = useState<'date' | 'time' | null>(null);
  // Passed as a function, so it runs for the first render and not for each turn of the wheels.
  const [draft, setDraft] = useState(read);

  // The latest day the wheels allow. It is kept in state so that it stays the same while they
  // turn, and is renewed on opening for a screen left open past midnight.
  const [today, setToday] = useState(getToday);

  // Reads the birth afresh, so a draft left by a cancelled visit is gone and changes made outside
  // are seen.
  const open = (first: 'date' | 'time') => {
    setDraft(read());
    setToday(getToday());
    setStep(first);
  };

  return (
    <>
      <BirthDateTimeField
        {...field}
        renderLabel={(label) => <ProfileFormFieldLabel label={label} />}
        renderContainer={(row) => (
          <ProfileFormGlassField compact style={[{ paddingVertical: 8 }, isMissing && missingFieldStyle]}>
            {row}
          </ProfileFormGlassField>
        )}
        onOpenDatePicker={() => open('date')}
        onOpenTimePicker={() => open(hasDate ? 'time' : 'date')}
      />
      <BirthDateTimePickerModal
        visible={step !== null}
        showBirthDatePicker={step !== 'time'}
        draftBirthDateTime={draft}
        onChange={setDraft}
        onConfirmDate={() => {
          onPickDate(draft);
          // The draft stays as it is, so the time is picked on top of the date just confirmed.
          setStep('time');
        }}
        onConfirmTime={() => {
          onPickTime(draft);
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
        latest={today}
      />
    </>
  );
}
