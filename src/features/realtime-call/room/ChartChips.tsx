/*
 * Renders two chips side by side: one opens a menu of chart modes, the other a page for picking
 * the profiles to read. The current choice comes in as a prop, and a new mode is written to the
 * composer store, not kept here. The component's own state is just whether the menu is open. The
 * profile picker is a route, so its result doesn't come back through a callback here.
 */
import { chatBaziAnalysisModes, chatZodiacAnalysisModes } from '@orlavo/shared-types/chat';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import { ChartModeChip } from '@/ui/ChartModeChip';
import { ChartModeMenu } from '@/ui/ChartModeMenu';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { chevronForward } from '@/ui/glyphs/chevron-forward';
import { personOutline } from '@/ui/glyphs/person-outline';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';
import { type CallChartMode, useRealtimeCallComposerStore } from './composer.store';
import { roomStyles } from './look';
import type { ChartChoice } from './use-chart-choice';

/**
 * Zodiac modes come first, then Bazi. The same list fills the menu and checks what the menu
 * returns, so a mode added to either shared list shows up in both places and needs a label under
 * `chartModes`.
 */
const MODES = [...chatZodiacAnalysisModes, ...chatBaziAnalysisModes];
// That of the mode's chip beside it.
const CHIP_GLASS = '#FFFFFF4D';

export function ChartChips({ choice: { mode, isPair, profiles, key } }: { choice: ChartChoice }) {
  const { t } = useTranslation('party');
  // The menu is given this ref to place itself by. The view it points to is marked
  // `collapsable={false}`, since Android may otherwise flatten a plain wrapper away and leave
  // nothing to measure.
  const anchor = useRef<View>(null);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const navigateOnce = useNavigationSingleFlight();

  const labelOf = (id: CallChartMode) => t(`detail.textChat.composer.chartModes.${id}`);
  // A choice without a key shows a prompt, for a pair or for one profile. With a key, the display
  // names are joined by a translated separator, and a single profile gives just its name.
  const profileLabel = key
    ? profiles.map(getUserProfileDisplayName).join(t('detail.textChat.openChartProfileSeparator'))
    : t(`detail.textChat.composer.${isPair ? 'selectProfilePair' : 'selectProfile'}`);
  // The route follows the mode: one that compares two people opens the pair selector.
  const selector = isPair ? '/realtime-call-pair-profile-selector' : '/realtime-call-single-profile-selector';

  // The menu hands back a plain string. Looking it up in MODES narrows it to a known mode, and an
  // id that isn't in the list is stored as null.
  function choose(id: string) {
    setMenuOpen(false);
    useRealtimeCallComposerStore
      .getState()
      .setSelectedChatProfileMode(MODES.find((each) => each === id) ?? null);
  }

  return (
    <View style={roomStyles.row}>
      <View ref={anchor} collapsable={false} style={styles.half}>
        <ChartModeChip
          mode={mode}
          label={labelOf(mode)}
          accessibilityLabel={t('detail.textChat.composer.chartModeButton')}
          onPress={() => setMenuOpen(true)}
          variant="grey"
        />
      </View>
      <View style={styles.half}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={profileLabel}
          analytics="realtime-call.realtime_call_room.open_profile_picker"
          hitSlop={6}
          onPress={() => navigateOnce(() => router.push(selector))}
          style={[roomStyles.row, styles.profile]}
        >
          <Glyph of={personOutline} size={14} color={PALETTE.white} />
          <Text variant="caption1" numberOfLines={1} style={[roomStyles.text, styles.half]}>
            {profileLabel}
          </Text>
          <Glyph of={chevronForward} size={14} color={PALETTE.white} />
        </Pressable>
      </View>
      <ChartModeMenu
        anchorRef={anchor}
        options={MODES.map((id) => ({ id, label: labelOf(id) }))}
        selectedMode={mode}
        onSelect={choose}
        onClose={() => setMenuOpen(false)}
        variant="grey"
        visible={isMenuOpen}
      />
    </View>
  );
}

/**
 * With `minWidth: 0` a half can become narrower than its text, so a long name is cut to one line
 * instead of pushing the other chip aside.
 */
const styles = StyleSheet.create({
  half: { flex: 1, minWidth: 0 },
  profile: {
    minHeight: 32,
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: CHIP_GLASS,
    backgroundColor: CHIP_GLASS,
  },
});
