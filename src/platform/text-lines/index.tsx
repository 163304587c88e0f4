/*
 * Hands on the lines of the native text layout as strings.
 */
import type { TextLinesProps } from './types';

export const TextLines = ({ onLines, children }: TextLinesProps) => (
  <>{children({ onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)) })}</>
);
