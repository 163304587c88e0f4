/*
 * Shows the chosen analysis mode and charts as two chips in the call room. A new mode goes
 * straight to the composer store and comes back through the choice prop. Charts are picked on a
 * separate screen, for a pair or a single profile depending on the mode.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { ModeChip, ProfileChip } from '@/features/message-context/public/chips';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { roomStyles } from '../room/look';
import { useRealtimeCallComposerStore } from './composer.store';
import type { ChartChoice } from './use-chart-choice';

export function ChartChips({ choice: { modes, mode, isPair, profiles } }: { choice: ChartChoice }) {
  const [isMenuOpen, setMenuOpen] = useState(false);
  const navigateOnce = useNavigationSingleFlight();
  const selector = isPair ? '/realtime-call-pair-profile-selector' : '/realtime-call-single-profile-selector';

  return (
    <View style={roomStyles.row}>
      <ModeChip
        grey
        mode={mode}
        modes={modes}
        isMenuOpen={isMenuOpen}
        onPress={() => setMenuOpen(true)}
        onCloseMenu={() => setMenuOpen(false)}
        onSelect={(chosen) => {
          setMenuOpen(false);
          // Takes the setter from getState, so this component needs no subscription of its own to
          // the store.
          useRealtimeCallComposerStore.getState().setSelectedChatProfileMode(chosen);
        }}
      />
      <ProfileChip
        grey
        analytics="realtime-call.realtime_call_room"
        mode={mode}
        profiles={profiles}
        onPress={() => navigateOnce(() => router.push(selector))}
      />
    </View>
  );
}
