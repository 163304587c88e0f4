import NativeSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import {
  cloneElement,
  createContext,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  type ScrollViewInstance,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  useWindowDimensions,
  View,
} from 'react-native';
import { KeyboardStickyView, useKeyboardState } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalLayer } from '../modal';
import { StripBelow, useStripBelow } from '../strip-below';
import { RISE_MS, SINK_MS } from './timing';
import type { SheetProps, SheetScrollViewProps } from './types';
import { useTakesTaps } from './use-takes-taps';

export type { SheetProps, SheetScrollViewProps } from './types';

const CLOSED = -1;
const RISING = { duration: RISE_MS };

// From when its height is known until it rests, on a slow phone too.
const MOVING_MS = RISE_MS + 100;
const FIELD_TO_EDGE = 16;
const DRAG_STARTS: [number, number] = [-10, 10];

interface Motion {
  endsAt: number;
}
const MotionContext = createContext<Motion>({ endsAt: 0 });

function whenAtRest(motion: Motion, act: () => void) {
  const left = motion.endsAt - Date.now();
  if (left > 0) setTimeout(() => whenAtRest(motion, act), left);
  else act();
}

// While it is scrolled down, a drag scrolls it back and leaves the sheet where it is. While the sheet moves, the
// library keeps it at its top.
export function SheetScrollView({
  ref,
  onLayout,
  onScroll,
  refreshControl,
  style,
  ...props
}: SheetScrollViewProps) {
  const motion = useContext(MotionContext);
  const list = useRef<ScrollViewInstance>(null);
  const height = useRef(0);
  const [handle] = useState<Pick<ScrollViewInstance, 'scrollTo'>>(() => ({
    scrollTo: (place) => whenAtRest(motion, () => list.current?.scrollTo(place)),
  }));
  useImperativeHandle(ref, () => handle, [handle]);

  // The keyboard takes room from the sheet, and may leave the field that it came for out of sight.
  function showFocusedField() {
    const content = list.current?.getInnerViewRef();
    if (!content) return;
    const scrollTo = (_x: number, top: number, _width: number, fieldHeight: number) => {
      const y = top + fieldHeight + FIELD_TO_EDGE - height.current;
      if (y > 0) list.current?.scrollTo({ y });
    };
    TextInput.State.currentlyFocusedInput()?.measureLayout(content, scrollTo, () => {});
  }

  // There the library forgets it.
  const frame = Platform.OS === 'android' ? refreshControl : undefined;
  const scroller = (
    <BottomSheetScrollView
      {...props}
      ref={list as RefObject<never>}
      onLayout={(event) => {
        const isLower = event.nativeEvent.layout.height < height.current;
        height.current = event.nativeEvent.layout.height;
        if (isLower) setTimeout(showFocusedField, MOVING_MS);
        onLayout?.(event);
      }}
      onScroll={onScroll && ((event) => motion.endsAt <= Date.now() && onScroll(event))}
      refreshControl={frame ? undefined : refreshControl}
      style={frame ? styles.fill : style}
    />
  );
  return frame ? cloneElement(frame, { style }, scroller) : scroller;
}

// For the field that the keyboard comes up for by itself. Android refuses it to a window that is only opening.
export function useFirstField(field: RefObject<TextInputInstance | null>): { autoFocus?: boolean } {
  const motion = useContext(MotionContext);
  useEffect(() => whenAtRest(motion, () => field.current?.focus()), [motion, field]);
  return {};
}

export function Sheet(props: SheetProps) {
  // A sheet that has begun to sink goes all the way. If it is still wanted then, a new one rises.
  const [{ isPresent, turn }, setPresence] = useState({ isPresent: false, turn: 0 });
  if (props.visible && !isPresent) setPresence({ isPresent: true, turn: turn + 1 });
  if (!isPresent) return null;
  return <PresentSheet {...props} key={turn} onGone={() => setPresence({ isPresent: false, turn })} />;
}

function PresentSheet(props: SheetProps & { onGone: () => void }) {
  const { visible, onClose, onDismiss, onGone, isLocked, staysOpen, leavesDrags } = props;
  const { renderBackdrop, overlay, children, testID } = props;
  const sheet = useRef<NativeSheet>(null);
  const [motion] = useState<Motion>(() => ({ endsAt: Date.now() + MOVING_MS }));
  const [closedBy, setClosedBy] = useState<'user' | 'owner' | null>(null);
  if (!visible && !closedBy) setClosedBy('owner');
  const close = () => setClosedBy((first) => first ?? 'user');
  const askToClose = () => isLocked || close();
  const takesTaps = useTakesTaps(visible);
  const closeByBackdrop = () => staysOpen || !takesTaps || askToClose();

  const finish = useEffectEvent(() => {
    onGone();
    if (closedBy === 'user' && visible) onClose();
    onDismiss?.();
  });

  // The library reports no end for a sheet that hadn't risen yet, whose window would then block the app.
  useEffect(() => {
    if (!closedBy) return;
    sheet.current?.forceClose({ duration: SINK_MS });
    const timer = setTimeout(finish, SINK_MS);
    return () => clearTimeout(timer);
  }, [closedBy]);

  // Measured here: the library's own sizing takes a list's height for that of the whole sheet.
  const [height, setHeight] = useState(0);
  const snapPoints = useMemo(() => [Math.max(1, height)], [height]);
  const keyboardHeight = useKeyboardState((keyboard) => (keyboard.isVisible ? keyboard.height : 0));
  const maxHeight = useWindowDimensions().height - useSafeAreaInsets().top - keyboardHeight;

  // Its content is made on the page, so it reckons with what covers the page.
  const strip = useStripBelow();

  const index = useSharedValue(CLOSED);
  const fade = useAnimatedStyle(() => ({ opacity: height > 0 ? index.value - CLOSED : 0 }));

  return (
    <ModalLayer visible onRequestClose={askToClose} animation="none">
      <Animated.View style={[StyleSheet.absoluteFill, fade]}>{renderBackdrop(closeByBackdrop)}</Animated.View>
      {/* The library itself follows the keyboard only for text fields of its own. */}
      <KeyboardStickyView style={styles.room}>
        <NativeSheet
          ref={sheet}
          snapPoints={snapPoints}
          enableDynamicSizing={false}
          enableOverDrag={false}
          enablePanDownToClose={!isLocked && !staysOpen && !leavesDrags}
          enableContentPanningGesture={!leavesDrags}
          // Rows that scroll sideways in it would otherwise never move on Android.
          activeOffsetY={DRAG_STARTS}
          failOffsetX={DRAG_STARTS}
          animationConfigs={RISING}
          animatedIndex={index}
          onAnimate={(_, to) => to === CLOSED && close()}
          onClose={close}
          handleComponent={null}
          backgroundComponent={null}
          accessible={false}
          accessibilityLabel={null}
          accessibilityRole={null}
        >
          <View
            onLayout={({ nativeEvent }) => {
              // Only now does it rise, or move to its new height.
              motion.endsAt = Date.now() + MOVING_MS;
              setHeight(nativeEvent.layout.height);
            }}
            style={[
              styles.content,
              { maxHeight, paddingBottom: strip, pointerEvents: takesTaps ? 'auto' : 'none' },
            ]}
            testID={testID}
          >
            <StripBelow height={strip}>
              <MotionContext value={motion}>{children}</MotionContext>
            </StripBelow>
          </View>
        </NativeSheet>
      </KeyboardStickyView>
      {overlay}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  room: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
