import { useMemo } from 'react';
import { AndroidWheelColumn } from './AndroidWheelColumn';
import { AndroidWheelFrame } from './AndroidWheelFrame';
import { copyTimeParts, getDateParts } from './date-time-draft';
import { buildHourOptions, buildMinuteOptions, formatTwoDigitNumber } from './wheel-items';

interface AndroidWheelTimePickerProps {
  value: Date;
  isChinese: boolean;
  useUTC: boolean;
  onChange: (value: Date) => void;
}

export function AndroidWheelTimePicker({ value, isChinese, useUTC, onChange }: AndroidWheelTimePickerProps) {
  const { hour, minute } = getDateParts(value, useUTC);
  const hours = useMemo(() => buildHourOptions(isChinese), [isChinese]);
  const minutes = useMemo(() => buildMinuteOptions(isChinese), [isChinese]);

  return (
    <AndroidWheelFrame>
      <AndroidWheelColumn
        pickerData={hours}
        selectedValue={formatTwoDigitNumber(hour)}
        width={112}
        onValueChange={(text) => onChange(copyTimeParts(value, Number(text), minute, useUTC))}
      />
      <AndroidWheelColumn
        pickerData={minutes}
        selectedValue={formatTwoDigitNumber(minute)}
        width={112}
        onValueChange={(text) => onChange(copyTimeParts(value, hour, Number(text), useUTC))}
      />
    </AndroidWheelFrame>
  );
}
