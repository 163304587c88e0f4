// What stands in for the phone's native side: a library's own mock where it has one, otherwise the least that works.
import 'react-native-gesture-handler/jestSetup';
import { jest } from '@jest/globals';
import { Dimensions, Linking, NativeModules } from 'react-native';
import './app-state';
import { reportFault, watchBrowserGlobals, watchConsole } from './faults';
import { fetch, SERVER, WebSocket } from './network';
import { onDemand } from './on-demand';

for (const [name, value] of Object.entries(outside.settings))
  process.env[name] = value.startsWith('/') ? SERVER + value : value;
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
process.env.EXPO_ROUTER_IMPORT_MODE = 'sync';

const FRAME_MS = 16;
type Listener = (event: object) => void;
const globals = {
  // The app renders when it likes, and a case waits for what it expects.
  IS_REACT_ACT_ENVIRONMENT: false,
  fetch,
  WebSocket,
  onDemand,
  requestAnimationFrame: (work: (time: number) => void) =>
    setTimeout(() => work(performance.now()), FRAME_MS),
};
for (const [name, value] of Object.entries(globals))
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });

// The preset's would keep a record of each call.
performance.now = Date.now;

// The user allows what the app asks for.
NativeModules.PermissionsAndroid = {
  checkPermission: async () => false,
  requestPermission: async () => 'granted',
};

// Some app takes every link. The preset's own give back no promise.
Object.assign(Linking, { openURL: async () => {}, openSettings: async () => {} });

// The preset searches every file on the stack for its own stand-in, whenever a module is asked for.
const nativeModules = require('expo-modules-core');
const { requireOptionalNativeModule } = nativeModules;
const foundModules = new Map<string, unknown>();
Object.assign(nativeModules, {
  requireOptionalNativeModule(name: string) {
    if (!foundModules.has(name)) foundModules.set(name, requireOptionalNativeModule(name));
    return foundModules.get(name);
  },
});

// A phone is given each frame before the animation begins. What goes on for longer has to be a loop.
const MOST_FRAMES = 60 * 60;
NativeModules.NativeAnimatedModule.startAnimatingNode.mockImplementation(
  (
    _animation: number,
    _node: number,
    { frames = [], toValue }: { frames?: number[]; toValue?: number },
    end: (result: object) => void,
  ) => {
    if (frames.length > MOST_FRAMES)
      reportFault('An animation too long for a phone', `${frames.length} frames`);
    // By the value the app learns where its view has come to.
    setTimeout(() => end({ finished: true, value: toValue }), FRAME_MS);
  },
);

const display = { width: 390, height: 844, scale: 3, fontScale: 1 };
Dimensions.set({ window: display, screen: display });
// Everything lies at the top, and menus open there.
jest
  .requireActual<{ default: Record<string, jest.Mock<(tell: (...box: number[]) => void) => void>> }>(
    '@react-native/jest-preset/jest/MockNativeMethods',
  )
  .default.measureInWindow?.mockImplementation((tell) => tell(0, 0, display.width, 40));
watchConsole();
watchBrowserGlobals();

jest.mock('expo/fetch', () => ({ fetch: globalThis.fetch }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => {
  const mock = require('react-native-safe-area-context/jest/mock').default;
  // Three buttons. The router's own provider would say that nothing is covered, because this is a test.
  Object.assign(mock.initialWindowMetrics, {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 24, right: 0, bottom: 48, left: 0 },
  });
  return {
    ...mock,
    SafeAreaProvider: ({ children }: { children: unknown }) => mock.SafeAreaProvider({ children }),
  };
});
// The preset's own forgets what it holds.
jest.mock('react-native/Libraries/Components/RefreshControl/RefreshControl', () => {
  const { createElement } = require('react');
  return { __esModule: true, default: (props: object) => createElement('RCTRefreshControl', props) };
});
jest.mock('@gorhom/bottom-sheet', () => {
  const mock = require('@gorhom/bottom-sheet/mock');
  const { createElement } = require('react');
  const isAndroid = require('react-native').Platform.OS === 'android';
  // On Android its lists take no `refreshControl`.
  const BottomSheetScrollView = ({ refreshControl, ...props }: { refreshControl?: unknown }) =>
    createElement(mock.BottomSheetScrollView, isAndroid ? props : { ...props, refreshControl });
  return { __esModule: true, ...mock, BottomSheetScrollView };
});
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

jest.mock('react-native-reanimated', () => {
  const mock = require('react-native-reanimated/mock');
  const { useState } = require('react');
  return {
    ...mock,
    // The mock's own gives back nothing, and cards would turn by "NaNdeg".
    interpolate: jest.requireActual<{ interpolate: unknown }>('react-native-reanimated/src/interpolation')
      .interpolate,
    // The mock's own makes a new value at every render, which no effect that depends on it would survive.
    useSharedValue: (first: unknown) => useState(() => mock.useSharedValue(first))[0],
    useFrameCallback: () => useState({ setActive() {}, isActive: false })[0],
    useReducedMotion: () => false,
  };
});

jest.mock('@shopify/react-native-skia', () => {
  const mock = require('@shopify/react-native-skia/lib/module/mock').Mock(
    Reflect.get(globalThis, 'CanvasKit'),
  );
  // Without a decoded picture nothing that is drawn with one would be rendered.
  const picture = mock.Skia.Surface.Make(1, 1).makeImageSnapshot();
  const { createElement, useImperativeHandle } = require('react');
  const redraw = jest.fn();
  const Canvas = ({ ref, ...props }: { ref?: unknown }) => {
    useImperativeHandle(ref, () => ({ redraw }));
    return createElement('Canvas', props);
  };
  return { ...mock, Canvas, redraw, useImage: (file: unknown) => (file ? picture : null) };
});

// Without it the key-value store mocks itself.
jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle, useReducer } = require('react');
  const { reportFault } = require('./faults');
  // Whatever loads its page anew is another view here.
  const WebView = ({ ref, ...props }: { ref?: unknown; renderError?: unknown; onError?: Listener }) => {
    const [life, reload] = useReducer((count: number) => count + 1, 0);
    useImperativeHandle(ref, () => ({ reload, goBack() {}, postMessage() {} }), []);
    const onError: Listener = (event) => {
      if (!props.renderError) reportFault("A failure in the library's own words, under the app's");
      props.onError?.(event);
    };
    return createElement('WebView', { ...props, onError, key: life });
  };
  return { __esModule: true, default: WebView, WebView };
});
jest.mock('expo-apple-authentication', () => ({ isAvailableAsync: async () => false }));
jest.mock('expo-audio', () => ({
  createAudioPlayer(_source: unknown, options?: { keepAudioSessionActive?: boolean }) {
    if (options?.keepAudioSessionActive)
      require('./faults').reportFault("A sound that holds back the user's own music after its end");
    return { play() {}, pause() {}, remove() {} };
  },
  setAudioModeAsync: async () =>
    require('./faults').reportFault('A sound that moves a call to the loudspeaker'),
}));
jest.mock('expo-web-browser', () => ({
  openAuthSessionAsync: (...page: [string, string]) => require('./sign-in-page').signInOnPage(...page),
}));
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: {} }));
jest.mock('expo-camera', () => {
  const ask = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  return {
    Camera: { getCameraPermissionsAsync: ask, requestCameraPermissionsAsync: ask },
    CameraView: 'CameraView',
  };
});
jest.mock('expo-file-system/legacy', () => ({
  ...jest.requireActual<object>('expo-file-system/legacy'),
  cacheDirectory: 'file:///cache/',
  writeAsStringAsync: async () => {},
  deleteAsync: async () => {},
}));
jest.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => new Uint8Array(await (await require('./network').fetch('file:')).arrayBuffer());
    async write() {}
  },
}));
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => require('./network').PICKED,
}));
jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: async () => ({ granted: true }),
  saveToLibraryAsync: async () => {},
}));
jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle() {}, setHidden() {} } }));
// The cheapest phone that people have.
jest.mock('expo-device', () => ({ ...jest.requireActual<object>('expo-device'), totalMemory: 3e9 }));
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-MY', regionCode: 'MY' }] }));

jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions() {},
  hide() {},
}));

jest.mock('expo-application', () => ({
  applicationId: 'tech.orlavo.app',
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  getInstallReferrerAsync: async () => '',
}));

jest.mock('expo-network', () => {
  const { getNetworkState, watchNetwork } = jest.requireActual<typeof import('./network')>('./network');
  const { useSyncExternalStore } = jest.requireActual<typeof import('react')>('react');
  return {
    getNetworkStateAsync: async () => getNetworkState(),
    useNetworkState: () => useSyncExternalStore((listener) => watchNetwork(listener).remove, getNetworkState),
    addNetworkStateListener: watchNetwork,
  };
});

jest.mock('expo-crypto', () => {
  const { randomBytes, randomUUID } = require('node:crypto');
  return { randomUUID, getRandomBytes: (count: number) => new Uint8Array(randomBytes(count)) };
});

jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 'afterFirstUnlockThisDeviceOnly';
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    getItem: (key: string) => secrets.get(key) ?? null,
    setItem(key: string, value: string, options?: { keychainAccessible?: string }) {
      if (options?.keychainAccessible !== AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY)
        console.warn(`${key} could be read on another device, or not while this one is locked`);
      secrets.set(key, value);
    },
    deleteItemAsync: async (key: string) => void secrets.delete(key),
  };
});

// A store that prices everything, and whose sheet the user always closes.
jest.mock('expo-iap', () => ({
  initConnection: async () => true,
  fetchProducts: async ({ skus }: { skus: string[] }) =>
    skus.map((id) => ({ id, displayPrice: 'RM 9.90', currency: 'MYR', price: 9.9 })),
  getAvailablePurchases: async () => [],
  purchaseUpdatedListener: () => ({ remove() {} }),
  purchaseErrorListener: () => ({ remove() {} }),
  requestPurchase: () => Promise.reject({ code: 'user-cancelled', message: 'Cancelled' }),
}));

jest.mock('@/platform/foreground-service', () => ({
  foregroundService: { startForegroundService: async () => true, stopForegroundService: async () => true },
}));
jest.mock('@/platform/foreground-service/voice-room', () => ({
  startVoiceRoomForegroundService: async () => {},
  stopVoiceRoomForegroundService: async () => {},
  setVoiceRoomNotificationChannelName: async () => {},
  hasVoiceRoomForegroundService: () => require('react-native').Platform.OS === 'android',
}));

// Notifications are allowed, and the tray stays empty. A case sends one as this event.
jest.mock('expo-notifications', () => {
  const { DeviceEventEmitter } = require('react-native');
  return {
    AndroidImportance: { DEFAULT: 5, HIGH: 6, MAX: 7 },
    addNotificationReceivedListener: (listener: Listener) =>
      DeviceEventEmitter.addListener('onDidReceiveNotification', listener),
    addNotificationResponseReceivedListener: () => ({ remove() {} }),
    getLastNotificationResponse: () => null,
    getNotificationChannelsAsync: async () => [],
    getPermissionsAsync: async () => ({ granted: true }),
    getPresentedNotificationsAsync: async () => [],
    setNotificationChannelAsync: async () => null,
    setNotificationHandler() {},
  };
});
