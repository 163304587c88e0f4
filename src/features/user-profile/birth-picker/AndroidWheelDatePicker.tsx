/*
 * Shows a year, a month and a day wheel for one Date. The parts of value choose the selected rows,
 * and a moved wheel hands onChange a function that writes its one field into the draft it
 * receives. The month rows depend on the year, and the day rows on year and month.
 */
import { useMemo } from 'react';
import type { AppLocale } from '@/i18n';
import { copyDateParts, getDateParts } from './date-time-draft';
import type { WheelPickerProps } from './types';
import { AndroidWheelColumn } from './wheels/AndroidWheelColumn';
import { AndroidWheelFrame } from './wheels/AndroidWheelFrame';
import { buildDayOptions, buildMonthOptions, buildYearOptions } from './wheels/wheel-items';

interface AndroidWheelDatePickerProps extends WheelPickerProps {
  locale: AppLocale;
}

export function AndroidWheelDatePicker({
  value,
  locale,
  isChinese,
  useUTC,
  latest,
  onChange,
}: AndroidWheelDatePickerProps) {
  const { year, month, day } = getDateParts(value, useUTC);
  const years = useMemo(() => buildYearOptions(isChinese), [isChinese]);
  const months = useMemo(() => buildMonthOptions(locale, year, latest), [locale, year, latest]);
  const days = useMemo(
    () => buildDayOptions(year, month, isChinese, latest),
    [year, month, isChinese, latest],
  );
  // Months count from 0, so the text "1" means February. On a draft of 31 January 2023 it gives 28
  // February, because copyDateParts shortens the day.
  const change = (field: 'year' | 'month' | 'day') => (text: string) =>
    onChange((draft) => copyDateParts(draft, { [field]: Number(text) }, useUTC));

  return (
    <AndroidWheelFrame>
      <AndroidWheelColumn
        pickerData={years}
        selectedValue={String(year)}
        width={96}
        onValueChange={change('year')}
      />
      <AndroidWheelColumn
        pickerData={months}
        selectedValue={String(month)}
        width={150}
        onValueChange={change('month')}
      />
      <AndroidWheelColumn
        pickerData={days}
        selectedValue={String(day)}
        width={72}
        onValueChange={change('day')}
      />
    </AndroidWheelFrame>
  );
}
