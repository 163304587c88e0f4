/*
 * Pins a gradient button to the right edge above the tab bar; pressing it opens the creation of a
 * live room. Its distance from the bottom is worked out on each render from the safe area, the tab
 * bar and whether a room's pill is in view.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openLiveRoomCreation } from '@/features/live-room/public/create-room';
import { PILL_HEIGHT, useIsPillInView } from '@/features/rooms/public/pill-in-view';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { getFloatingTabBarTopOffset } from '@/ui/page/tab-bar-metrics';
import { partyTabIcons } from '@/ui/pictures/images/party-tab-icons';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';

/**
 * Space under the button. With the pill in view it rests at the tab bar's offset + 24 +
 * PILL_HEIGHT, otherwise at the offset + 24.
 */
const GAP = 24;

/** Floats over the rooms, and leads to a broadcast of one's own. */
export function PartyLiveButton() {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  const navigateOnce = useNavigationSingleFlight();
  // A minimised room lies where the button would.
  const lift = useIsPillInView() ? PILL_HEIGHT : 0;
  return (
    <View style={[styles.place, { bottom: getFloatingTabBarTopOffset('android', bottom) + GAP + lift }]}>
      <GradientActionButton
        analytics="party.party_feed.open_create_room"
        accessibilityLabel={`${t('roomTypes.live')}: ${t('a11y.createStory')}`}
        colors={[PALETTE.brand, PALETTE.brandVivid]}
        gradientStyle={styles.button}
        onPress={() => navigateOnce(openLiveRoomCreation)}
        pressedScale={0.95}
        testID="party-fixed-live-button"
      >
        <partyTabIcons.liveCreateIcon width={24} />
        <Text variant="subhead" weight="semiBold" style={styles.label}>
          {t('roomTypes.live')}
        </Text>
      </GradientActionButton>
    </View>
  );
}

/**
 * The wrapper has a right edge but no left or width, so the button is as wide as its content. The
 * shadow is drawn on the wrapper, which is why it needs a radius too: 24 is more than half of the
 * 44 minimum height, so the ends are fully round.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 16,
    borderRadius: 24,
    boxShadow: '0 6px 18px rgba(75, 28, 156, 0.35)',
  },
  button: { minHeight: 44, gap: 6 },
  label: { color: PALETTE.white },
});
