/*
 * Shows an hour and a minute wheel for the time of day in value. A moved wheel changes its own
 * field in the draft that onChange supplies, so the other wheel's latest change survives. Every
 * change also sets the seconds to zero, through copyTimeParts.
 */
import { useMemo } from 'react';
import { twoDigits } from '@/core/time/duration';
import { copyTimeParts, getDateParts } from './date-time-draft';
import type { WheelPickerProps } from './types';
import { AndroidWheelColumn } from './wheels/AndroidWheelColumn';
import { AndroidWheelFrame } from './wheels/AndroidWheelFrame';
import { buildHourOptions, buildMinuteOptions } from './wheels/wheel-items';

export function AndroidWheelTimePicker({ value, isChinese, useUTC, onChange }: WheelPickerProps) {
  // Both numbers pass through twoDigits before they select a row, and Number turns a chosen text
  // back.
  const { hour, minute } = getDateParts(value, useUTC);
  const hours = useMemo(() => buildHourOptions(isChinese), [isChinese]);
  const minutes = useMemo(() => buildMinuteOptions(isChinese), [isChinese]);

  return (
    <AndroidWheelFrame>
      <AndroidWheelColumn
        pickerData={hours}
        selectedValue={twoDigits(hour)}
        width={112}
        onValueChange={(text) => onChange((draft) => copyTimeParts(draft, { hour: Number(text) }, useUTC))}
      />
      <AndroidWheelColumn
        pickerData={minutes}
        selectedValue={twoDigits(minute)}
        width={112}
        onValueChange={(text) => onChange((draft) => copyTimeParts(draft, { minute: Number(text) }, useUTC))}
      />
    </AndroidWheelFrame>
  );
}
