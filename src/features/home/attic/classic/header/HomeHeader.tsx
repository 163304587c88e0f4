/*
 * Renders the top bar of the home: an avatar that opens the points center, the current mode's name
 * with its menu, and optional search and profile buttons. The only state is whether the menu is
 * open. The selected mode belongs to the parent: a choice goes up through onFortuneModeSelect and
 * comes back as selectedFortuneMode, which changes the label.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import type { FortuneMode, FortuneModeOption } from '@/store/fortune-mode.store';
import { CircularBackgroundContainer } from '@/ui/look/CircularBackgroundContainer';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { search } from '@/ui/pictures/glyphs/search';
import { homeAssets } from '@/ui/pictures/images/home';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { FortuneModePopup } from './FortuneModePopup';

/**
 * Keyed by mode id and merged into the options when the popup is rendered. An id without an entry
 * here would add nothing, as spreading undefined is harmless, and its row would go by what the
 * option itself holds.
 */
const MODE_ICONS = {
  zodiac: { iconSource: homeAssets.fortuneModePopup.zodiac, iconSize: 20 },
  'eastern-fortune-telling': { iconSource: homeAssets.fortuneModePopup.eastMeta, iconSize: 20 },
  'islamic-calendar': { iconSource: homeAssets.fortuneModePopup.islamicCalendar, iconSize: 24 },
};

interface HomeHeaderProps {
  /**
   * Labels arrive already translated; this component only looks them up.
   */
  fortuneModeOptions: (FortuneModeOption & { label: string })[];
  /**
   * If no option has this id, the mode button shows an empty label and no menu row is marked as
   * selected.
   */
  selectedFortuneMode: FortuneMode;
  onFortuneModeSelect: (mode: FortuneMode) => void;
  onPointsCenterPress: () => void;
  onSearchPress: () => void;
  onProfilePress: () => void;
  /**
   * When false, search and profile disappear while the avatar and the mode menu stay, so the mode
   * can still be changed.
   */
  showRightActions?: boolean;
}

/**
 * The rest pattern gathers the four callbacks into actions, and each is handed to its button
 * unchanged.
 */
export function HomeHeader({
  fortuneModeOptions,
  selectedFortuneMode,
  showRightActions = true,
  ...actions
}: HomeHeaderProps) {
  const { t } = useTranslation('home');
  // Changed by the mode button and by the popup's onClose, which also follows a choice.
  const [isMenuOpen, setMenuOpen] = useState(false);
  // The popup is a child of the anchor view, so it hangs under the mode button and not under the
  // whole header. The anchor's zIndex lifts the open menu above the buttons that come after it,
  // and its flexShrink lets a long mode name be cut short before it pushes them out. The avatar's
  // hitSlop of 4 widens its 40-point circle to a 48-point touch target.
  return (
    <View style={styles.header}>
      <Pressable
        analytics="home.home_header.open_points_center"
        accessibilityRole="button"
        accessibilityLabel={t('header.pointsCenter')}
        hitSlop={4}
        onPress={actions.onPointsCenterPress}
      >
        <HomeDefaultAvatar />
      </Pressable>
      <View style={styles.anchor}>
        <Pressable
          analytics="home.home_header.toggle_fortune_mode_menu"
          accessibilityRole="button"
          accessibilityLabel={t('header.modeMenu')}
          aria-expanded={isMenuOpen}
          onPress={() => setMenuOpen(!isMenuOpen)}
          style={styles.mode}
        >
          <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.modeLabel}>
            {fortuneModeOptions.find(({ id }) => id === selectedFortuneMode)?.label ?? ''}
          </Text>
          <Glyph of={chevronDown} size={16} color={PALETTE.ink} />
        </Pressable>
        <FortuneModePopup
          options={fortuneModeOptions.map((option) => ({ ...option, ...MODE_ICONS[option.id] }))}
          selectedValue={selectedFortuneMode}
          visible={isMenuOpen}
          onSelect={actions.onFortuneModeSelect}
          onClose={() => setMenuOpen(false)}
        />
      </View>
      {showRightActions && (
        <View style={styles.actions}>
          <HomeSearchButton accessibilityLabel={t('header.search')} onPress={actions.onSearchPress} />
          <CircularBackgroundContainer
            analytics="home.circular_background_container.activate"
            accessibilityLabel={t('header.editProfile')}
            onPress={actions.onProfilePress}
          >
            <profileIcons.editUser width={24} height={24} />
          </CircularBackgroundContainer>
        </View>
      )}
    </View>
  );
}

export const HomeDefaultAvatar = () => (
  <View accessibilityRole="image" accessibilityLabel="Vere Zezo" style={styles.avatar}>
    <homeAssets.signInAvatar width={30} height={30} />
  </View>
);

/**
 * The analytics name comes after the spread props, so a caller can't replace it.
 */
export const HomeSearchButton = (props: { accessibilityLabel: string; onPress: () => void }) => (
  <CircularBackgroundContainer {...props} analytics="home.home_search_button.open_search">
    <Glyph of={search} size={24} color={PALETTE.inkSoft} />
  </CircularBackgroundContainer>
);

/**
 * The automatic left margin takes up the free space and pushes the actions to the right edge. The
 * avatar's radius of 20 is half its 40 points, which makes it a circle.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#E6D8FB',
  },
  anchor: { zIndex: 1, flexShrink: 1 },
  mode: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  modeLabel: { flexShrink: 1, color: PALETTE.ink },
  actions: { flexDirection: 'row', gap: 8, marginLeft: 'auto' },
});
