import { createAudioPlayer } from 'expo-audio';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { type ReactNode, useEffect } from 'react';
import { Animated, Modal, Platform, RefreshControl, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { subscribeBackKey } from '@/platform/back-key';
import { expect, inOneWorld, LIN } from '../cases';
import { SERVER } from './network';
import { onDemand } from './on-demand';
import { withPhone } from './phone';
import { rules } from './rules';

function Throwing(): never {
  throw new Error('broken');
}

function Doing({ work }: { work: () => unknown }) {
  useEffect(() => void work(), [work]);
  return null;
}

const floatForHours = () =>
  Animated.timing(new Animated.Value(0), { toValue: 1, duration: 10_000_000, useNativeDriver: true }).start();
function playBriefly() {
  const player = createAudioPlayer(0, { keepAudioSessionActive: true });
  player.play();
  player.remove();
}
const failToLoad = () => onDemand(() => require('./no-such-file'))().catch(() => {});

const count = 0;
const broken: [string, ReactNode, RegExp][] = [
  ['a throw', <Throwing key="" />, /An error.*broken/s],
  ['a bare text', <View key="">{count && <View />}</View>, /must be rendered within a <Text>/],
  ['a warning', <Doing key="" work={() => console.warn('careful')} />, /A warning: careful/],
  ["a browser's global", <Doing key="" work={() => window.localStorage?.length} />, /global: localStorage/],
  ['an animation of hours', <Doing key="" work={floatForHours} />, /too long for a phone/],
  ['code that fails to load', <Doing key="" work={failToLoad} />, /could not be loaded/],
  ['a request that nothing answers', <Doing key="" work={() => fetch(`${SERVER}/api/none`)} />, /no route/],
];

if (Platform.OS === 'ios')
  broken.push(
    ['a second window', [<Modal key="first" />, <Modal key="second" />], /never shows/],
    [
      'photos under a layer',
      <FullWindowOverlay key="">
        <Doing work={() => launchImageLibraryAsync({ allowsEditing: true })} />
        <View />
      </FullWindowOverlay>,
      /under a layer/,
    ],
    [
      'a photo as an iPhone keeps it',
      <Doing key="" work={() => launchImageLibraryAsync({})} />,
      /few browsers/,
    ],
    ['a swipe where Back does less', <Doing key="" work={() => subscribeBackKey(() => true)} />, /A swipe/],
    ['a list that moves by itself', <RefreshControl key="" refreshing />, /nobody pulls/],
    ['a sound that silences a call', <Doing key="" work={playBriefly} />, /silences calls/],
  );

for (const { breaches } of rules)
  for (const [what, [breach, fault]] of Object.entries(breaches))
    broken.push([what, typeof breach === 'function' ? <Doing key="" work={breach} /> : breach, fault]);

for (const [what, shown, fault] of broken)
  inOneWorld(`fails on ${what}`, () =>
    expect(withPhone({ as: LIN.phoneNumber }, ({ show }) => show(shown))).rejects.toThrow(fault),
  );
