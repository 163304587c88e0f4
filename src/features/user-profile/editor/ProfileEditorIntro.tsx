/*
 * Introduces the profile form with a title and a subtitle beside a picture. It takes no props and
 * keeps no state; its words come from the profile translations.
 */
import { Image, StyleSheet, View } from 'react-native';
import hareWithCalendar from '@/assets/home/profile-required-mascot.webp';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

export function ProfileEditorIntro() {
  const { t } = useTranslation('profile');
  return (
    <View style={styles.intro}>
      <View style={styles.words}>
        <Text accessibilityRole="header" variant="title1" style={styles.title}>
          {t('editProfile.intro.title')}
        </Text>
        <Text variant="subhead" className="text-[#6F6E7F]">
          {t('editProfile.intro.subtitle')}
        </Text>
      </View>
      <Image resizeMode="contain" source={hareWithCalendar} style={styles.picture} />
    </View>
  );
}

/**
 * The words take the width that the picture leaves, and minWidth 0 lets them shrink and wrap.
 * Negative margins let the picture reach beyond its place: of its height the row counts 148 - 12 -
 * 8 = 128, and of its width 124 - 8 = 116.
 */
const styles = StyleSheet.create({
  intro: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold },
  words: { flex: 1, minWidth: 0, gap: 8 },
  picture: { width: 124, height: 148, marginTop: -12, marginBottom: -8, marginRight: -8 },
});
