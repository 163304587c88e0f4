import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type PanResponderGestureState, StyleSheet, View } from 'react-native';
import { withoutSecondTap } from '@/platform/modal';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { WindowPosition } from '../invitations/invitation.store';
import { type Callee, CalleePortrait } from './CalleePortrait';
import {
  clampOutgoingWaitingWindowPosition,
  OUTGOING_WAITING_WINDOW_WIDTH,
  type WindowBounds,
} from './waiting-layout';

const ANALYTICS = 'realtime-call.realtime_call_outgoing_waiting_window';
const DRAG_STARTS_AT = 6;
const PORTRAIT = 40;

interface Draggable {
  position: WindowPosition;
  bounds: WindowBounds;
  onMove: (x: number, y: number) => void;
}

interface WaitingWindowProps extends Draggable {
  callee: Callee;
  title: string;
  body: string;
  countdownLabel?: string;
  expandLabel: string;
  cancelLabel: string;
  onExpand: () => void;
  onCancel: () => void;
}

function useDrag(draggable: Draggable) {
  const latest = useRef(draggable);
  latest.current = draggable;
  const { x, y } = draggable.position;
  const [drag] = useState(() => {
    const offset = new Animated.ValueXY({ x, y });
    let hasJustEnded = false;
    function follow(_: unknown, { dx, dy }: PanResponderGestureState) {
      const { position, bounds } = latest.current;
      const place = clampOutgoingWaitingWindowPosition({ x: position.x + dx, y: position.y + dy }, bounds);
      offset.setValue(place);
      return place;
    }
    function end(event: unknown, gesture: PanResponderGestureState) {
      const place = follow(event, gesture);
      hasJustEnded = true;
      setTimeout(() => {
        hasJustEnded = false;
      });
      latest.current.onMove(place.x, place.y);
    }
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > DRAG_STARTS_AT,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: follow,
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
    // A mouse that lets go of the window also clicks what it held it by.
    const unlessDragged = (act: () => void) => () => !hasJustEnded && withoutSecondTap(act)();
    return { offset, panHandlers, unlessDragged };
  });
  useEffect(() => drag.offset.setValue({ x, y }), [drag, x, y]);
  return drag;
}

export function RealtimeCallOutgoingWaitingWindow({
  callee,
  title,
  body,
  countdownLabel,
  expandLabel,
  cancelLabel,
  onExpand,
  onCancel,
  ...draggable
}: WaitingWindowProps) {
  const { offset, panHandlers, unlessDragged } = useDrag(draggable);
  return (
    <Animated.View
      {...panHandlers}
      testID="realtime-call-waiting-window"
      style={[styles.window, { transform: offset.getTranslateTransform() }]}
    >
      <View style={styles.handle} />
      <Pressable
        role="button"
        analytics={`${ANALYTICS}.expand_from_body`}
        onPress={unlessDragged(onExpand)}
        style={styles.summary}
      >
        <View style={styles.callee}>
          <CalleePortrait callee={callee} size={PORTRAIT} />
          <View style={styles.words}>
            {callee && (
              <Text variant="footnote" weight="semiBold" numberOfLines={1} style={styles.text}>
                {callee.displayName}
              </Text>
            )}
            <Text variant="caption1" weight="medium" style={styles.text}>
              {title}
            </Text>
          </View>
        </View>
        <Text variant="caption2" numberOfLines={2} style={styles.soft}>
          {body}
        </Text>
        {countdownLabel ? (
          <Text variant="caption1" weight="semiBold" numberOfLines={1} style={styles.text}>
            {countdownLabel}
          </Text>
        ) : null}
      </Pressable>
      <View style={styles.buttons}>
        <Pressable
          role="button"
          analytics={`${ANALYTICS}.expand`}
          onPress={unlessDragged(onExpand)}
          style={styles.button}
        >
          <Text variant="footnote" weight="semiBold" style={styles.text}>
            {expandLabel}
          </Text>
        </Pressable>
        <Pressable
          role="button"
          analytics={`${ANALYTICS}.cancel_call`}
          onPress={unlessDragged(onCancel)}
          style={[styles.button, styles.cancel]}
        >
          <Text variant="footnote" weight="semiBold" style={styles.text}>
            {cancelLabel}
          </Text>
        </Pressable>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 400,
    width: OUTGOING_WAITING_WINDOW_WIDTH,
    padding: 12,
    paddingTop: 8,
    gap: 8,
    borderRadius: 20,
    backgroundColor: PALETTE.brandDeep,
    boxShadow: '0 8px 24px rgba(28, 12, 56, 0.35)',
    userSelect: 'none',
    touchAction: 'none',
  } as object,
  handle: { alignSelf: 'center', width: 36, height: 4, borderRadius: 2, backgroundColor: PALETTE.brandLight },
  summary: { gap: 4 },
  callee: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  text: { color: PALETTE.white },
  soft: { color: PALETTE.brandTint },
  buttons: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderRadius: 22,
    backgroundColor: PALETTE.brand,
  },
  cancel: { backgroundColor: PALETTE.danger },
});
