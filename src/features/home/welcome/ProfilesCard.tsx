/*
 * Draws a card on the welcome page that leads to the user's profiles. The whole card is one
 * button, and its press goes through a navigation guard before the route is pushed.
 */
import { router } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { FONT_FAMILY } from '@/ui/fonts';
import { Glyph } from '@/ui/Glyph';
import { chevronForward } from '@/ui/glyphs/chevron-forward';
import { profileImages } from '@/ui/images/profile-images';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';

export function ProfilesCard() {
  const { t } = useTranslation('home');
  const guardNavigation = useNavigationSingleFlight();
  // The label on the button gives a screen reader the title alone, in place of the texts inside.
  // Picture and chevron need no labels of their own.
  return (
    <Pressable
      analytics="home.welcome.open_profiles"
      accessibilityRole="button"
      accessibilityLabel={t('welcome.profiles.title')}
      onPress={() => guardNavigation(() => router.push('/user-profiles'))}
      style={styles.card}
    >
      <Image source={profileImages.meSpaceProfileIcon} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{t('welcome.profiles.title')}</Text>
        <Text style={styles.text}>{t('welcome.profiles.text')}</Text>
      </View>
      <Glyph of={chevronForward} size={18} color="#B9A9D6" />
    </Pressable>
  );
}

/**
 * The texts take the room left between picture and chevron. A minimum width of 0 lets them shrink
 * and wrap, so a long translation doesn't push the chevron out of the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    backgroundColor: 'rgba(255, 255, 255, 0.72)',
  },
  picture: { width: 52, height: 52 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { color: '#212121', fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 16, lineHeight: 24 },
  text: { color: '#5B5470', fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 19 },
});
