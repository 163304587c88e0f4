/*
 * Lays a transparent range input over a drawn track and thumb. The input works from 0 to 1, and
 * `useSlide` turns that into the owner's values and reports them. While it is being moved, `slid`
 * holds the position and the drawing follows it; at the end it is cleared, and the owner's value
 * counts again. Lifting the finger, releasing a key and losing the focus all end a slide.
 */
import { createElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sliderStyles, THUMB } from './styles';
import type { SliderProps } from './types';
import { toProgress, useSlide } from './use-slide';

export type { SliderProps } from './types';

/** The browser's own slider, for fingers, keys and screen readers, lies unseen over a drawn one. */
export function Slider(props: SliderProps) {
  const { disabled, accessibilityLabel, style, testID } = props;
  const [slid, setSlid] = useState<number | null>(null);
  const [isFocused, setFocused] = useState(false);
  // The position for `useSlide`, which its timer can read between renders. The 0 is never
  // reported, since no slide starts before `move` has set it.
  const latest = useRef(0);
  const { start, finish } = useSlide(props, () => latest.current);
  const progress = slid ?? toProgress(props);
  const share = `${progress * 100}%` as const;

  // Runs at every change of the input. `start` takes the first one as the beginning and ignores
  // the others until the slide has ended.
  function move(next: number) {
    latest.current = next;
    setSlid(next);
    start();
  }

  // May come twice, as when the focus goes after the finger was lifted, or without any slide, as
  // when the Tab key is released on arrival. `finish` ignores both.
  function end() {
    setSlid(null);
    finish(latest.current);
  }

  return (
    <View
      // A sheet below doesn't follow a finger that slides a little downwards.
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      style={[sliderStyles.area, disabled && sliderStyles.disabled, style]}
    >
      <View style={[sliderStyles.track, { backgroundColor: props.maximumTrackTintColor }]}>
        <View
          style={[StyleSheet.absoluteFill, { width: share, backgroundColor: props.minimumTrackTintColor }]}
        />
      </View>
      <View
        style={[
          sliderStyles.thumb,
          isFocused && styles.focused,
          { left: share, marginLeft: -THUMB / 2, backgroundColor: props.thumbTintColor },
        ]}
      />
      {createElement('input', {
        type: 'range',
        min: 0,
        max: 1,
        step: 'any',
        value: progress,
        disabled,
        'aria-label': accessibilityLabel,
        'data-testid': testID,
        onChange: (event: { target: HTMLInputElement }) => move(Number(event.target.value)),
        onPointerUp: end,
        onKeyUp: end,
        // The browser tells whether the focus should show, which it commonly does for keys and not
        // for a mouse or finger.
        onFocus: ({ target }: { target: HTMLElement }) => setFocused(target.matches(':focus-visible')),
        onBlur() {
          setFocused(false);
          end();
        },
        style: UNSEEN,
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  focused: { outlineWidth: 3, outlineStyle: 'solid', outlineColor: 'rgba(141, 53, 255, 0.4)' },
});

/**
 * Transparent, it still takes touches and focus, which it wouldn't if it were hidden.
 * `touchAction` keeps the browser from scrolling the page with a finger that slides.
 */
const UNSEEN = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
  touchAction: 'none',
};
