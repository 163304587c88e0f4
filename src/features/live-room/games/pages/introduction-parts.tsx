/*
 * Building blocks for the page that explains a game: headings, rule lines and the grid of prizes
 * with their chances. They only draw what they are given. The grid takes the prizes of both games,
 * since it uses just the fields that these have in common.
 */
import type { LiveSummonPanelPrize } from '@orlavo/shared-types/live-summon';
import type { LuckyEggPanelPrize } from '@orlavo/shared-types/lucky-egg';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { GAME_PAGE_SIDE } from './GamePage';
import type { RuleLine } from './rule-lines';

/**
 * The width a prize needs in a row. The card itself is 4 narrower, which leaves a gap between
 * neighbours.
 */
const CARD_WIDTH = 78;
const MOST_IN_ROW = 4;

/**
 * Marked as a header, so screen readers can jump between the sections.
 */
export const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" variant="subhead" weight="semiBold" style={styles.heading}>
    {children}
  </Text>
);

/**
 * A line without a marker gets no marker column, so its text starts at the left edge. Marker and
 * text together form the key.
 */
export const RuleLines = ({ lines }: { lines: readonly RuleLine[] }) =>
  lines.map(({ marker, text }) => (
    <View key={`${marker} ${text}`} style={styles.line}>
      {marker && (
        <Text variant="footnote" style={[styles.number, styles.marker]}>
          {marker}
        </Text>
      )}
      <Text variant="footnote" style={styles.text}>
        {text}
      </Text>
    </View>
  ));

/**
 * Pity is drawn only when `showsPity` is set and the prize has one, as progress over threshold,
 * such as 3/10.
 */
interface PrizePoolProps {
  /**
   * `probabilityBps` counts hundredths of a percent: 250 is shown as 2.5%.
   */
  prizes: readonly (LuckyEggPanelPrize | LiveSummonPanelPrize)[];
  /** With how near each prize has come to being certain. */
  showsPity?: boolean;
  /** Of each prize. */
  testID?: string;
}

/** What a game may give, and how likely. */
export function PrizePool({ prizes, showsPity = false, testID }: PrizePoolProps) {
  // The page pads both sides, so the grid has the window's width less 40.
  const room = useWindowDimensions().width - 2 * GAME_PAGE_SIDE;
  // A window 375 wide leaves 335, and 335 / 78 rounds down to 4 cards, each in 25% of the row. At
  // 320 it leaves 280, which holds 3. The lower bound of 1 keeps the division for the width below
  // from meeting zero on a very narrow window.
  const perRow = Math.max(1, Math.min(MOST_IN_ROW, Math.floor(room / CARD_WIDTH)));
  return (
    <View style={styles.prizes}>
      {prizes.map(({ prizeId, gift, probabilityBps, pity }) => (
        <View key={prizeId} style={[styles.place, { width: `${100 / perRow}%` }]} testID={testID}>
          <View style={styles.card}>
            <Text variant="caption2" weight="semiBold" style={styles.chance}>
              {`${probabilityBps / 100}%`}
            </Text>
            <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={50} />
            <Text variant="caption2" weight="medium" numberOfLines={2} style={styles.name}>
              {gift.displayName}
            </Text>
            <CoinAmount amount={gift.priceCoins} coinSize={12} textStyle={styles.price} />
          </View>
          {showsPity && pity && (
            <Text variant="caption2" style={styles.number}>
              {`${pity.progress}/${pity.threshold}`}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The chance lies over the card's top right corner, outside the flow. The card's `paddingTop` of
 * 18 keeps the picture clear of it, and the chance repeats the card's corner radius of 14 to
 * follow its edge.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 10, color: DARK_SHEET.accent },
  line: { flexDirection: 'row', gap: 6, marginBottom: 6 },
  marker: { minWidth: 18, textAlign: 'right' },
  number: { color: DARK_SHEET.soft },
  text: { flex: 1, color: DARK_SHEET.text },
  prizes: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  place: { alignItems: 'center' },
  card: {
    width: CARD_WIDTH - 4,
    minHeight: 113,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingTop: 18,
    paddingBottom: 6,
    borderRadius: 14,
    backgroundColor: DARK_SHEET.raised,
  },
  chance: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 6,
    borderTopRightRadius: 14,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
    color: PALETTE.white,
    backgroundColor: PALETTE.brand,
  },
  name: { paddingHorizontal: 4, lineHeight: 14, color: DARK_SHEET.text, textAlign: 'center' },
  price: { fontSize: 11, lineHeight: 16, color: DARK_SHEET.soft },
});
