import { useEffect, useId } from 'react';
import { useAppActive } from '@/core/foreground';
import { keepScreenAwake } from '@/platform/wake-lock';

/** Each screen holds a lock of its own, and only in the foreground. */
export function useLiveRoomKeepAwake(enabled: boolean): void {
  const tag = `live-room:${useId()}`;
  const isHeld = useAppActive() && enabled;
  useEffect(() => (isHeld ? keepScreenAwake(tag) : undefined), [isHeld, tag]);
}
