/*
 * Checks what the platform modules make of a phone's answers, with the native modules replaced by
 * mocks. The mocks read from and write to one mutable `phone` object, which a test sets before it
 * asks. Each test imports its module in its own body and finds the mocks in place. Loaded modules
 * and `phone` are shared from test to test, so whatever a test changes has to be set back.
 */
import sharp from 'sharp';
import { beforeEach, expect, test, vi } from 'vitest';

// What phones tell otherwise than a browser, or than their own documentation.
const phone = vi.hoisted(() => ({
  Platform: { OS: 'android', Version: 34 },
  getItem: vi.fn(),
  localeIdentifier: '',
  launchImageLibraryAsync: vi.fn(),
  file: new Uint8Array(),
  Linking: { openSettings: vi.fn(), sendIntent: vi.fn() },
  isSounding: false,
  PermissionsAndroid: { PERMISSIONS: {}, check: async () => false, request: vi.fn() },
}));
// The spread copies values once, but `Platform` stays the same object, so a test may change its
// fields. `localeIdentifier` is a plain string, and a later change shows only because
// `getConstants` hands out `phone` itself.
vi.mock('react-native', () => ({
  ...phone,
  AppState: { addEventListener: () => ({ remove() {} }) },
  I18nManager: { getConstants: () => phone },
}));
vi.mock('expo-secure-store', () => ({
  getItem: phone.getItem,
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'here',
}));
vi.mock('expo-application', () => ({
  applicationId: null,
  nativeApplicationVersion: null,
  nativeBuildVersion: null,
}));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => null }));
vi.mock('expo-audio', () => ({
  createAudioPlayer: () => ({
    play() {
      phone.isSounding = true;
    },
    pause() {
      phone.isSounding = false;
    },
    // Leaves `isSounding` as it is, so a stop that removes the player without pausing it would
    // fail the test below.
    remove() {},
  }),
}));
vi.mock('expo-device', () => ({ totalMemory: 3e9, manufacturer: null }));
vi.mock('expo-localization', () => ({}));
vi.mock('expo-network', () => ({
  useNetworkState: () => ({ isConnected: true, isInternetReachable: false }),
}));
// Whatever its path, a file reads and writes the same bytes, so a test finds in `phone.file` what
// was written back.
vi.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => phone.file;
    async write(bytes: Uint8Array<ArrayBuffer>) {
      phone.file = bytes;
    }
  },
}));
vi.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: phone.launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode: { Compatible: 'compatible' },
}));

// The test of the start clock turns the phone into an iPhone. The others count on Android.
beforeEach(() => {
  phone.Platform.OS = 'android';
});

test('takes a secret whose key the phone has lost for missing', async () => {
  const { secureStore } = await import('./secure-store/index.ts');
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  phone.getItem.mockImplementation(() => {
    throw new Error('Could not decrypt the value');
  });
  expect(secureStore.get('device')).toBe(null);
  // The answers for one time go first, in order: one read fails, the next gives the value. A
  // single `get` has to use up both, so it must read again after a failure.
  phone.getItem.mockImplementationOnce(() => {
    throw new Error('Busy');
  });
  phone.getItem.mockReturnValueOnce('id 1');
  expect(secureStore.get('device')).toBe('id 1');
});

// `in` is the old code for Indonesian, which Android still tells. Only the language is changed:
// the region `IN` in `en_IN` stays.
test.each([
  ['in_ID', 'id_ID'],
  ['in', 'id'],
  ['en_IN', 'en_IN'],
])('runs in the language of %s', async (told, locale) => {
  const { getRunningAppLocale } = await import('./app-info/index.ts');
  phone.localeIdentifier = told;
  expect(getRunningAppLocale()).toBe(locale);
});

test('reckons no start from a clock that stands still while an iPhone sleeps', async () => {
  const { getRuntimeStartTime } = await import('./start-clock/index.ts');
  vi.stubGlobal('performance', { rnStartupTiming: { startTime: 5 } });
  expect(getRuntimeStartTime()).toBe(5);
  phone.Platform.OS = 'ios';
  expect(getRuntimeStartTime()).toBe(undefined);
  vi.unstubAllGlobals();
});

/**
 * Degrees, minutes and seconds as fractions, here 3 degrees and 8 minutes north.
 */
const GPS = { IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '3/1 8/1 0/1' } };
const drawPhoto = (type: 'jpeg' | 'png') =>
  sharp({ create: { width: 4, height: 2, channels: 3, background: '#C08AFF' } }).toFormat(type);

async function findPhotosClosed() {
  const { loadImagePicker } = await import('./file-picker/index.ts');
  const { isSystemPageUp } = await import('./modal/system-page');
  // Those that were open last go a moment after their answer.
  await expect.poll(isSystemPageUp).toBe(false);
  return loadImagePicker();
}

// The ending of the copy, the type that the picker tells, and the type that the bytes really have.
// The last one decides: a JPEG told as `image/webp` comes out as `Moon.jpeg` with `image/jpeg`.
test.each([
  ['jpeg', 'image/heic', 'jpeg'],
  // The library writes a JPEG into it.
  ['webp', 'image/webp', 'jpeg'],
  ['png', 'image/png', 'png'],
] as const)(
  'hands on the copy of a picture, and not where it was taken: %s for %s',
  async (ending, mimeType, type) => {
    const pickImage = await findPhotosClosed();
    const uri = `file:///cache/1.${ending}`;
    // These describe the picture in the album. The size must give way to that of the cleaned copy.
    const original = { fileName: 'Moon.HEIC', mimeType, fileSize: 30_000_000 };
    phone.launchImageLibraryAsync.mockResolvedValue({ assets: [{ uri, ...original }] });
    phone.file = new Uint8Array(await drawPhoto(type).withExif(GPS).toBuffer());
    // Makes sure that there is something to remove, or the comparison below would prove nothing.
    expect((await sharp(phone.file).metadata()).exif).toBeDefined();

    const picked = await pickImage({ square: false });
    // The same drawing made without a place. Equal bytes mean that the metadata is gone and the
    // picture itself is untouched.
    const plain = await drawPhoto(type).toBuffer();
    expect(Buffer.from(phone.file).equals(plain)).toBe(true);
    expect(picked).toEqual({
      uri,
      fileName: `Moon.${type}`,
      mimeType: `image/${type}`,
      fileSize: plain.length,
    });
  },
);

test('opens one album at a time, and the next while the photo from the first is still coming', async () => {
  const { touchesUnderPages } = await import('./modal/system-page');
  const pickImage = await findPhotosClosed();
  vi.useFakeTimers();
  // Drops the answer left by the test before. The promise never settles, like a photo that never
  // arrives.
  phone.launchImageLibraryAsync.mockReset().mockReturnValue(new Promise(() => {}));
  // A touch that reaches the app's own views comes first, as it does when somebody taps the
  // button.
  const tap = () => {
    touchesUnderPages.onStartShouldSetResponderCapture();
    return pickImage({ square: false });
  };
  void tap();
  expect(await tap()).toBe(null);
  expect(phone.launchImageLibraryAsync).toHaveBeenCalledOnce();
  // The first photo is still pending, so only the time that has passed can let the second tap
  // through.
  vi.advanceTimersByTime(5000);
  void tap();
  expect(phone.launchImageLibraryAsync).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});

test('takes a network whose system has not reached its own test address for one', async () => {
  const { useIsOffline } = await import('./network-state/index.ts');
  // The hook can be called outside a component, since the mocked `useNetworkState` is a plain
  // function.
  expect(useIsOffline()).toBe(false);
});

test('ends a sound that is stopped halfway', async () => {
  const { playOnce } = await import('./looping-sound/index.ts');
  const stop = playOnce('https://media.orlavo.example/gift.mp3');
  // The player may start only after `playOnce` has returned, so the test waits for the sound
  // before it stops it.
  await expect.poll(() => phone.isSounding).toBe(true);
  stop();
  expect(phone.isSounding).toBe(false);
});

// The answers are given to one request after the other. `never_ask_again` counts as blocked only
// when a second request hears it too: followed by `granted`, it was just a closed question.
test.each([
  ['closed with Back', ['never_ask_again', 'granted'], 'granted'],
  ['refused for good', ['never_ask_again', 'never_ask_again'], 'blocked'],
  ['refused', ['denied'], 'denied'],
])('hears a question for the microphone that is %s', async (_how, answers, permission) => {
  const { askSystem } = await import('./media/system-permission.android.ts');
  for (const answer of answers) phone.PermissionsAndroid.request.mockResolvedValueOnce(answer);
  expect(await askSystem('microphone', true)).toBe(permission);
});

test('counts a small Android phone as short of memory', async () => {
  // The mocked device has 3e9 bytes in all.
  const { isMemoryShort } = await import('./memory-warning/index.ts');
  expect(isMemoryShort).toBe(true);
});

test("opens an old Android's settings where its page for notifications would close at once", async () => {
  // The last version before Android had a settings page for one app's notifications, which came
  // with 26.
  phone.Platform.Version = 25;
  const { notificationSettings } = await import('./push/settings.ts');
  await notificationSettings.open();
  expect(phone.Linking.openSettings).toHaveBeenCalled();
  // `beforeEach` sets back the system's name alone.
  phone.Platform.Version = 34;
});
