/*
 * Shows a fixed page that explains the natal chart: a hero picture, a card of text, a card with
 * three chips and a closing card. All words come from the "astrology" texts, and the screen keeps
 * no state and loads no chart. The header lies over the scroll view on a gradient, so the column
 * has to start lower to clear it. The cards and their texts are built from the pieces in ./cards.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import cosmicBackground from '@/assets/astrology/cosmic-background.webp';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Text } from '@/ui/text/Text';
import { zodiacIcons } from '../parameters/zodiac-icons';
import { GlassCard, SectionText, SectionTitle } from './cards';

const astrologyAssets = { cosmicBackground };

/**
 * The key serves both React and the texts: "sunSign" reads "natalInfo.revealItems.sunSign.title"
 * and its description, so a new item needs both texts. What remains after key and Icon is passed
 * to the icon as its size. The widths must stay within the 28 of the icon column, which keeps the
 * texts of the chips in line.
 */
const REVEAL_ITEMS = [
  { key: 'sunSign', Icon: zodiacIcons.Sun, width: 27.5, height: 27.5 },
  { key: 'moonSign', Icon: zodiacIcons.Moon, width: 22.5, height: 22.5 },
  { key: 'ascendant', Icon: zodiacIcons.ASC, width: 20, height: 22.5 },
] as const;

/**
 * Added to the top inset, because the floating header takes no room in the layout. An inset of 47
 * puts the hero at 140.
 */
const CONTENT_TOP = 93;
/**
 * The first two colours are the same, so the picture stays clear down to the stop at 0.55, about
 * 141 of its 256 points. From there it fades into a solid pale colour at the bottom, where the
 * title and subtitle stand.
 */
const HERO_FADE = ['rgba(248, 243, 254, 0)', 'rgba(248, 243, 254, 0)', '#F8F3FE'];
/**
 * Almost solid down to 0.72 of the header, then fading out, so that content scrolling beneath
 * disappears gradually and not at a hard edge. The last colour keeps the same red, green and blue
 * and drops only the alpha, which avoids a grey tinge in the blend. There must be as many colours
 * as locations.
 */
const HEADER_FADE = ['rgba(243, 236, 255, 1)', 'rgba(243, 236, 255, 0.96)', 'rgba(243, 236, 255, 0)'];

/**
 * The header comes before the scroll view in the tree and stays on top only through its zIndex.
 * Inside the hero the order does that work: picture, then fade, then texts, each painted over the
 * one before. The tabIndex of 0 lets the keyboard focus the scroll view on the web.
 */
export function NatalInfoScreen() {
  const { t } = useTranslation('astrology');
  // Here the inset moves only the scrolled column; the header is not given it.
  const { top } = useSafeAreaInsets();
  return (
    <AppBackground>
      <View style={styles.page} testID="natal-info-screen">
        <Gradient {...DOWNWARDS} colors={HEADER_FADE} locations={[0, 0.72, 1]} style={styles.header}>
          <InsetPageHeader
            accessibilityLabel={t('natalInfo.actions.back')}
            backButtonAnalytics="astrology.natal_info.back"
            onBackPress={() => goBackOr('/')}
            title={t('natalInfo.title')}
            titleNumberOfLines={2}
          />
        </Gradient>
        <ScrollView
          bounces={false}
          contentContainerStyle={[styles.column, { paddingTop: top + CONTENT_TOP }]}
          showsVerticalScrollIndicator={false}
          tabIndex={0}
        >
          <View style={styles.hero}>
            <View style={StyleSheet.absoluteFill}>
              <Image source={astrologyAssets.cosmicBackground} resizeMode="cover" style={styles.cover} />
            </View>
            <Gradient
              {...DOWNWARDS}
              colors={HERO_FADE}
              locations={[0, 0.55, 1]}
              style={StyleSheet.absoluteFill}
            />
            <Text variant="title3" weight="semiBold" style={styles.strong}>
              {t('natalInfo.hero.title')}
            </Text>
            <SectionText>{t('natalInfo.hero.subtitle')}</SectionText>
          </View>
          <GlassCard>
            <SectionTitle>{t('natalInfo.sections.whatIsNatalChart.title')}</SectionTitle>
            <SectionText>{t('natalInfo.sections.whatIsNatalChart.body')}</SectionText>
          </GlassCard>
          <GlassCard>
            <SectionTitle>{t('natalInfo.sections.whatCanItReveal.title')}</SectionTitle>
            {REVEAL_ITEMS.map(({ key, Icon, ...size }) => (
              <View key={key} style={styles.chip}>
                <View style={styles.icon}>
                  <Icon {...size} />
                </View>
                <View style={styles.page}>
                  <Text weight="medium" style={[styles.strong, styles.itemTitle]}>
                    {t(`natalInfo.revealItems.${key}.title`)}
                  </Text>
                  <Text variant="caption1" weight="regular" style={styles.itemText}>
                    {t(`natalInfo.revealItems.${key}.description`)}
                  </Text>
                </View>
              </View>
            ))}
          </GlassCard>
          <GlassCard style={styles.closing}>
            <View style={[styles.glow, styles.violetGlow]} />
            <View style={[styles.glow, styles.magentaGlow]} />
            <SectionTitle hasBar={false}>{t('natalInfo.sections.secretOfLife.title')}</SectionTitle>
            <SectionText>{t('natalInfo.sections.secretOfLife.body')}</SectionText>
          </GlassCard>
        </ScrollView>
      </View>
    </AppBackground>
  );
}

/**
 * The hero clips its picture to the rounded corners. Each glow is a circle, 192 wide with a radius
 * of 96, pushed about 48 past a corner of the closing card, whose own clipping leaves only the
 * inner part visible. The glows let touches through. page also serves inside a chip, where its
 * flex gives the texts the width that the icon leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, paddingBottom: 9 },
  column: { gap: 16, paddingHorizontal: 16, paddingBottom: 32 },
  hero: {
    height: 256,
    justifyContent: 'flex-end',
    paddingLeft: 18,
    paddingRight: 26,
    paddingBottom: 21,
    overflow: 'hidden',
    borderRadius: 24,
    backgroundColor: '#101820',
  },
  cover: { width: '100%', height: '100%' },
  strong: { color: PALETTE.ink },
  chip: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 999,
    backgroundColor: PALETTE.white,
  },
  icon: { width: 28, alignItems: 'center' },
  itemTitle: { fontSize: 14, lineHeight: 20 },
  itemText: { color: PALETTE.inkMuted, lineHeight: 18 },
  closing: { minHeight: 318 },
  glow: { position: 'absolute', width: 192, height: 192, borderRadius: 96, pointerEvents: 'none' },
  violetGlow: { top: -48, left: -48, backgroundColor: 'rgba(141, 53, 255, 0.1)' },
  magentaGlow: { right: -48, bottom: -47, backgroundColor: 'rgba(240, 60, 220, 0.1)' },
});
