import type { StyleProp, TextStyle } from 'react-native';
import type { Day } from './date-time-draft';

export type CalendarType = 'gregorian' | 'lunar';

export interface BirthDateTimePickerModalProps {
  visible: boolean;
  // Whether the date is picked; otherwise the time of day.
  showBirthDatePicker: boolean;
  draftBirthDateTime: Date;
  // Called with every move of a wheel. The caller keeps the draft.
  onChange: (draft: Date) => void;
  onConfirmDate: () => void;
  onConfirmTime: () => void;
  onCancel: () => void;
  cancelLabel: string;
  nextLabel: string;
  doneLabel: string;
  dateTitle: string;
  timeTitle: string;
  titleTextStyle?: StyleProp<TextStyle>;
  // Lets the date be picked in the lunar calendar too.
  calendarTabsEnabled?: boolean;
  initialCalendarType?: CalendarType;
  // "UTC" for a draft whose UTC fields are meant; otherwise its fields are those of the device's clock.
  timeZoneName?: string;
  // No later day can be picked.
  latest?: Day;
}

export interface WheelPickerProps {
  value: Date;
  isChinese: boolean;
  useUTC: boolean;
  latest?: Day;
  // Two wheels may come to rest at once: each changes what the other has left.
  onChange: (change: (draft: Date) => Date) => void;
}
