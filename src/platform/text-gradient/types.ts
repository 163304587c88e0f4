import type { ReactElement } from 'react';

export interface TextGradientProps {
  colors: readonly string[];
  // One line of text, of which only the shapes of the letters count.
  children: ReactElement;
}
