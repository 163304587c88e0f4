import type { ReactNode } from 'react';
import type { TextProps } from 'react-native';

export interface TextLinesProps {
  onLines: (lines: string[]) => void;
  // Draws one text without nested texts, and hands it these props.
  children: (props: Pick<TextProps, 'onTextLayout'>) => ReactNode;
}
