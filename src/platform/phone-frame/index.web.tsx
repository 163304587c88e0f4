import type { ReactNode } from 'react';
import {
  Dimensions,
  type MeasureInWindowOnSuccessCallback,
  type MeasureOnSuccessCallback,
  type ScaledSize,
  StyleSheet,
  UIManager,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { measureTogether } from './measure-together';

const PHONE_MAX_WIDTH = 480;

// In a wide window the app stands as a phone-sized column. Screens lay themselves out by the window's
// measures, so these are those of the column: every later reader gets the object that is changed here.
function measureByFrame({ window: frame, screen }: { window: ScaledSize; screen: ScaledSize }) {
  frame.width = Math.min(frame.width, PHONE_MAX_WIDTH);
  screen.width = frame.width;
  screen.height = frame.height;
}

measureByFrame({ window: Dimensions.get('window'), screen: Dimensions.get('screen') });
Dimensions.addEventListener('change', measureByFrame);

export const toFrameX = (pageX: number): number =>
  pageX - (document.documentElement.clientWidth - Dimensions.get('window').width) / 2;

// Places on the screen count from the column's corner too.
const { measureInWindow } = UIManager;
Object.assign(UIManager, {
  measure: (node: HTMLElement, done: MeasureOnSuccessCallback) =>
    measureTogether(node, (x, y, width, height, pageX, pageY) =>
      done(x, y, width, height, toFrameX(pageX), pageY),
    ),
  measureInWindow: (node: number, done: MeasureInWindowOnSuccessCallback) =>
    measureInWindow(node, (x, y, width, height) => done(toFrameX(x), y, width, height)),
});

export function PhoneFrame({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.surroundings}>
      <View style={[styles.frame, { width }]}>
        <SafeAreaFrameContext.Provider value={{ x: 0, y: 0, width, height }}>
          {children}
        </SafeAreaFrameContext.Provider>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  surroundings: { flex: 1, alignItems: 'center', backgroundColor: '#E6DCF3' },
  frame: {
    flex: 1,
    overflow: 'hidden',
    boxShadow: '0 0 48px rgba(75, 28, 156, 0.16)',
    // Layers that a library fixes to the window stay inside the column.
    transform: [{ translateY: 0 }],
  },
});
