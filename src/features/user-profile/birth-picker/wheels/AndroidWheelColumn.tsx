/*
 * Draws one wheel of a picker. If getCurvedWheel yields a component, the items are turned into
 * value and label pairs for it, and its native change event is unwrapped to the plain value.
 * Otherwise the same props go on unchanged to the fallback column.
 */
import { getCurvedWheel } from '@/platform/curved-wheel';
import { AndroidFallbackWheelColumn } from './AndroidFallbackWheelColumn';
import { getWheelPickerItemLabel, getWheelPickerItemValue, type WheelItem } from './wheel-items';
import { OTHER_COLOR, SELECTED_COLOR, TEXT_SIZE, WHEEL_HEIGHT } from './wheel-look';

export interface WheelColumnProps {
  pickerData: readonly WheelItem[];
  selectedValue: string;
  width: number;
  /**
   * The parent holds the choice: a turn of the wheel is only reported here, and selectedValue has
   * to come back with it.
   */
  onValueChange: (value: string) => void;
}

export function AndroidWheelColumn(props: WheelColumnProps) {
  const CurvedWheel = getCurvedWheel();
  if (!CurvedWheel) return <AndroidFallbackWheelColumn {...props} />;
  return (
    <CurvedWheel
      items={props.pickerData.map((item) => ({
        value: getWheelPickerItemValue(item),
        label: getWheelPickerItemLabel(item),
      }))}
      selectedValue={props.selectedValue}
      textSize={TEXT_SIZE}
      selectedTextColor={SELECTED_COLOR}
      textColor={OTHER_COLOR}
      onValueChange={({ nativeEvent }) => props.onValueChange(nativeEvent.value)}
      style={{ width: props.width, height: WHEEL_HEIGHT }}
    />
  );
}
