import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { GiftAnimationHostProps } from './types';

export type * from './types';

/** Phones have no player for such films yet: every play fails at once. */
export function GiftAnimationHost({ ref, onStateChange: _listener, ...props }: GiftAnimationHostProps) {
  useImperativeHandle(ref, () => ({
    play: async () => ({
      status: 'failed' as const,
      code: 'UNAVAILABLE',
      message: 'This phone cannot play the animation.',
    }),
    setMuted() {},
    stop() {},
  }));
  return <View {...props} />;
}
