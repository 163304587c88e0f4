import { createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import { getKeyboardLift } from './lift';
import type { KeyboardAwareScrollViewProps, KeyboardLiftedViewProps } from './types';

export type { KeyboardAwareScrollViewProps } from './types';

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

// A browser lays its on-screen keyboard over the page and shows less of it. Zooming does the same.
function measureKeyboard(): number {
  const { visualViewport, innerHeight } = window;
  if (visualViewport?.scale !== 1) return 0;
  return Math.max(0, Math.round(innerHeight - visualViewport.height));
}

const hasFocusedField = () => document.activeElement !== null && document.activeElement !== document.body;

// Measuring lays out the whole page, so it isn't for every render, nor for the start. Subscribers are told after this.
let keyboardHeight = hasFocusedField() ? measureKeyboard() : 0;
subscribe(() => {
  keyboardHeight = measureKeyboard();
});

const getKeyboardHeight = () => keyboardHeight;

export const useIsKeyboardUp = (): boolean => useSyncExternalStore(subscribe, () => getKeyboardHeight() > 0);

const isField = (target: unknown) => target instanceof Element && target.matches('input, textarea');
let isTyping = false;

// A button that is pressed takes the focus before the press counts: what moves meanwhile would take the press away.
function subscribeTyping(listener: () => void) {
  const follow = ({ type, target }: Event) => {
    if (type === 'focusin' && !isField(target)) return;
    isTyping = isField(document.activeElement);
    listener();
  };
  const events = ['focusin', 'click', 'keyup'];
  for (const event of events) document.addEventListener(event, follow);
  return () => {
    for (const event of events) document.removeEventListener(event, follow);
  };
}

// Whether somebody types, also without a keyboard on the screen.
export const useIsTyping = (): boolean => useSyncExternalStore(subscribeTyping, () => isTyping);

// A browser's keyboard lies over the page before it tells, if there is one at all.
export const afterKeyboardHasCome = (act: () => void): void => act();

// Browsers scroll the focused field into view themselves.
export const KeyboardAwareScrollView = ({
  bottomOffset: _bottomOffset,
  extraKeyboardSpace: _extraSpace,
  ...props
}: KeyboardAwareScrollViewProps) => <ScrollView {...props} />;

const LiftContext = createContext(0);

export function KeyboardLiftedView({ coveredHeight, style, ...props }: KeyboardLiftedViewProps) {
  const height = useSyncExternalStore(subscribe, getKeyboardHeight);
  const lift = getKeyboardLift(height, height > 0 ? 1 : 0, coveredHeight);
  return (
    <LiftContext value={lift}>
      <View {...props} style={[style, { paddingBottom: lift }]} />
    </LiftContext>
  );
}

export function KeyboardLiftedScrollView({ style, ...props }: KeyboardAwareScrollViewProps) {
  const lift = useContext(LiftContext);
  return <KeyboardAwareScrollView {...props} style={[style, { marginBottom: -lift }]} />;
}
