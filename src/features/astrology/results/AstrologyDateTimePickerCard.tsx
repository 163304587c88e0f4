/*
 * Shows a target date and time as two buttons, which open one picker at the step for each. The
 * parent owns the date, and the card keeps only a draft for the picker to change. Confirming hands
 * the draft to the parent, while cancelling just hides the picker, so the parent never hears of a
 * draft that was given up.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '@/core/time/duration';
import { surfaces } from '@/features/charts/public/surfaces';
import { BirthDateTimePickerModal } from '@/features/user-profile/public/birth-picker';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface AstrologyDateTimePickerCardProps {
  label: string;
  targetDate: Date;
  onTargetDateChange: (date: Date) => void;
  dateAccessibilityLabel: string;
  timeAccessibilityLabel: string;
}

type Step = 'date' | 'time';

/**
 * Takes the day in local time, as toISOString would give the one in UTC. getMonth counts from 0,
 * so January needs the + 1.
 */
const formatDateValue = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
const formatTimeValue = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

export function AstrologyDateTimePickerCard({
  label,
  targetDate,
  onTargetDateChange,
  dateAccessibilityLabel,
  timeAccessibilityLabel,
}: AstrologyDateTimePickerCardProps) {
  const { t } = useTranslation('home');
  // The step outlasts the picker, which keeps its wheels while it fades.
  const [picker, setPicker] = useState({ isOpen: false, step: 'date' as Step });
  const [draft, setDraft] = useState(targetDate);

  const close = () => setPicker({ ...picker, isOpen: false });

  // useState reads targetDate on the first render only, and a cancelled round leaves its draft
  // behind. Copying the date at each opening makes the picker start from what the buttons show.
  function open(step: Step) {
    setDraft(targetDate);
    setPicker({ isOpen: true, step });
  }

  // Either step hands on the whole draft, so a confirmed date brings along the time that the draft
  // holds. The buttons change only once the parent passes the new targetDate back.
  function confirm() {
    onTargetDateChange(draft);
    close();
  }

  // A plain function and not a component, since a component defined in here would be a new type on
  // each render and would be mounted anew.
  const renderButton = (step: Step, value: string, accessibilityLabel: string) => (
    <Pressable
      accessibilityLabel={`${accessibilityLabel} ${value}`}
      accessibilityRole="button"
      analytics={`astrology.astrology_date_time_picker_card.open_${step}_picker`}
      hitSlop={4}
      onPress={() => open(step)}
      style={[styles.button, step === 'date' && styles.dateButton]}
    >
      <Text variant="subhead" weight="medium" style={styles.value}>
        {value}
      </Text>
      <Glyph of={chevronDown} size={14} color={PALETTE.brand} />
    </Pressable>
  );

  // Both steps end with the same confirm and the same label, so confirming a date closes the
  // picker and doesn't lead on to the time.
  return (
    <View style={styles.card}>
      <Text variant="caption1" weight="medium" style={styles.label}>
        {label}
      </Text>
      <View style={styles.row}>
        {renderButton('date', formatDateValue(targetDate), dateAccessibilityLabel)}
        {renderButton('time', formatTimeValue(targetDate), timeAccessibilityLabel)}
      </View>
      <BirthDateTimePickerModal
        visible={picker.isOpen}
        showBirthDatePicker={picker.step === 'date'}
        draftBirthDateTime={draft}
        calendarTabsEnabled
        cancelLabel={t('datePicker.cancel')}
        dateTitle={t('datePicker.selectDate')}
        timeTitle={t('datePicker.selectTime')}
        nextLabel={t('datePicker.done')}
        doneLabel={t('datePicker.done')}
        onChange={setDraft}
        onCancel={close}
        onConfirmDate={confirm}
        onConfirmTime={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 20 },
  label: { marginBottom: 8, color: PALETTE.inkMuted },
  row: { flexDirection: 'row', gap: 12 },
  button: {
    ...surfaces.pill,
    minWidth: 112,
    height: 40,
    gap: 8,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  dateButton: { flex: 1 },
  value: { color: PALETTE.ink },
});
