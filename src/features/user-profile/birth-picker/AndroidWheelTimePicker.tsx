import { useMemo } from 'react';
import { twoDigits } from '@/core/duration';
import { AndroidWheelColumn } from './AndroidWheelColumn';
import { AndroidWheelFrame } from './AndroidWheelFrame';
import { copyTimeParts, getDateParts } from './date-time-draft';
import type { WheelPickerProps } from './types';
import { buildHourOptions, buildMinuteOptions } from './wheel-items';

export function AndroidWheelTimePicker({ value, isChinese, useUTC, onChange }: WheelPickerProps) {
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
