import { type Ref, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

type PlatformTextProps = TextProps & { ref?: Ref<Text> };

export function PlatformText({ style, ...props }: PlatformTextProps) {
  const Face = props.adjustsFontSizeToFit ? ShrinkingText : Text;
  return <Face {...props} style={props.numberOfLines === 1 ? [styles.line, style] : style} />;
}

const SHRINK_STEP = 0.03;

// Browsers cut a text that is too long, but never make it smaller.
function ShrinkingText({
  adjustsFontSizeToFit: _,
  minimumFontScale = 0.5,
  style,
  ...props
}: PlatformTextProps) {
  const ref = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const words = document.createRange();
    words.selectNodeContents(element);
    // Half a pixel too many already costs the last letters.
    const isCut = () =>
      words.getBoundingClientRect().width > element.getBoundingClientRect().width + 0.05 ||
      element.scrollHeight > element.clientHeight + 1;
    const { style } = element;
    // Written only where it changes: after each change the browser lays out the page anew.
    const change = (name: 'zoom' | 'overflowWrap', value: string) => {
      if (style[name] !== value) style[name] = value;
    };
    const shrink = () => {
      let scale = 1;
      change('zoom', '');
      change('overflowWrap', '');
      while (isCut() && scale > minimumFontScale) {
        scale = Math.max(scale - SHRINK_STEP, minimumFontScale);
        change('zoom', String(scale));
      }
      if (isCut()) change('overflowWrap', 'break-word');
    };
    shrink();
    // Letters are wider or narrower once their face is there.
    document.fonts.addEventListener('loadingdone', shrink);
    return () => document.fonts.removeEventListener('loadingdone', shrink);
  });

  return <Text {...props} ref={ref} style={[style, styles.unbroken]} />;
}

const styles = StyleSheet.create({
  // Khmer and Thai reach above and below their line. A browser would cut that off with what is too long.
  line: { minWidth: 0, overflowX: 'clip', overflowY: 'visible' } as TextStyle,
  // A word that has to break counts as too long.
  unbroken: { wordWrap: 'normal' } as TextStyle,
});
