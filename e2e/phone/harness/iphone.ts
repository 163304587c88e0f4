// What an iPhone answers otherwise than Android, and what it leaves undone without a word.
import { afterEach, jest } from '@jest/globals';
import type { ImagePickerOptions } from 'expo-image-picker';
import {
  type ComponentProps,
  captureOwnerStack,
  createContext,
  createElement,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Linking, type Modal, Platform, type RefreshControlProps, StyleSheet } from 'react-native';
import { become } from './app-state';
import { reportFault } from './faults';
import { fetch, PICKED, SERVER } from './network';
import { signInOnPage } from './sign-in-page';
import { isTouchable, type NativeView, viewsOfType } from './views';

Object.assign(Platform.constants, { osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone' });
Object.assign(require('react-native-safe-area-context').initialWindowMetrics, {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
});
Linking.sendIntent = async () => {
  throw new Error('Unsupported platform: ios');
};

/** The nearest feature in a stack of calls or of elements. */
const nearestFeature = (stack = '') =>
  stack
    .split('\n')
    .find((line) => /\/features\//.test(line))
    ?.trim() ?? stack;

interface Window {
  holder: Window | null;
  isFading: boolean;
}
const FADE_MS = 400;
const UNTIL_RENDERED_MS = 50;
const windows = new Set<Window>();
afterEach(() => windows.clear());
const HolderContext = createContext<Window | null>(null);
const isHeldBy = ({ holder }: Window, other: Window): boolean =>
  holder !== null && (holder === other || isHeldBy(holder, other));

/** UIKit refuses a window beside one that is up or still fading, and React Native doesn't try again. */
function PhoneWindow(props: ComponentProps<typeof Modal>) {
  const { visible = true, animationType } = props;
  const holder = useContext(HolderContext);
  const [own] = useState<Window>(() => ({ holder, isFading: false }));
  useLayoutEffect(() => {
    if (!visible) return;
    if ([...windows].some((other) => !isHeldBy(own, other)))
      reportFault('A window that an iPhone never shows', nearestFeature(captureOwnerStack() ?? ''));
    own.isFading = false;
    windows.add(own);
    return () => {
      own.isFading = animationType !== 'none';
      if (own.isFading) setTimeout(() => own.isFading && windows.delete(own), FADE_MS);
      else windows.delete(own);
    };
  }, [visible, animationType, own]);
  return visible && createElement(HolderContext, { value: own }, createElement('Modal', props));
}
jest.doMock('react-native/Libraries/Modal/Modal', () => ({ __esModule: true, default: PhoneWindow }));

/** Its spinner moves the whole list down, maybe under a finger. Only whoever pulls expects that. */
function PhoneRefreshControl({ refreshing, onRefresh, ...props }: RefreshControlProps) {
  const isPulled = useRef(false);
  useLayoutEffect(() => {
    if (refreshing && !isPulled.current)
      reportFault('A list that moves though nobody pulls', nearestFeature(captureOwnerStack() ?? ''));
    if (!refreshing) isPulled.current = false;
  }, [refreshing]);
  function pull() {
    isPulled.current = true;
    onRefresh?.();
  }
  return createElement('RCTRefreshControl', { ...props, refreshing, onRefresh: pull } as object);
}
jest.doMock('react-native/Libraries/Components/RefreshControl/RefreshControl', () => ({
  __esModule: true,
  default: PhoneRefreshControl,
}));

/** Where an animation has left its own, a plain opacity doesn't always reach the view. */
const isClear = ({ props, unstable_fiber: view }: NativeView) => {
  const { displayName } = Object(view?.return?.return?.type);
  return StyleSheet.flatten(props.style)?.opacity === 0 && !String(displayName).startsWith('Animated');
};

let isPageUp = false;

/** A page of the system's, which stands over the app's windows but under its overlays. The user soon closes it. */
const systemPage =
  <Answer>(name: string, answer: Answer) =>
  async () => {
    if (isPageUp) reportFault('A page of the system that an iPhone never answers, since another is up', name);
    isPageUp = true;
    await new Promise((resolve) => setTimeout(resolve, UNTIL_RENDERED_MS));
    setTimeout(() => {
      isPageUp = false;
    }, FADE_MS);
    const layers = viewsOfType('RNSFullWindowOverlay').flatMap((overlay) =>
      overlay.queryAll(() => true).slice(0, 1),
    );
    if (layers.some((layer) => isTouchable(layer) || !isClear(layer)))
      reportFault('A page of the system under a layer of the app', name);
    if ([...windows].some(({ isFading }) => isFading))
      reportFault('A page of the system that an iPhone never shows, since a window is closing', name);
    return answer;
  };
const ask = async () => ({ status: 'granted', granted: true, canAskAgain: true });
jest.doMock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: { Compatible: 'compatible' },
  getCameraPermissionsAsync: ask,
  requestCameraPermissionsAsync: ask,
  async launchImageLibraryAsync({ allowsEditing, preferredAssetRepresentationMode }: ImagePickerOptions) {
    if (allowsEditing || preferredAssetRepresentationMode === 'compatible')
      return systemPage('photos', PICKED)();
    reportFault('A photo in a form that few browsers show');
    return PICKED;
  },
}));
jest.doMock('expo-document-picker', () => ({
  getDocumentAsync: systemPage('files', { canceled: true, assets: null }),
}));
jest.doMock('expo-sharing', () => ({ shareAsync: systemPage('sharing', undefined) }));
jest.doMock('expo-web-browser', () => ({
  async openAuthSessionAsync(...page: [string, string]) {
    await systemPage('a sign-in page', undefined)();
    return signInOnPage(...page);
  },
}));

/** Under a sheet of Apple's the app is neither active nor in the background. */
async function underSheet<Answer>(use: () => Promise<Answer>) {
  become('inactive');
  return use().finally(() => become('active'));
}

jest.doMock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
  isAvailableAsync: async () => true,
  // Nobody but Lin has an account on this phone.
  signInAsync: () =>
    underSheet(async () => {
      const page = await fetch(`${SERVER}/site/apple/authorize?redirect_uri=${SERVER}`);
      const [, identityToken] = /id="lin" href="[^"]*id_token=([^&"]+)/.exec(await page.text()) ?? [];
      return { identityToken, fullName: null };
    }),
}));

Object.assign(jest.requireMock<object>('expo-iap'), {
  getPendingTransactionsIOS: async () => [],
  requestPurchase: () => underSheet(() => Promise.reject({ code: 'user-cancelled', message: 'Cancelled' })),
});

let isMixing = false;
let isSounding = false;
const keepers = new Set<object>();
afterEach(() => {
  isMixing = false;
  isSounding = false;
  keepers.clear();
});

/** The last sound silences the whole app, unless a player that has started keeps that from happening. */
function endSound() {
  if (isSounding && keepers.size === 0)
    reportFault('A sound whose end silences calls and rooms', nearestFeature(new Error().stack));
}
jest.doMock('expo-audio', () => ({
  createAudioPlayer(_source: unknown, options?: { keepAudioSessionActive?: boolean }) {
    const isKeeper = options?.keepAudioSessionActive;
    const player = {
      play() {
        if (!isMixing)
          reportFault("A sound that ends the user's own music", nearestFeature(new Error().stack));
        isSounding = true;
        if (isKeeper) keepers.add(player);
      },
      pause: () => isKeeper || endSound(),
      remove: () => keepers.delete(player) && endSound(),
    };
    return player;
  },
  async setAudioModeAsync({ interruptionMode }: { interruptionMode?: string }) {
    isMixing = interruptionMode === 'mixWithOthers';
  },
  getRecordingPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
  requestRecordingPermissionsAsync: ask,
}));
jest.doMock('expo-navigation-bar', () => jest.requireActual('expo-navigation-bar'));

// They leave the page by themselves, as a swipe does.
const LEAVING = /web-browser|reports\/pages\/ReportDetail/;

/** Never called: there is no such key. What it would close stays, and the swipe from the edge takes the whole page. */
function subscribeBackKey() {
  const holder = nearestFeature(new Error().stack);
  const check = () => {
    const pages = viewsOfType('RNSScreen').filter(({ props }) => 'gestureEnabled' in props);
    if (pages.at(-1)?.props.gestureEnabled !== false)
      reportFault('A swipe from the edge leaves the page, where Back would not', holder);
  };
  const timer = LEAVING.test(holder) ? undefined : setTimeout(check, UNTIL_RENDERED_MS);
  return () => clearTimeout(timer);
}
jest.doMock('@/platform/back-key', () => ({ subscribeBackKey }));
