import { useState } from 'react';
import { Gradient, type GradientProps } from '@/platform/gradient';
import { gradientLine } from './gradient-line';

export function FigmaGradient({ angle, onLayout, ...props }: GradientProps & { angle: number }) {
  const [width, setWidth] = useState(0);
  const [height, setHeight] = useState(0);
  return (
    <Gradient
      {...props}
      {...gradientLine(angle, width, height)}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        setHeight(event.nativeEvent.layout.height);
        onLayout?.(event);
      }}
    />
  );
}
