import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInstance, type TextStyle } from 'react-native';
import { roomAbove } from './room-for-marks';
import { shrinkText } from './shrink-text';
import type { PlatformTextProps } from './types';

export function PlatformText({ letters, style, ...props }: PlatformTextProps) {
  const Face = props.adjustsFontSizeToFit ? ShrinkingText : Text;
  const { ellipsizeMode, children } = props;
  const cut = ellipsizeMode === 'head' && typeof children === 'string' && fromTheFront(children);
  return <Face {...props} {...cut} style={styleForLines(letters, style, props.numberOfLines)} />;
}

// Khmer and Thai reach above and below their line. A browser would cut that off with what is too long.
function styleForLines(letters: string, style: PlatformTextProps['style'], lines = 0) {
  if (lines === 1) return [styles.line, style];
  return lines > 1 ? [style, roomAbove(letters, StyleSheet.flatten(style) ?? {})] : style;
}

// Browsers cut a text where its line ends. The mark keeps digits at its front where they are, as in "1.example".
const fromTheFront = (text: string): object => ({ dir: 'rtl', children: `\u200e${text}` });

// Browsers cut a text that is too long, but never make it smaller.
function ShrinkingText({
  adjustsFontSizeToFit: _,
  minimumFontScale = 0.5,
  style,
  ...props
}: Omit<PlatformTextProps, 'letters'>) {
  const ref = useRef<TextInstance>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const shrink = () => shrinkText(element, minimumFontScale);
    shrink();
    // Letters are wider or narrower once their face is there.
    document.fonts.addEventListener('loadingdone', shrink);
    return () => document.fonts.removeEventListener('loadingdone', shrink);
  });

  return <Text {...props} ref={ref} style={[style, styles.unbroken]} />;
}

const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: 'clip', overflowY: 'visible' } as TextStyle,
  // A word that has to break counts as too long.
  unbroken: { wordWrap: 'normal' } as TextStyle,
});
