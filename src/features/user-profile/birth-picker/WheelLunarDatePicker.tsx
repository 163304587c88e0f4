/*
 * Shows lunar year, month and day wheels over a draft that remains an ordinary Date. For display,
 * value is converted to a lunar date; for a change, the draft is converted, altered in one field
 * and converted back to a solar day.
 */
import { useMemo } from 'react';
import { copyDateParts } from './date-time-draft';
import { type LunarDate, lunarMonthKeyToValue, lunarToSolar } from './lunar-calendar';
import {
  buildLunarSelectionFromDate,
  changeLunarDay,
  changeLunarMonth,
  changeLunarYear,
} from './lunar-selection';
import type { WheelPickerProps } from './types';
import { AndroidWheelColumn } from './wheels/AndroidWheelColumn';
import { AndroidWheelFrame } from './wheels/AndroidWheelFrame';
import { buildLunarDayItems, buildLunarMonthItems, buildLunarYearItems } from './wheels/wheel-items';

export function WheelLunarDatePicker({ value, isChinese, useUTC, latest, onChange }: WheelPickerProps) {
  const selection = useMemo(() => buildLunarSelectionFromDate(value, useUTC), [value, useUTC]);
  const { year, month, isLeapMonth, day } = selection;
  const years = useMemo(() => buildLunarYearItems(isChinese, latest), [isChinese, latest]);
  const months = useMemo(() => buildLunarMonthItems(year, latest), [year, latest]);
  // The leap flag matters here, since a leap month can differ in length from the plain month of
  // the same number.
  const days = useMemo(
    () => buildLunarDayItems({ year, month, isLeapMonth }, latest),
    [year, month, isLeapMonth, latest],
  );

  const change = (changeSelection: (selection: LunarDate, text: string) => LunarDate) => (text: string) =>
    onChange((draft) => {
      // The selection is read anew from the given draft, not from this render, so a change by
      // another wheel is kept.
      const solar = lunarToSolar(changeSelection(buildLunarSelectionFromDate(draft, useUTC), text));
      // Solar months count from 1 here and from 0 in the draft: 12 May 1990 is written as month 4.
      // A date without a solar day leaves the draft alone.
      return solar ? copyDateParts(draft, { ...solar, month: solar.month - 1 }, useUTC) : draft;
    });

  return (
    <AndroidWheelFrame>
      <AndroidWheelColumn
        pickerData={years}
        selectedValue={String(year)}
        width={96}
        onValueChange={change(changeLunarYear)}
      />
      <AndroidWheelColumn
        pickerData={months}
        selectedValue={lunarMonthKeyToValue(selection)}
        width={150}
        onValueChange={change(changeLunarMonth)}
      />
      <AndroidWheelColumn
        pickerData={days}
        selectedValue={String(day)}
        width={72}
        onValueChange={change(changeLunarDay)}
      />
    </AndroidWheelFrame>
  );
}
