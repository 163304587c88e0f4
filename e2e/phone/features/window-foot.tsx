import { jest } from '@jest/globals';
import { expect, onPhone } from '@orlavo/phone';
import { screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions, Platform, StyleSheet, View } from 'react-native';
import { useGenericKeyboardHandler, useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { usePageHeight } from '@/platform/strip-below';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { measureFoot } from '../harness/views';

const isAndroid = Platform.OS === 'android';
const { bottom: bar = 0 } = initialWindowMetrics?.insets ?? {};

function Page({ children }: { children: ReactNode }) {
  const { bottom: paddingBottom } = useSafeAreaInsets();
  const height = usePageHeight();
  return (
    <>
      <View style={{ paddingBottom, height }} testID="page" />
      <BottomSheet visible onClose={() => {}}>
        <View style={{ paddingBottom }} testID="sheet" />
        {children}
      </BottomSheet>
    </>
  );
}

function Content() {
  const { bottom: paddingBottom } = useSafeAreaInsets();
  return <View style={{ paddingBottom }} testID="content" />;
}

onPhone('ends pages above three buttons, and what stands in a sheet too', {}, async ({ show, see }) => {
  await show(
    <Page>
      <Content />
    </Page>,
  );
  const { height } = Dimensions.get('window');
  expect((await see('page')).props.style).toEqual(
    isAndroid ? { paddingBottom: 0, height: height - bar } : { paddingBottom: bar, height },
  );
  for (const name of ['sheet', 'content']) expect(measureFoot(await see(name))).toBe(bar);
});

onPhone('lifts a page as far as the keyboard has come', {}, async ({ show }) => {
  const known = useReanimatedKeyboardAnimation();
  const readLift = async () => {
    await show(<KeyboardLiftedView coveredHeight={0} testID="page" />);
    return StyleSheet.flatten(screen.getByTestId('page').props.style).paddingBottom;
  };
  await readLift();
  const keyboard = jest.mocked(useGenericKeyboardHandler).mock.lastCall?.[0];
  const event = { duration: 250, target: 1 };
  // An iPhone's library tells at once where the keyboard will end.
  known.height.value = -300;
  known.progress.value = 1;
  expect(await readLift()).toBe(0);
  keyboard?.onMove?.({ ...event, height: 150, progress: 0.5 });
  expect(await readLift()).toBe(isAndroid ? 150 - bar / 2 : 150);
  keyboard?.onEnd?.({ ...event, height: 300, progress: 1 });
  expect(await readLift()).toBe(isAndroid ? 300 - bar : 300);
  known.height.value = 0;
  known.progress.value = 0;
});
