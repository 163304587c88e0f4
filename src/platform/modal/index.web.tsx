import {
  type KeyboardEvent,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { createListeners } from '@/core/listeners';
import { subscribeBackKey } from '../back-key';
import { CLIPPED } from '../clip';
import { useIsPageInSight } from './page-modals';
import { useCloseOutOfView } from './scope';
import { SecondTapShield, touchesNoted, useRestWhenGone } from './second-tap';
import type { ModalLayerProps, ModalStageProps } from './types';

export { PageModals } from './page-modals';
export { ModalScope } from './scope';
export { withoutSecondTap } from './second-tap';
export type { ModalLayerProps } from './types';

// In the document, no layer lies in its page.
export const isPageUnderWindow = () => false;

const FADE_MS = 200;

let host: HTMLElement | null = null;
const listeners = createListeners();

function setHost(element: unknown) {
  host = element as HTMLElement | null;
  listeners.tell();
}

export const ModalStage = ({ overlay, children }: ModalStageProps) => (
  <>
    {children}
    {overlay}
  </>
);

// Modal layers stand in the app's frame, over its pages.
export const ModalLayerHost = () => (
  <View ref={setHost} style={styles.host}>
    <SecondTapShield />
  </View>
);

export function ModalLayer({ visible, onRequestClose, animation = 'fade', children }: ModalLayerProps) {
  const place = useSyncExternalStore(listeners.add, () => host);
  const isPresent = usePresence(visible, animation === 'fade' ? FADE_MS : 0);
  const isInSight = useIsPageInSight();
  useCloseOutOfView(visible, onRequestClose);
  useRestWhenGone(visible);
  // What was last shown fades out, whatever its owner renders by then.
  const lastShown = useRef(children);
  if (visible) lastShown.current = children;

  const requestClose = useRef(onRequestClose);
  requestClose.current = onRequestClose;
  useEffect(() => {
    if (!visible || !isInSight) return;
    return subscribeBackKey(() => {
      requestClose.current();
      return true;
    });
  }, [visible, isInSight]);

  if (!place || !(visible || isPresent)) return null;
  return createPortal(
    <Layer visible={visible} isInSight={isInSight} fades={animation === 'fade'}>
      {lastShown.current}
    </Layer>,
    place,
  );
}

function usePresence(visible: boolean, leaveMs: number): boolean {
  const [isPresent, setPresent] = useState(visible);
  useEffect(() => {
    if (visible) {
      setPresent(true);
      return;
    }
    const timer = setTimeout(() => setPresent(false), leaveMs);
    return () => clearTimeout(timer);
  }, [visible, leaveMs]);
  return isPresent;
}

interface LayerProps {
  visible: boolean;
  isInSight: boolean;
  fades: boolean;
  children: ReactNode;
}

function Layer({ visible, isInSight, fades, children }: LayerProps) {
  const ref = useRef<ViewInstance>(null);
  const [hasEntered, setEntered] = useState(!fades);

  useLayoutEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    const focusBefore = document.activeElement;
    // Reading the place settles the first, transparent look, from which the layer fades in.
    layer.getBoundingClientRect();
    setEntered(true);
    if (!layer.contains(focusBefore)) layer.focus({ preventScroll: true });
    return () => {
      if (focusBefore instanceof HTMLElement) focusBefore.focus({ preventScroll: true });
    };
  }, []);

  // A dialog is called after its first words, which are its title where it has one.
  useEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    layer.ariaLabel = layer.querySelector('[dir="auto"]:not(:empty)')?.textContent ?? document.title;
  });

  return (
    <View
      ref={ref}
      role="dialog"
      aria-modal
      tabIndex={-1}
      {...({ onKeyDown: keepFocusInside } as object)}
      {...touchesNoted}
      style={[
        styles.layer,
        fades && styles.fading,
        {
          opacity: visible && hasEntered ? 1 : fades ? 0 : 1,
          pointerEvents: visible ? 'auto' : 'none',
        },
        !isInSight && styles.away,
      ]}
    >
      {children}
    </View>
  );
}

const CAN_FOCUS = 'a[href], button, input, textarea, select, iframe, [tabindex]:not([tabindex="-1"])';

function keepFocusInside(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Tab') return;
  const stops = [...event.currentTarget.querySelectorAll<HTMLElement>(CAN_FOCUS)].filter(
    (element) => element.tabIndex >= 0 && !element.hasAttribute('disabled'),
  );
  const edge = event.shiftKey ? stops[0] : stops.at(-1);
  const isLeaving = document.activeElement === edge || document.activeElement === event.currentTarget;
  if (!isLeaving && stops.length > 0) return;
  event.preventDefault();
  (event.shiftKey ? stops.at(-1) : stops[0])?.focus();
}

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', zIndex: 500 },
  layer: { ...StyleSheet.absoluteFill, ...CLIPPED, outlineStyle: 'none' } as unknown as ViewStyle,
  away: { display: 'none' },
  fading: { transitionProperty: 'opacity', transitionDuration: `${FADE_MS}ms` } as ViewStyle,
});
