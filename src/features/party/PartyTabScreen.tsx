/*
 * Shows a placeholder and lays the entry to running consultations over it, as long as a route into
 * them can be worked out from the loaded items.
 */
import { router, useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  OngoingConsultationsEntry,
  resolveOngoingConsultationsEntryRoute,
  useOngoingConsultations,
} from '@/features/master-chat/public/ongoing';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';

/** The rooms aren't built yet. The way back into the running consultations is here already. */
export function PartyTabScreen() {
  const { top } = useSafeAreaInsets();
  const navigateOnce = useNavigationSingleFlight();
  // The hook is told whether the screen has focus. Without data the list is empty, and the entry
  // depends on the route resolved from it.
  const items = useOngoingConsultations(useIsFocused()).data?.items ?? [];
  const route = resolveOngoingConsultationsEntryRoute(items);
  return (
    <>
      <PlaceholderScreen isTab />
      {route && (
        <View style={[styles.entry, { top: top + 8 }]}>
          <OngoingConsultationsEntry
            count={items.length}
            onPress={() => navigateOnce(() => router.navigate(route))}
          />
        </View>
      )}
    </>
  );
}

/**
 * Lies over the placeholder without taking space from it. The top is set inline, since it depends
 * on the device: an inset of 47 puts it at 55.
 */
const styles = StyleSheet.create({ entry: { position: 'absolute', left: 16, right: 16 } });
