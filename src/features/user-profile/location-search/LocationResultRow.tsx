/*
 * Shows one found place as a pressable row with its name, its region and its coordinates. The row
 * holds no state: a press hands the whole search item to the parent. The coordinates help to tell
 * apart places that share a name.
 */
import type { LocationSearchItem } from '@orlavo/shared-types/profile';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { MapMarker } from './MapMarker';

interface LocationResultRowProps {
  item: LocationSearchItem;
  /**
   * Gets the item back as it came, so one handler can serve all rows of a list.
   */
  onPress: (item: LocationSearchItem) => void;
}

/**
 * The memo saves a render only while `item` and `onPress` stay the same objects, so the parent has
 * to keep its handler stable, as the search screen does with `useCallback`.
 */
export const LocationResultRow = memo(({ item, onPress }: LocationResultRowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={item.label}
    analytics="user-profile.location_search.select_result"
    onPress={() => onPress(item)}
    style={styles.row}
  >
    <View style={styles.badge}>
      <MapMarker size={22} />
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {item.name}
      </Text>
      <Text numberOfLines={1} style={styles.region}>
        {describeRegion(item)}
      </Text>
      <Text numberOfLines={1} style={styles.coordinates}>
        {`${formatCoordinate(item.latitude)}, ${formatCoordinate(item.longitude)}`}
      </Text>
    </View>
    <Glyph of={chevronForward} size={16} color="#B9A9D6" />
  </Pressable>
));

/**
 * A region named like the place itself would just repeat it, so it is dropped whatever its case:
 * "Ipoh" in "Perak" gives "Perak, Malaysia", but "Chongqing" in "chongqing" gives "China". A
 * missing region leaves the country alone too.
 */
const describeRegion = ({ name, admin1, country }: LocationSearchItem): string =>
  admin1 && admin1.toLowerCase() !== name.toLowerCase() ? `${admin1}, ${country}` : country;

/**
 * Five decimals at most, and the trip through Number drops trailing zeros: 106.557714 reads
 * 106.55771, and 31.2 stays 31.2 instead of 31.20000.
 */
const formatCoordinate = (degrees: number): string => String(Number(degrees.toFixed(5)));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(160, 71, 255, 0.12)',
  },
  texts: { flex: 1, minWidth: 0 },
  name: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 16, lineHeight: 24 },
  region: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
  coordinates: { color: '#8A839B', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 11, lineHeight: 16 },
});
