/*
 * Draws one large button that leads back to a tarot draw still to be made. From top to bottom it
 * holds a header with a small drawing of cards, two texts and a chevron, and then a wide picture.
 * It keeps no state: the caller decides what a press does and whether it is allowed.
 */
import { Image, StyleSheet, View } from 'react-native';
import scene from '@/assets/chat/ai-talk/tarot-entry-scene.webp';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { Path, Rect, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface TarotDrawEntryCardProps {
  onPress: () => void;
  /**
   * Stops presses, tells screen readers so, and fades the card from 0.8 to 0.5 opacity.
   */
  disabled?: boolean;
}

/** Stands under a question whose cards haven't been drawn yet. */
export function TarotDrawEntryCard({ onPress, disabled = false }: TarotDrawEntryCardProps) {
  const { t } = useTranslation('chat');
  return (
    <Pressable
      accessibilityLabel={t('talk.resumeTarot')}
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      analytics="chat.talk.tarot.resume"
      disabled={disabled}
      onPress={onPress}
      style={[styles.card, { opacity: disabled ? 0.5 : 0.8 }]}
      testID="talk-tarot-resume"
    >
      <Blur intensity={20} tint="light" style={styles.blur} />
      <View style={styles.header}>
        <Cards />
        <View style={styles.texts}>
          <Text style={styles.title}>{t('talk.tarotEntryTitle')}</Text>
          <Text style={styles.description}>{t('talk.tarotEntryDescription')}</Text>
        </View>
        <Glyph of={chevronForward} size={20} color={PALETTE.brand} />
      </View>
      <View style={styles.scene}>
        <Image source={scene} resizeMode="contain" style={styles.picture} />
      </View>
    </Pressable>
  );
}

/**
 * The gold star and the brand-coloured card come later in the drawing, so they lie over the pale
 * card. Each card turns about its own middle: the first spans 1.5 to 15.5 across and 4 to 26 down,
 * which gives the pivot 8.5 15. Move a card and its pivot has to move with it.
 */
const Cards = () => (
  <Svg width={24} height={30} viewBox="0 0 24 30" fill="none">
    <Rect x={1.5} y={4} width={14} height={22} rx={2.5} fill="#D9B8FF" transform="rotate(-8 8.5 15)" />
    <Rect x={7} y={3.5} width={14.5} height={23} rx={2.5} fill={PALETTE.brand} transform="rotate(6 14 15)" />
    <Path d="M14.2 9.5l1.3 4 4 1.4-4 1.3-1.3 4-1.4-4-4-1.3 4-1.4z" fill="#FFD868" />
  </Svg>
);

/**
 * The blur fills the card behind the content because it is rendered first, and the card's hidden
 * overflow cuts it to the rounded corners. The picture is 329 wide but shrinks with a narrower
 * card, and "contain" then keeps all of it in view. The texts' minWidth of 0 lets them wrap
 * instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  card: { width: '100%', padding: 14, gap: 16, borderRadius: 16, overflow: 'hidden' },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  header: { minHeight: 42, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, minWidth: 0 },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 16, lineHeight: 24 },
  description: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
  },
  scene: {
    height: 171,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  picture: { width: 329, maxWidth: '100%', height: 171 },
});
