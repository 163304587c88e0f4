import { jest } from '@jest/globals';
import { expect, onAndroid } from '@orlavo/android';
import { screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { useGenericKeyboardHandler, useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { BottomSelectionSheet } from '@/ui/overlays/BottomSelectionSheet';
import { Text } from '@/ui/text/Text';

const isAndroid = Platform.OS === 'android';

const Covered = ({ name }: { name: string }) => <Text>{`${name}: ${useSafeAreaInsets().bottom}`}</Text>;

onAndroid('ends its pages above three buttons, and its windows under them', {}, async ({ show, see }) => {
  await show([
    <Covered key="page" name="page" />,
    <BottomSelectionSheet key="sheet" visible title="Sheet" onClose={() => {}}>
      <Covered name="sheet" />
    </BottomSelectionSheet>,
  ]);
  await see(isAndroid ? 'page: 0' : 'page: 34');
  await see(isAndroid ? 'sheet: 48' : 'sheet: 34');
});

onAndroid('lifts a page as far as the keyboard has come', {}, async ({ show }) => {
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
  expect(await readLift()).toBe(isAndroid ? 126 : 150);
  keyboard?.onEnd?.({ ...event, height: 300, progress: 1 });
  expect(await readLift()).toBe(isAndroid ? 252 : 300);
  known.height.value = 0;
  known.progress.value = 0;
});
