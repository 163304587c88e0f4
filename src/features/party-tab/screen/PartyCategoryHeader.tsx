/*
 * Draws the bar over the party tab, with the category tabs and a round search button beside them.
 * It holds no state: the active category comes in as a prop, and a new choice or a press on search
 * goes out through the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RoomCategory } from '@/features/rooms/public/categories';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { search } from '@/ui/pictures/glyphs/search';
import { Pressable } from '@/ui/press/Pressable';
import { MASTER } from './party-categories';
import { TopNavigationTabs } from './TopNavigationTabs';

interface PartyCategoryHeaderProps {
  /**
   * Each labelKey is translated twice, once as the visible label and once inside the phrase for
   * screen readers.
   */
  categories: readonly RoomCategory[];
  /**
   * Also names the search button for screen readers: MASTER gives a11y.searchMaster, every other
   * id a11y.searchParty.
   */
  activeCategoryId: string;
  /**
   * Gets the id of the category, which the tabs carry as their value.
   */
  onCategoryChange: (id: string) => void;
  onSearchPress: () => void;
}

export function PartyCategoryHeader({
  categories,
  activeCategoryId,
  onCategoryChange,
  onSearchPress,
}: PartyCategoryHeaderProps) {
  const { t } = useTranslation('party');
  // Keeps the tabs clear of the status bar: an inset of 47 gives 47 + 16 = 63 of padding above
  // them.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + 16 }]} testID="party-category-header">
      <TopNavigationTabs
        analytics="party.party_category_header.select_category"
        items={categories.map(({ id, labelKey }) => ({
          value: id,
          label: t(labelKey),
          accessibilityLabel: t('a11y.category', { category: t(labelKey) }),
          testID: `party-navigation-category-${id}`,
        }))}
        activeValue={activeCategoryId}
        onValueChange={onCategoryChange}
        testID="party-navigation-categories"
      />
      <Pressable
        analytics="party.party_category_header.open_search"
        accessibilityLabel={t(activeCategoryId === MASTER ? 'a11y.searchMaster' : 'a11y.searchParty')}
        accessibilityRole="button"
        hitSlop={4}
        tapGroup="back"
        onPress={onSearchPress}
        style={styles.search}
        testID="party-search-button"
      >
        <Glyph of={search} size={22} color={PALETTE.ink} />
      </Pressable>
    </View>
  );
}

/**
 * The button is a circle, its radius being half of 40. With a hitSlop of 4 on each side, it takes
 * touches over 48.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  search: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: PALETTE.white,
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
