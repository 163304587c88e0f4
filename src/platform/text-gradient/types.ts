import type { ReactElement } from 'react';

export interface TextGradientProps {
  colors: readonly string[];
  // From the left to the right when absent.
  to?: 'right' | 'bottom';
  // One text, of which only the shapes of the letters count.
  children: ReactElement;
}
