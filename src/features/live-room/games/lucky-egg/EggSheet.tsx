/*
 * Draws the main sheet of the game over a dimmed room: the animated stage, the title, the latest
 * win, the notice, the two buy buttons and a small menu. Everything on the stage is placed in the
 * units of a fixed canvas, which is then scaled as a whole to the window's width. The sheet buys
 * nothing and keeps no game state: presses go up through onSmash, onOpen and onClose, and
 * isSmashing, notice and lockedTo come back down as props. Its own state is only whether the menu
 * is open and whether the title's font has loaded.
 */
import { PlayfairDisplay_700Bold_Italic } from '@expo-google-fonts/playfair-display/700Bold_Italic';
import type { EnabledLuckyEggPanel, LuckyEggDrawCount } from '@orlavo/shared-types/lucky-egg';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { loadFont } from '@/platform/fonts';
import { TextGradient } from '@/platform/text-gradient';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { GameMenu } from '../pages/GameMenu';
import type { EggNotice } from './create-egg-game';
import { EggStage } from './EggStage';

/**
 * The canvas that all positions on the stage are measured in. EggStage is drawn for the same 375 x
 * 640, so a change here has to be made there too.
 */
const STAGE = { width: 375, height: 640 };
/** So much of the room stays in view above the sheet. */
const LEFT_ABOVE = 30;
/**
 * The name the font is registered under by loadFont and asked for by the title's style. Both have
 * to use the same one.
 */
const TITLE_FONT = 'LuckyEggPlayfairBoldItalic';
// That face has no other letters.
const PLAIN_LATIN = /^[\n -ÿ]*$/;
/**
 * From top to bottom, as the title's gradient runs.
 */
const TITLE_COLORS = ['#FFFFFF', '#F1DCFF', '#FFD6EA'];
/**
 * Keyed by the draw count, so a new count in the shared type doesn't compile until it has colours.
 * Its button has to be added by hand in EggSheet.
 */
const BUTTON_COLORS: Record<LuckyEggDrawCount, string[]> = {
  1: ['#B03BD8', '#8D35FF'],
  10: ['#D02F78', '#B8329C'],
};

/**
 * These names also end the text keys and the analytics names of the menu: 'records' gives
 * luckyEgg.records and lucky-egg.more.records. A new page needs a text of the same name.
 */
type Page = 'records' | 'introduction';

interface EggSheetProps {
  panel: EnabledLuckyEggPanel;
  /**
   * Disables both buttons and shows the spinner above them.
   */
  isSmashing: boolean;
  /**
   * The notice's own name is the end of its text key, so each one needs a text under luckyEgg.
   */
  notice: EggNotice | null;
  /**
   * Null leaves both counts free. With 10, only the button for ten can be pressed, and the notice
   * is given 10 as its count; with null the notice gets 1.
   */
  lockedTo: LuckyEggDrawCount | null;
  /**
   * Only a wish: LuckyEggPanel asks for confirmation before anything is bought.
   */
  onSmash: (count: LuckyEggDrawCount) => void;
  onOpen: (page: Page) => void;
  onClose: () => void;
}

/** The egg on its stage, to be smashed once or ten times. */
export function EggSheet(props: EggSheetProps) {
  // The whole props object is kept as well, since both smash buttons are given it by spreading.
  const { panel, isSmashing, notice, lockedTo, onOpen, onClose } = props;
  const { t } = useTranslation('liveKit');
  const { width, height } = useWindowDimensions();
  // The sheet stops above this inset, and a strip of the same colour fills it, so the stage seems
  // to reach the screen's edge without its buttons lying under the system's bar.
  const { bottom } = useSafeAreaInsets();
  // A window 390 wide gives 1.04, and so a stage 665.6 high. A transform doesn't change the room a
  // view takes in the layout, so the view around the canvas is given the scaled size itself;
  // without it, the scroll view would measure 640. The canvas grows from its top left corner to
  // fill exactly that view.
  const scale = width / STAGE.width;
  const [isMenuOpen, setMenuOpen] = useState(false);
  // Either may be missing, and then its line is left out. Both lines are placed absolutely, so
  // nothing else moves.
  const { latestResult, fixedGift } = panel;

  // Builds one entry of the menu from the page's name alone.
  const menuItem = (page: Page) => ({
    label: t(`luckyEgg.${page}`),
    analytics: `lucky-egg.more.${page}`,
    // The sheet stays mounted beneath the page that opens, so a menu left open would still be
    // there when the viewer comes back.
    onPress() {
      setMenuOpen(false);
      onOpen(page);
    },
  });

  // The order of the children is their order in depth. The scrim comes first, so it only gets the
  // presses that miss the sheet, and those close the game. The menu comes last on the canvas, to
  // lie over the rest. On a window of 375 x 667 with no inset, the sheet may be 637 high while the
  // stage needs 640, so the last 3 are reached by scrolling.
  return (
    <View style={styles.layer}>
      <Pressable accessible={false} activeOpacity={1} onPress={onClose} style={styles.scrim} />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={[styles.viewport, { width, maxHeight: height - LEFT_ABOVE - bottom }]}
        testID="lucky-egg-stage-viewport"
      >
        <View style={{ width, height: STAGE.height * scale }} testID="lucky-egg-stage-layout">
          <View style={[styles.canvas, { transform: [{ scale }] }]}>
            <EggStage />
            <Title />
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('luckyEgg.more')}
              accessibilityState={{ expanded: isMenuOpen }}
              analytics="lucky-egg.panel.more"
              hitSlop={8}
              onPress={() => setMenuOpen(!isMenuOpen)}
              style={styles.more}
              testID="lucky-egg-more"
            >
              <Glyph of={ellipsisHorizontal} size={20} color={PALETTE.white} />
            </Pressable>

            {latestResult && (
              <View style={styles.latest} testID="lucky-egg-announcement">
                <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.latestText}>
                  {t('luckyEgg.won')}
                </Text>
                <View accessible accessibilityLabel={latestResult.gift.displayName}>
                  <GiftVisual
                    giftId={latestResult.gift.giftId}
                    iconUrl={latestResult.gift.iconUrl}
                    size={21}
                  />
                </View>
                <Text variant="caption1" weight="semiBold" style={styles.latestCount}>
                  {`×${latestResult.quantity}!`}
                </Text>
              </View>
            )}

            <View style={styles.foot}>
              {isSmashing && <ActivityIndicator color={PALETTE.white} />}
              {notice && (
                <Text role="status" variant="caption1" weight="medium" style={styles.notice}>
                  {t(`luckyEgg.${notice}`, { count: lockedTo ?? 1 })}
                </Text>
              )}
              <View style={styles.buttons}>
                <SmashButton {...props} count={1} />
                <SmashButton {...props} count={10} />
              </View>
            </View>

            {fixedGift && (
              <View style={styles.fixed}>
                <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.fixedText}>
                  {t('luckyEgg.fixed')}
                </Text>
                <GiftVisual giftId={fixedGift.giftId} iconUrl={fixedGift.iconUrl} size={16} />
                <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.fixedText}>
                  {`${fixedGift.displayName} ×1`}
                </Text>
              </View>
            )}

            {isMenuOpen && (
              <GameMenu items={[menuItem('records'), menuItem('introduction')]} style={styles.menu} />
            )}
          </View>
        </View>
      </ScrollView>
      <View style={[styles.underStage, { height: bottom }]} />
    </View>
  );
}

/**
 * The title in one of two looks, chosen by its letters and not by the language set. A single
 * letter beyond ÿ, such as any Chinese one, moves the whole title to the upright face.
 */
function Title() {
  const { t } = useTranslation('liveKit');
  const title = t('luckyEgg.title');
  const isLatin = PLAIN_LATIN.test(title);
  const [isLoaded, setLoaded] = useState(false);
  useEffect(() => {
    // The font is fetched only for a title it can draw. Until it has loaded, and for good if it
    // fails, the title stands in Poppins bold italic, so a failure is passed over silently. A
    // change of language that changes isLatin runs this again.
    if (isLatin)
      loadFont(TITLE_FONT, PlayfairDisplay_700Bold_Italic).then(
        () => setLoaded(true),
        () => {},
      );
  }, [isLatin]);
  // The upright face is smaller, 36 against 46, and its box starts at 30 instead of 12 by way of
  // lowTitle. Both choices hang on isLatin and have to change together.
  const face = isLatin
    ? [styles.latinTitle, { fontFamily: isLoaded ? TITLE_FONT : FONT_FAMILY.poppinsBoldItalic }]
    : [styles.otherTitle, { fontFamily: FONT_FAMILY.poppinsBold }];
  return (
    <View style={[styles.title, !isLatin && styles.lowTitle]}>
      <TextGradient colors={TITLE_COLORS} to="bottom">
        <Text accessibilityRole="header" style={face}>
          {title}
        </Text>
      </TextGradient>
    </View>
  );
}

/**
 * The sheet spreads all its props into the button; these are the ones it reads.
 */
interface SmashButtonProps extends Pick<EggSheetProps, 'panel' | 'isSmashing' | 'lockedTo' | 'onSmash'> {
  count: LuckyEggDrawCount;
}

/**
 * A lock on ten eggs disables the button for one but leaves that for ten usable, since the game
 * takes a press for the count it is locked to and turns away the other.
 */
function SmashButton({ count, panel, isSmashing, lockedTo, onSmash }: SmashButtonProps) {
  const { t } = useTranslation('liveKit');
  // Ten eggs cost ten times one: at 20 coins each, 200. LuckyEggPanel works out the sum to be
  // confirmed in the same way, so a discount would have to be made in both places.
  const coins = panel.singlePriceCoins * count;
  // The key is luckyEgg.smash1 or luckyEgg.smash10.
  const label = t(`luckyEgg.smash${count}`);
  return (
    <GradientActionButton
      accessibilityHint={t('luckyEgg.coins', { coins })}
      analytics={`lucky-egg.draw.${count}`}
      colors={BUTTON_COLORS[count]}
      disabled={isSmashing || (lockedTo !== null && lockedTo !== count)}
      onPress={() => onSmash(count)}
      style={styles.smash}
      gradientStyle={styles.smashSurface}
      testID={`lucky-egg-draw-${count}`}
    >
      <View style={styles.smashWords}>
        <Text numberOfLines={1} adjustsFontSizeToFit weight="semiBold" style={styles.smashLabel}>
          {label}
        </Text>
        <CoinAmount amount={coins} coinSize={13} textStyle={styles.price} />
      </View>
    </GradientActionButton>
  );
}

/**
 * What lies on the canvas is measured in its units and scaled with it; layer, scrim, viewport and
 * underStage are outside and keep the screen's own. The foot hangs from its bottom edge, so a
 * spinner or notice pushes upwards and the buttons stay under the finger. It ends at 640 - 54 =
 * 586, which leaves 16 above the line of the fixed gift at 602.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', alignItems: 'center' },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  viewport: {
    flexGrow: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#24084C',
  },
  underStage: { width: '100%', backgroundColor: '#24084C' },
  canvas: { ...STAGE, transformOrigin: 'top left' },
  title: { position: 'absolute', top: 12, left: 50, right: 50, alignItems: 'center' },
  lowTitle: { top: 30 },
  latinTitle: { fontSize: 46, lineHeight: 54, letterSpacing: -0.9, textAlign: 'center' },
  otherTitle: { fontSize: 36, lineHeight: 62, textAlign: 'center' },
  more: {
    position: 'absolute',
    top: 24,
    right: 16,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(20, 3, 46, 0.5)',
  },
  menu: { top: 62, right: 16 },
  latest: {
    position: 'absolute',
    top: 133,
    alignSelf: 'center',
    maxWidth: 299,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: '#FFD868',
    backgroundColor: 'rgba(36, 8, 76, 0.86)',
  },
  latestText: { flexShrink: 1, color: PALETTE.white },
  latestCount: { color: '#FFE28A' },
  foot: { position: 'absolute', left: 32, right: 32, bottom: 54, alignItems: 'center', gap: 8 },
  notice: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    color: PALETTE.white,
    textAlign: 'center',
    backgroundColor: 'rgba(36, 8, 76, 0.9)',
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 8 },
  smash: { flex: 1 },
  smashSurface: { minHeight: 52, paddingHorizontal: 8 },
  smashWords: { flexShrink: 1, alignItems: 'center' },
  // Slanted letters lean out of their line's box, which cuts them off.
  smashLabel: {
    paddingHorizontal: 4,
    fontSize: 16,
    lineHeight: 22,
    fontStyle: 'italic',
    color: PALETTE.white,
  },
  price: { fontSize: 12, lineHeight: 16, color: '#FFEFB8' },
  fixed: {
    position: 'absolute',
    top: 602,
    alignSelf: 'center',
    maxWidth: 340,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  fixedText: { flexShrink: 1, color: '#E9DBFF' },
});
