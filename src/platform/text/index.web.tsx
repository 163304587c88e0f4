import { type Ref, useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

type PlatformTextProps = TextProps & { ref?: Ref<Text> };

export const PlatformText = (props: PlatformTextProps) =>
  props.adjustsFontSizeToFit ? <ShrinkingText {...props} /> : <Text {...props} />;

const SHRINK_STEP = 0.03;

// Browsers cut a text that is too long, but never make it smaller.
function ShrinkingText({ adjustsFontSizeToFit: _, minimumFontScale = 0.5, ...props }: PlatformTextProps) {
  const ref = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    const isCut = () =>
      element.scrollWidth > element.clientWidth || element.scrollHeight > element.clientHeight + 1;
    const shrink = () => {
      let scale = 1;
      element.style.zoom = '1';
      while (isCut() && scale > minimumFontScale) {
        scale = Math.max(scale - SHRINK_STEP, minimumFontScale);
        element.style.zoom = String(scale);
      }
    };
    shrink();
    // Letters are wider or narrower once their face is there.
    document.fonts.addEventListener('loadingdone', shrink);
    return () => document.fonts.removeEventListener('loadingdone', shrink);
  });

  return <Text {...props} ref={ref} />;
}
