// What the phone of other runs guesses, this one knows: where views lie, and how large pictures are.
import { jest } from '@jest/globals';
import { Dimensions, ScrollView } from 'react-native';
import type { Phone, PhoneOptions } from '../harness/phone';
import type { Box } from './box';

declare global {
  var layout: typeof import('./engine');
}

const { width, height, scale, top, bottom } = layout.phone;
const display = { width, height, scale, fontScale: 1 };
Dimensions.set({ window: display, screen: display });

Object.assign(require('react-native-safe-area-context').initialWindowMetrics, {
  frame: { x: 0, y: 0, width, height },
  insets: { top, bottom, left: 0, right: 0 },
});

// A sheet stands at the foot of its room, as high as it is asked to be.
jest.mock('@gorhom/bottom-sheet', () => {
  const { createElement } = require('react');
  const mock = require('@gorhom/bottom-sheet/mock');
  class Sheet extends mock.default {
    render() {
      const [height] = this.props.snapPoints;
      const style = { position: 'absolute', left: 0, right: 0, bottom: 0, height };
      return createElement(require('react-native').View, { style }, this.props.children);
    }
  }
  return { ...mock, __esModule: true, default: Sheet };
});

// Up for the whole run, and with no field that it came for.
const keyboard = Number(process.env.LAYOUT_KEYBOARD ?? 0);
if (keyboard > 0) {
  const { createElement } = require('react');
  const { View } = require('react-native');
  const library = require('react-native-keyboard-controller');
  library.useKeyboardState.mockImplementation((select: (state: object) => unknown) =>
    select({ isVisible: true, height: keyboard }),
  );
  const motion = { height: { value: -keyboard }, progress: { value: 1 } };
  library.useReanimatedKeyboardAnimation.mockReturnValue(motion);
  // A sheet rises by as much, and the keyboard lies over what still reaches below.
  const keys = {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: keyboard,
    backgroundColor: '#333',
  };
  library.KeyboardStickyView = ({ style, ...props }: { style: object }) => [
    createElement(View, { ...props, key: 'raised', style: [style, { top: -keyboard, bottom: keyboard }] }),
    createElement(View, { key: 'keyboard', style: keys }),
  ];
}

type Tell = (...numbers: number[]) => void;
const { default: methods } = jest.requireActual<{
  default: Record<'measure' | 'measureInWindow', jest.Mock>;
}>('@react-native/jest-preset/jest/MockNativeMethods');
const boxOf = (component: object): Box | undefined => require('./views').boxOf(component);
methods.measure.mockImplementation(function (this: object, tell: unknown) {
  const box = boxOf(this);
  if (box) (tell as Tell)(0, 0, box.width, box.height, box.x, box.y);
} as () => void);
methods.measureInWindow.mockImplementation(function (this: object, tell: unknown) {
  const box = boxOf(this);
  if (box) (tell as Tell)(box.x, box.y, box.width, box.height);
} as () => void);

// What the app scrolls by itself, such as its pages side by side, is drawn where it has come to.
const lists = ScrollView.prototype as unknown as Record<'scrollTo' | 'scrollToEnd', jest.Mock>;
const scroll = (list: object, place: object) => require('./views').scrollView(list, place);
lists.scrollTo.mockImplementation(function (this: object, place: unknown) {
  scroll(this, place as object);
} as () => void);
lists.scrollToEnd.mockImplementation(function (this: object) {
  scroll(this, { x: Number.MAX_SAFE_INTEGER, y: Number.MAX_SAFE_INTEGER });
} as () => void);

// `npm test` breaks every rule. Those that meet new views have none to meet here.
jest.mock('../harness/self-check', () => ({}));
jest.mock('../harness/views', () => ({
  ...jest.requireActual<object>('../harness/views'),
  // Whether there are any is all that counts here: no rule meets them.
  answerNewViews: () => Array(require('./views').answerNewViews() ? 1 : 0),
}));

jest.mock('../harness/phone', () => {
  const harness = jest.requireActual<typeof import('../harness/phone')>('../harness/phone');
  const { LAYOUT_FOLDER = '.cache/layout', LAYOUT_LOCALE } = process.env;
  return {
    ...harness,
    withPhone: (options: PhoneOptions, use: (phone: Phone) => Promise<unknown>) =>
      harness.withPhone(options, async (phone) => {
        const { useLocaleStore } = require('@/store/locale.store');
        if (LAYOUT_LOCALE) await useLocaleStore.getState().setLocale(LAYOUT_LOCALE);
        const keep = () => require('./views').keepScreen(LAYOUT_FOLDER);
        const press = async (name: string, timestamp?: number) => {
          await phone.see(name);
          keep();
          await phone.press(name, timestamp);
        };
        try {
          await use({ ...phone, press });
          await phone.settle();
        } finally {
          keep();
        }
      }),
  };
});
