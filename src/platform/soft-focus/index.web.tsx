import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { SoftFocusProps } from './types';

export function SoftFocus({ blur, fullBlur, children }: SoftFocusProps) {
  const [radius, setRadius] = useState(fullBlur);
  useEffect(() => {
    const id = blur.addListener(({ value }) => setRadius(value));
    return () => blur.removeListener(id);
  }, [blur]);
  return <View style={{ filter: `blur(${radius.toFixed(1)}px)` }}>{children(null)}</View>;
}
