/*
 * Draws the sheet that explains the lucky egg game: numbered instructions, the prize pool as a
 * grid of cards, and the operators' own rules. The price, the reward destination, the prizes and
 * the rules come from the panel passed in. Both blocks of text are drawn by Lines, so the
 * instructions are built here in the marker and text shape that readRules also delivers.
 */
import type { EnabledLuckyEggPanel, LuckyEggPanelPrize } from '@orlavo/shared-types/lucky-egg';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatCoins } from '@/features/billing/public/coins';
import { GiftVisual } from '@/features/live-gifts/public/gift-visual';
import { LiveSheet } from '@/features/live-kit/public/dialogs';
import { PanelButton, PanelTitle } from '@/features/live-kit/public/panel-parts';
import { useKitTranslation } from '@/i18n/live-kit';
import { SheetScrollView } from '@/ui/BottomSheet';
import { CoinAmount } from '@/ui/CoinAmount';
import { PALETTE } from '@/ui/colors';
import { Text } from '@/ui/Text';
import { type RuleLine, readRules } from './rule-lines';

/**
 * The room a card takes up when the cards in a row are counted. The card itself is drawn 4
 * narrower, which leaves a gap between neighbours.
 */
const CARD_WIDTH = 78;
const MOST_IN_ROW = 4;
/**
 * Used both as the padding of the scrolled content and in the count of cards per row; the two have
 * to agree or the cards won't fit their places.
 */
const SIDE = 20;

interface EggIntroductionProps {
  visible: boolean;
  panel: EnabledLuckyEggPanel;
  onClose: () => void;
}

/** What an egg costs and may hold, and what else the operators want to be known. */
export function EggIntroduction({ visible, panel, onClose }: EggIntroductionProps) {
  const { t } = useKitTranslation();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // A window 390 wide leaves 350, room for 4 cards; one 320 wide leaves 280, room for 3. The lower
  // bound of 1 keeps the division in the place's width from dividing by zero in a very narrow
  // window.
  const perRow = Math.max(1, Math.min(MOST_IN_ROW, Math.floor((width - 2 * SIDE) / CARD_WIDTH)));
  // The numbers come from the position in this list, so adding or moving a line renumbers the
  // rest. Any destination other than 'backpack' is described as going to the host.
  const instructions = [
    t('luckyEgg.cost', { coins: panel.singlePriceCoins }),
    t('luckyEgg.chance'),
    t(panel.rewardDestination === 'backpack' ? 'luckyEgg.toBackpack' : 'luckyEgg.toHost'),
  ].map((text, index) => ({ marker: `${index + 1}.`, text }));
  // The content scrolls once it passes 72 percent of the window height. Its bottom padding is the
  // larger of 40 and the safe area inset, not their sum.
  return (
    <LiveSheet visible={visible} onClose={onClose}>
      <View testID="lucky-egg-introduction">
        <PanelTitle
          action={
            <PanelButton
              label={t('luckyEgg.close')}
              analytics="lucky-egg.introduction.close"
              onPress={onClose}
            />
          }
        >
          {t('luckyEgg.introduction')}
        </PanelTitle>
        <SheetScrollView
          style={{ maxHeight: height * 0.72 }}
          contentContainerStyle={{ paddingHorizontal: SIDE, paddingBottom: Math.max(40, bottom) }}
        >
          <Heading>{t('luckyEgg.rules')}</Heading>
          <Lines lines={instructions} />
          <Heading>{t('luckyEgg.pool')}</Heading>
          <View style={styles.prizes}>
            {panel.prizes.map((prize) => (
              <View key={prize.prizeId} style={[styles.place, { width: `${100 / perRow}%` }]}>
                <Prize {...prize} />
              </View>
            ))}
          </View>
          <Heading>{t('luckyEgg.attention')}</Heading>
          <Lines lines={readRules(panel.rules)} />
        </SheetScrollView>
      </View>
    </LiveSheet>
  );
}

/**
 * The chance is in basis points, hundredths of a percent: 125 shows as 1.25%, and 10000 as 100%.
 * It isn't rounded, so small chances keep their decimals. The pity counter stands below the card
 * and appears only for a prize that has one.
 */
const Prize = ({ gift, probabilityBps, pity }: LuckyEggPanelPrize) => (
  <>
    <View style={styles.card} testID="lucky-egg-prize">
      <Text variant="caption2" weight="semiBold" style={styles.chance}>
        {`${probabilityBps / 100}%`}
      </Text>
      <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={50} />
      <Text variant="caption2" weight="medium" numberOfLines={2} style={styles.name}>
        {gift.displayName}
      </Text>
      <CoinAmount amount={formatCoins(gift.priceCoins)} coinSize={12} textStyle={styles.price} />
    </View>
    {pity && (
      <Text variant="caption2" style={styles.number}>
        {`${pity.progress}/${pity.threshold}`}
      </Text>
    )}
  </>
);

/**
 * The header role lets screen reader users jump between the sections of the sheet.
 */
const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" variant="subhead" weight="semiBold" style={styles.heading}>
    {children}
  </Text>
);

/**
 * The key joins marker and text, so two lines of one list must differ in at least one of them. The
 * marker has a column of its own, so a long text wraps under itself and not under the number.
 */
const Lines = ({ lines }: { lines: readonly RuleLine[] }) =>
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
 * The chance badge is taken out of the layout and pinned to the card's corner. The card's top
 * padding of 18 keeps the picture clear of it, and its top right radius repeats the card's 14, so
 * change these together.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 10, color: PALETTE.brandDeep },
  line: { flexDirection: 'row', gap: 6, marginBottom: 6 },
  marker: { minWidth: 18 },
  number: { color: PALETTE.inkMuted },
  text: { flex: 1, color: PALETTE.ink },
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
    backgroundColor: PALETTE.white,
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
  name: { paddingHorizontal: 4, lineHeight: 14, color: PALETTE.ink, textAlign: 'center' },
  price: { fontSize: 11, lineHeight: 16 },
});
