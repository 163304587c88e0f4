/*
 * Opens Android's date or time dialog. The picker package loads at the first call, and a chosen
 * value goes on as a 'set' event.
 */
import type { DateTimeDialogRequest } from './types';

export type { DateTimeDialogRequest } from './types';

const BUTTON = { textColor: '#BD8BFF' };

export async function openDateTimeDialog({ onChange, ...request }: DateTimeDialogRequest): Promise<void> {
  const { DateTimePickerAndroid } = await import('@react-native-community/datetimepicker');
  DateTimePickerAndroid.open({
    ...request,
    onValueChange: (_event, value) => onChange({ type: 'set' }, value),
    positiveButton: BUTTON,
    negativeButton: BUTTON,
  });
}
