import { useMemo } from 'react';
import { AndroidWheelColumn } from './AndroidWheelColumn';
import { AndroidWheelFrame } from './AndroidWheelFrame';
import { copyDateParts } from './date-time-draft';
import { type LunarDate, lunarMonthKeyToValue, lunarToSolar } from './lunar-calendar';
import {
  buildLunarSelectionFromDate,
  changeLunarDay,
  changeLunarMonth,
  changeLunarYear,
} from './lunar-selection';
import type { WheelPickerProps } from './types';
import { buildLunarDayItems, buildLunarMonthItems, buildYearOptions } from './wheel-items';

export function WheelLunarDatePicker({ value, isChinese, useUTC, onChange }: WheelPickerProps) {
  const selection = useMemo(() => buildLunarSelectionFromDate(value, useUTC), [value, useUTC]);
  const { year, month, isLeapMonth, day } = selection;
  const years = useMemo(() => buildYearOptions(isChinese), [isChinese]);
  const months = useMemo(() => buildLunarMonthItems(year), [year]);
  const days = useMemo(() => buildLunarDayItems({ year, month, isLeapMonth }), [year, month, isLeapMonth]);

  const change = (changeSelection: (selection: LunarDate, text: string) => LunarDate) => (text: string) =>
    onChange((draft) => {
      const solar = lunarToSolar(changeSelection(buildLunarSelectionFromDate(draft, useUTC), text));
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
