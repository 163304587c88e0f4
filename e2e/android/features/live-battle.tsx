import { expect, shows } from '@orlavo/android';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { battles } from '@/features/live-kit/battle/battle-state';
import { coHostStore } from '@/features/live-kit/hosts/co-host-state';
import { BattleSheets } from '@/features/live-streaming/battle/BattleSheets';
import { useBattleControl } from '@/features/live-streaming/battle/use-battle-control';
import { ToastHost } from '@/ui/overlays/ToastHost';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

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
  let foot: Awaited<ReturnType<typeof see>> | null = await see('Cancel starting PK');
  while (foot && !StyleSheet.flatten(foot.props.style)?.paddingBottom) foot = foot.parent;
  expect(StyleSheet.flatten(foot?.props.style).paddingBottom).toBeGreaterThan(
    initialWindowMetrics?.insets.bottom ?? 0,
  );
  await press('live-battle-duration-600');
  await press('live-battle-invite');
  // Nobody is logged in.
  await see('PK is temporarily unavailable');
  await seeNo('live-battle-waiting');
  battles.store.setState('live-1', { currentBattleInfo: { battleID: 'battle-1' } });
  await press('PK');
  await see('End PK');
});
