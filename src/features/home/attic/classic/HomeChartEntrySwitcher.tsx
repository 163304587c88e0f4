/*
 * Lays the chart entries of the active variant out in rows of up to four buttons. The switcher
 * picks one list from entrySets, chunkEntries cuts it into rows, and each button hands its whole
 * entry back through onEntryPress, so navigation stays with the caller.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { HomeChartVariant } from '@/store/fortune-mode.store';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { FittedText } from './FittedText';
import type { HomeChartEntry, HomeFortuneData } from './home-fortune-data';

const PER_ROW = 4;
/**
 * Used for an entry without an iconSize of its own. At 50 the icon reaches 2 points past the
 * 46-point iconBox on each side; the box keeps its size, so labels stay level whatever the icon
 * size.
 */
const ICON_SIZE = 50;

/**
 * Keeps the order and leaves the last row short: 10 entries make ceil(10 / 4) = 3 rows, sliced at
 * 0, 4 and 8, with 4, 4 and 2 entries. An empty list makes no rows, so no row is ever empty.
 */
export const chunkEntries = (entries: HomeChartEntry[]) =>
  Array.from({ length: Math.ceil(entries.length / PER_ROW) }, (_, row) =>
    entries.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );

interface SwitcherProps {
  activeVariant: HomeChartVariant;
  entrySets: HomeFortuneData['chartEntrySets'];
  onEntryPress: (entry: HomeChartEntry) => void;
}

export const HomeChartEntrySwitcher = ({ activeVariant, entrySets, onEntryPress }: SwitcherProps) => (
  <View style={styles.strip}>
    {chunkEntries(entrySets[activeVariant]).map((row) => (
      <View key={row[0]?.id} style={styles.row}>
        {row.map((entry) => (
          <ChartEntryButton
            key={entry.id}
            entry={entry}
            iconSize={entry.iconSize ?? ICON_SIZE}
            isBazi={activeVariant === 'bazi'}
            onPress={() => onEntryPress(entry)}
          />
        ))}
      </View>
    ))}
  </View>
);

interface ChartEntryButtonProps {
  entry: HomeChartEntry;
  iconSize: number;
  /**
   * Widens the button from 72 to 76 points, of which 2 on each side are padding.
   */
  isBazi: boolean;
  onPress: () => void;
}

export const ChartEntryButton = ({ entry, iconSize, isBazi, onPress }: ChartEntryButtonProps) => (
  <Pressable
    analytics="home.home_chart_entry_switcher.select_chart_entry"
    accessibilityRole="button"
    accessibilityLabel={entry.label}
    onPress={onPress}
    style={[styles.button, isBazi && styles.baziButton]}
    testID={`home-chart-entry-${entry.id}`}
  >
    <View style={styles.iconBox}>
      <Image source={entry.iconSource} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
    </View>
    <FittedText isCentred weight="regular" style={styles.label}>
      {entry.label}
    </FittedText>
  </Pressable>
);

const styles = StyleSheet.create({
  strip: { gap: 20, paddingHorizontal: 2, paddingBottom: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: 72, flexShrink: 1, alignItems: 'center', gap: 8 },
  baziButton: { width: 76, paddingHorizontal: 2 },
  iconBox: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 12, lineHeight: 18, color: PALETTE.ink },
});
