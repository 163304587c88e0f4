import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

export interface CurvedWheelProps extends ViewProps {
  items: readonly { value: string; label: string }[];
  selectedValue: string;
  textSize: number;
  selectedTextColor: string;
  textColor: string;
  onValueChange: (event: { nativeEvent: { value: string } }) => void;
}

// The phone's own wheel, or null where the app has none.
export type GetCurvedWheel = () => ComponentType<CurvedWheelProps> | null;
