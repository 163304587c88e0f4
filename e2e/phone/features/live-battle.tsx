/*
 * Walks a host through the way into a PK battle and out of it. What the PK button leads to depends
 * on state that the test writes between presses: no connected host brings a hint, one connected
 * host brings the start sheet, and a current battle brings its end. The steps therefore build on
 * each other and can't change places.
 */
import { expect, shows } from '@orlavo/phone';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { battles } from '@/features/live-kit/battle/battle-state';
import { coHostStore } from '@/features/live-kit/hosts/co-host-state';
import { BattleSheets } from '@/features/live-room/battle/BattleSheets';
import { useBattleControl } from '@/features/live-room/battle/use-battle-control';
import { ToastHost } from '@/ui/overlays/ToastHost';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { measureFoot } from '../harness/views';

function Host() {
  const control = useBattleControl({ liveID: 'live-1', ownUserID: 'me', server: undefined });
  return (
    <>
      <Pressable onPress={control.open}>
        <Text>PK</Text>
      </Pressable>
      <BattleSheets control={control} isActive />
      <ToastHost />
    </>
  );
}

shows('the way into a battle and out of it', <Host />, async ({ press, see, seeNo }) => {
  await press('PK');
  await see('Connect with another host first');
  coHostStore.setState('live-1', { connected: [{ userID: 'ana', liveID: 'live-2' }] });
  await press('PK');
  // It stands last, above the phone's own buttons.
  const { bottom = 0 } = initialWindowMetrics?.insets ?? {};
  // Where the phone reports no insets, bottom is 0 and any positive measure passes.
  expect(measureFoot(await see('Cancel starting PK'))).toBeGreaterThan(bottom);
  await press('live-battle-duration-600');
  await press('live-battle-invite');
  // Nobody is logged in.
  await see('PK is temporarily unavailable');
  await seeNo('live-battle-waiting');
  // The invitation failed, so the running battle is put into the store by hand.
  battles.store.setState('live-1', { currentBattleInfo: { battleID: 'battle-1' } });
  await press('PK');
  await see('End PK');
});
