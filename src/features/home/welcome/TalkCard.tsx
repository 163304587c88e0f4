/*
 * Draws the large welcome card that leads to the chat characters. The whole card is one button,
 * and what looks like a button at its foot is a plain view, so a press there is a press on the
 * card. The layers rely on their order: the gradient comes first, then the figure, then the texts
 * and faces, which are painted over both.
 */
import { router } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import bazi from '@/assets/chat/ai-talk/bazi-conversation-avatar.webp';
import tarot from '@/assets/chat/ai-talk/tarot-conversation-avatar.webp';
import vedic from '@/assets/chat/ai-talk/vedic-conversation-avatar.webp';
import zodiac from '@/assets/chat/ai-talk/zodiac-conversation-avatar.webp';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { FONT_FAMILY } from '@/ui/fonts';
import { Pressable } from '@/ui/Pressable';
import { sharedAssets } from '@/ui/shared-assets';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';

/**
 * The order here is the order of the faces in the row, as string keys keep the order they were
 * written in. The keys also serve as React keys.
 */
const COLLEAGUES = { tarot, vedic, zodiac, bazi };

/** The way to the characters. */
export function TalkCard() {
  const { t } = useTranslation('home');
  // The push runs inside this guard, which decides whether a tap may navigate.
  const guardNavigation = useNavigationSingleFlight();
  // The spacer takes the height that the texts leave, and so holds the faces and the action at the
  // foot of the card however tall it grows.
  return (
    <Pressable
      analytics="home.welcome.open_talk"
      accessibilityRole="button"
      accessibilityLabel={t('welcome.talk.title')}
      onPress={() => guardNavigation(() => router.push('/ai-talk'))}
      activeOpacity={0.9}
      pressedScale={0.985}
      style={styles.card}
    >
      <Gradient
        colors={['#5B22B5', '#9A5CF0', '#E3B7F7']}
        locations={[0, 0.55, 1]}
        start={{ x: 0.5, y: 0 }}
        end={{ x: 0.5, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.figure}>
        <View style={styles.lamp} />
        <Image source={sharedAssets.heroIllustration} resizeMode="contain" style={styles.picture} />
      </View>
      <Text style={styles.title}>{t('welcome.talk.title')}</Text>
      <Text style={styles.text}>{t('welcome.talk.text')}</Text>
      <View style={styles.spacer} />
      <View style={styles.colleagues}>
        {Object.entries(COLLEAGUES).map(([roleId, source], index) => (
          <Image key={roleId} source={source} style={[styles.face, index > 0 && styles.nextFace]} />
        ))}
      </View>
      <View style={styles.button}>
        <Text style={styles.label}>{t('welcome.talk.action')}</Text>
      </View>
    </Pressable>
  );
}

/**
 * The figure hangs over the right and bottom edges, and the card's hidden overflow cuts it there.
 * The lamp's two shadows have no blur, only spread, so they make rings: one up to 18, and the
 * other seen alone from 18 to 40. Each face after the first moves back by 10, so four faces of 44
 * take 4 * 44 - 3 * 10 = 146.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 340,
    maxHeight: 480,
    alignItems: 'flex-start',
    padding: 22,
    borderRadius: 32,
    overflow: 'hidden',
    boxShadow: '0px 14px 32px rgba(91, 34, 181, 0.25)',
  },
  lamp: {
    position: 'absolute',
    top: '2%',
    left: '6%',
    width: '88%',
    aspectRatio: 1,
    borderRadius: 999,
    backgroundColor: '#FFE6DC',
    boxShadow: '0px 0px 0px 18px rgba(255, 176, 214, 0.4), 0px 0px 0px 40px rgba(255, 150, 214, 0.18)',
  },
  figure: { position: 'absolute', right: -22, bottom: -12, width: '66%', aspectRatio: 5 / 6 },
  picture: { width: '100%', height: '100%' },
  title: {
    maxWidth: '92%',
    color: '#FFFFFF',
    fontFamily: FONT_FAMILY.poppinsBold,
    fontSize: 24,
    lineHeight: 32,
  },
  text: {
    maxWidth: '70%',
    marginTop: 6,
    color: 'rgba(255, 255, 255, 0.86)',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 21,
  },
  spacer: { flexGrow: 1, minHeight: 16 },
  colleagues: { flexDirection: 'row' },
  face: { width: 44, height: 44 },
  nextFace: { marginLeft: -10 },
  button: {
    marginTop: 14,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: '#FFFFFF',
  },
  label: { color: '#7A2BE8', fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 15, lineHeight: 22 },
});
