/*
 * Draws the sheet that explains the summon game: numbered instructions, a grid of prizes with
 * their chances, and a numbered legal statement. The two texts are fixed lists of translation keys
 * kept here, while the prizes come from the caller. The room id has no effect on what is shown; it
 * only goes along with the analytics of the close button.
 */
import type { LiveSummonPanelPrize } from '@orlavo/shared-types/live-summon';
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

/**
 * The room one card takes up when a row is counted. The card is drawn 4 narrower, at 74, so that
 * neighbours don't touch.
 */
const CARD_WIDTH = 78;
const MOST_IN_ROW = 4;
/**
 * Serves as the side padding of the body and is taken off the window width, twice, when the cards
 * per row are counted. Keep both uses on this one constant.
 */
const SIDE = 20;

/**
 * The order here is the order on screen, and the numbers follow from it. `as const` keeps the keys
 * as literal types rather than plain strings, so they can be checked against the known translation
 * keys.
 */
const INSTRUCTIONS = [
  'summon.instructions.cost',
  'summon.instructions.chance',
  'summon.instructions.giving',
  'summon.instructions.many',
] as const;

/**
 * Numbered from 1 again, apart from the instructions, because each NumberedList counts its own
 * lines.
 */
const LEGAL = [
  'summon.legal.time',
  'summon.legal.gifts',
  'summon.legal.rewards',
  'summon.legal.conduct',
  'summon.legal.organiser',
] as const;

interface SummonIntroductionProps {
  visible: boolean;
  roomId: string;
  prizes: readonly LiveSummonPanelPrize[];
  onClose: () => void;
}

/** How the game goes, how likely each prize is, and its terms. */
export function SummonIntroduction({ visible, roomId, prizes, onClose }: SummonIntroductionProps) {
  const { t } = useKitTranslation();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Four cards need a window at least 352 wide: 4 times 78 plus 40 for the sides. At 351 the
  // division gives 3.98, which is rounded down to 3. The result is never below 1, so the
  // percentage width of a place stays finite.
  const perRow = Math.max(1, Math.min(MOST_IN_ROW, Math.floor((width - 2 * SIDE) / CARD_WIDTH)));
  // The sheet grows with its content up to 72 percent of the window height and scrolls beyond
  // that. Each place takes an equal share of the row, 25% with four in a row, and centres its
  // card. Chances are in basis points, so 50 shows as 0.5%.
  return (
    <LiveSheet visible={visible} onClose={onClose}>
      <View testID="live-summon-introduction">
        <PanelTitle
          action={
            <PanelButton
              label={t('summon.close')}
              analytics={{ name: 'live-summon.introduction.close', params: { roomId } }}
              onPress={onClose}
            />
          }
        >
          {t('summon.introduction')}
        </PanelTitle>
        <SheetScrollView
          tabIndex={0}
          style={{ maxHeight: height * 0.72 }}
          contentContainerStyle={[styles.body, { paddingBottom: Math.max(40, bottom) }]}
        >
          <NumberedList texts={INSTRUCTIONS.map((key) => t(key))} />
          <Heading>{t('summon.successRate')}</Heading>
          <View style={styles.prizes}>
            {prizes.map(({ prizeId, gift, probabilityBps }) => (
              <View
                key={prizeId}
                style={[styles.place, { width: `${100 / perRow}%` }]}
                testID="summon-introduction-prize"
              >
                <View style={styles.card}>
                  <Text variant="caption2" weight="semiBold" style={styles.chance}>
                    {`${probabilityBps / 100}%`}
                  </Text>
                  <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={50} />
                  <Text variant="caption2" weight="medium" numberOfLines={2} style={styles.name}>
                    {gift.displayName}
                  </Text>
                  <CoinAmount amount={formatCoins(gift.priceCoins)} coinSize={12} textStyle={styles.price} />
                </View>
              </View>
            ))}
          </View>
          <Heading>{t('summon.legalStatement')}</Heading>
          <NumberedList texts={LEGAL.map((key) => t(key))} />
        </SheetScrollView>
      </View>
    </LiveSheet>
  );
}

/**
 * Marked as a header for screen readers, which can then move from section to section.
 */
const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" variant="subhead" weight="semiBold" style={styles.heading}>
    {children}
  </Text>
);

/**
 * The translated text is the key, so no two entries of one list may read the same in any language.
 * The number is its index plus one.
 */
const NumberedList = ({ texts }: { texts: string[] }) =>
  texts.map((text, index) => (
    <View key={text} style={styles.line}>
      <Text variant="footnote" style={styles.number}>{`${index + 1}.`}</Text>
      <Text variant="footnote" style={styles.text}>
        {text}
      </Text>
    </View>
  ));

/**
 * The number column has a fixed width and is aligned right, so the full stops line up and wrapped
 * text stays in its own column. The badge with the chance is laid over the card's corner; the
 * card's top padding of 18 leaves room for it, and both use a radius of 14 there.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: SIDE },
  heading: { marginTop: 20, marginBottom: 10, color: PALETTE.brandDeep },
  line: { flexDirection: 'row', gap: 6, marginBottom: 6 },
  number: { width: 18, textAlign: 'right', color: PALETTE.inkMuted },
  text: { flex: 1, color: PALETTE.ink },
  prizes: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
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
