/*
 * Shows a date field, a time field or both, each opening the platform's dialog, or opens that
 * dialog by itself without any field. The value belongs to the caller: nothing is stored here, and
 * `onChange` is handed to the dialog along with the limits.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/time/format-date';
import { type DateTimeDialogRequest, openDateTimeDialog } from '@/platform/date-time-dialog';
import { tw } from '../look/tw';
import { Text } from '../text/Text';
import { Button } from './Button';

interface DatePickerProps extends Omit<DateTimeDialogRequest, 'mode'> {
  // "date", "time", or a word that holds both.
  mode: string;
  // Opens the dialog by itself and shows no field.
  autoOpen?: boolean;
  materialDateLabel?: string;
  materialDateClassName?: string;
  materialDateLabelClassName?: string;
  materialTimeLabel?: string;
  materialTimeClassName?: string;
  materialTimeLabelClassName?: string;
}

const DATE = { dateStyle: 'medium' } as const;
const TIME = { timeStyle: 'short' } as const;

export function DatePicker({
  mode,
  value,
  onChange,
  minimumDate,
  maximumDate,
  autoOpen = false,
  materialDateLabel = 'Date',
  materialTimeLabel = 'Time',
  ...classNames
}: DatePickerProps) {
  // The dialog asks for one thing at a time, so a mode such as "datetime" gives null here. The
  // picker then shows its fields even with `autoOpen`.
  const dialog = mode === 'date' || mode === 'time' ? mode : null;
  const opensItself = autoOpen && dialog !== null;

  // Asks for the dialog again whenever one of these changes. Dates and functions are compared by
  // identity, so a caller that uses `autoOpen` should keep them the same between renders.
  useEffect(() => {
    if (opensItself) void openDateTimeDialog({ mode: dialog, value, onChange, minimumDate, maximumDate });
  }, [opensItself, dialog, value, onChange, minimumDate, maximumDate]);

  if (opensItself) return null;
  // Makes the press handler for one field, which opens the dialog with its own mode rather than
  // the picker's.
  const open = (field: 'date' | 'time') => () =>
    void openDateTimeDialog({ mode: field, value, onChange, minimumDate, maximumDate });
  // "datetime" contains both words and gives two fields, "date" gives one, and a mode with neither
  // leaves the row empty.
  return (
    <View style={tw`flex-row gap-2.5`}>
      {mode.includes('date') && (
        <Field
          analytics="common.date_picker_android.open_date_picker"
          caption={materialDateLabel}
          text={formatDate(value, 'en', DATE)}
          onPress={open('date')}
          className={classNames.materialDateClassName}
          captionClassName={classNames.materialDateLabelClassName}
        />
      )}
      {mode.includes('time') && (
        <Field
          analytics="common.date_picker_android.open_time_picker"
          caption={materialTimeLabel}
          text={formatDate(value, 'en', TIME)}
          onPress={open('time')}
          className={classNames.materialTimeClassName}
          captionClassName={classNames.materialTimeLabelClassName}
        />
      )}
    </View>
  );
}

interface FieldProps {
  analytics: string;
  caption: string;
  text: string;
  onPress: () => void;
  className?: string;
  captionClassName?: string;
}

/**
 * The caption lies across the button's upper border. The padding moves the button down by 6, half
 * of the caption's line height of 12, and the caption's background hides the border behind the
 * words.
 */
const Field = ({ analytics, caption, text, onPress, className = '', captionClassName = '' }: FieldProps) => (
  <View style={tw.style('pt-1.5', className)}>
    <Button
      activeOpacity={0.8}
      analytics={analytics}
      androidRootClassName="rounded-none"
      className="border border-foreground/30 rounded"
      onPress={onPress}
      variant="plain"
    >
      <Text>{text}</Text>
    </Button>
    <View style={[tw`bg-card`, styles.caption]}>
      <Text style={[styles.captionText, tw.style(captionClassName)]}>{caption}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  caption: { position: 'absolute', top: 0, left: 8, paddingHorizontal: 4 },
  captionText: { fontSize: 10, lineHeight: 12, opacity: 0.6 },
});
