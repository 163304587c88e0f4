/*
 * Shows the summary of the fortune with a mascot and a button that starts a chat about it. The
 * card keeps no state and does not know what the chat receives; the parent puts the analysis
 * together when onAiChatPress fires. It also reports its vertical position, so that an owner can
 * find it on the page.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { fortuneAssets } from '../fortune-assets';
import { GLASS_CARD } from '../Section';

/**
 * Colours of the thin rim around the chat button.
 */
const OUTLINE = ['#6CD2FF', PALETTE.brandSoft, PALETTE.pink, '#FFC24B'];

interface OverallFortuneCardProps {
  summary: string;
  onAiChatPress: () => void;
  /**
   * Receives the offset within the direct parent view, not within the window or the scroll
   * content, and is called again when the layout changes.
   */
  onLayout?: (y: number) => void;
}

/**
 * An empty summary leaves out its text element, since an empty one would still add a gap to the
 * card. The title and the chat button remain.
 */
export function OverallFortuneCard({ summary, onAiChatPress, onLayout }: OverallFortuneCardProps) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.card} onLayout={({ nativeEvent }) => onLayout?.(nativeEvent.layout.y)}>
      <Image source={fortuneAssets.overallFortuneMascot} resizeMode="contain" style={styles.mascot} />
      <Text role="heading" variant="callout" weight="medium" style={styles.title}>
        {t('fortuneInsight.overallFortuneTitle')}
      </Text>
      {summary ? (
        <Text variant="subhead" weight="regular" style={styles.summary}>
          {summary}
        </Text>
      ) : null}
      <Pressable
        analytics="home.fortune_insight.start_ai_chat"
        accessibilityRole="button"
        accessibilityLabel={t('fortuneInsight.aiChat')}
        hitSlop={8}
        onPress={onAiChatPress}
        style={styles.action}
      >
        <Gradient colors={OUTLINE} style={styles.outline}>
          <View style={styles.pill}>
            <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.actionLabel}>
              {t('fortuneInsight.aiChat')}
            </Text>
            <Glyph of={chevronForward} size={12} color={PALETTE.brand} />
          </View>
        </Gradient>
      </Pressable>
    </View>
  );
}

/**
 * The rim is the gradient showing through 1 point of padding around the white pill, so its radius
 * is 17, the pill's 16 plus 1. The mascot ends at 8 + 64 = 72 from the left and the title starts
 * at 16 + 62 = 78, so they do not touch. The mascot rises 24 above the card, and the top margin
 * helps to make room for it.
 */
const styles = StyleSheet.create({
  card: { ...GLASS_CARD, gap: 8, marginTop: 12, padding: 16 },
  mascot: { position: 'absolute', top: -24, left: 8, width: 64, height: 68 },
  title: { marginLeft: 62, color: PALETTE.ink },
  summary: { fontSize: 14, color: PALETTE.inkSoft },
  action: { alignSelf: 'flex-end' },
  outline: { padding: 1, borderRadius: 17, overflow: 'hidden' },
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 16,
    backgroundColor: PALETTE.white,
  },
  actionLabel: { color: PALETTE.brand },
});
