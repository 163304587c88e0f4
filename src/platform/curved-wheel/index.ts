/*
 * Offers the native wheel only where its view manager is registered.
 */
import { type HostComponent, requireNativeComponent, UIManager } from 'react-native';
import type { CurvedWheelProps, GetCurvedWheel } from './types';

const VIEW_TYPE = 'WheelCurvedPicker';

let wheel: HostComponent<CurvedWheelProps> | undefined;

function isRegistered(): boolean {
  try {
    return UIManager.hasViewManagerConfig(VIEW_TYPE);
  } catch {
    return false;
  }
}

export const getCurvedWheel: GetCurvedWheel = () => {
  if (!isRegistered()) return null;
  // Kept after the first call, because registering the same view name twice throws.
  wheel ??= requireNativeComponent<CurvedWheelProps>(VIEW_TYPE);
  return wheel;
};
