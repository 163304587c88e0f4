import { expect, test } from '@jest/globals';
import { useEffect } from 'react';
import { View } from 'react-native';
import { LIN } from '../cases';
import { SERVER } from './network';
import { onDemand } from './on-demand';
import { withPhone } from './phone';

function Throwing(): never {
  throw new Error('broken');
}

function Doing({ work }: { work: () => unknown }) {
  useEffect(() => void work(), [work]);
  return null;
}

const count = 0;
const failToLoad = () => onDemand(() => require('./no-such-file'))().catch(() => {});

test.each([
  ['a throw', <Throwing key="" />, /An error.*broken/s],
  ['a warning', <Doing key="" work={() => console.warn('careful')} />, /A warning: careful/],
  ['a bare text', <View key="">{count && <View />}</View>, /A bare text: "0" in a View/],
  ["a browser's global", <Doing key="" work={() => window.localStorage?.length} />, /global: localStorage/],
  ['code that fails to load', <Doing key="" work={failToLoad} />, /could not be loaded/],
  ['a request that nothing answers', <Doing key="" work={() => fetch(`${SERVER}/api/none`)} />, /no route/],
])('fails on %s', async (_, shown, fault) => {
  await expect(withPhone({ as: LIN.phoneNumber }, ({ show }) => show(shown))).rejects.toThrow(fault);
});
