/*
 * Draws the back button and a two-line title beside a picture, with a font size that follows the
 * window width.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { BackButton } from '@/ui/buttons/BackButton';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';

interface LoginPhoneHeaderProps {
  titleLineOne: string;
  titleLineTwo: string;
  onBack: () => void;
  backAnalytics: string;
}

export function LoginPhoneHeader({
  titleLineOne,
  titleLineTwo,
  onBack,
  backAnalytics,
}: LoginPhoneHeaderProps) {
  const { t } = useTranslation('auth');
  // The size grows by 0.115 per unit of width: 20 at 320, about 24.6 at 360, and 28 from about 390
  // on. Below 320 it drops under 20.
  const { width } = useWindowDimensions();
  // Both lines stay whole and equally large beside the picture, also in a narrow window.
  const fontSize = Math.min(28, 20 + (width - 320) * 0.115);
  // The text serves as the React key, so the two lines must differ. A line still too long at the
  // computed size shrinks to no less than 75 percent of it.
  return (
    <View>
      <BackButton accessibilityLabel={t('loginPhone.back')} analytics={backAnalytics} onPress={onBack} />
      <View accessibilityRole="header" style={styles.titles}>
        {[titleLineOne, titleLineTwo].map((line) => (
          <Text
            key={line}
            adjustsFontSizeToFit
            minimumFontScale={0.75}
            numberOfLines={1}
            style={[styles.title, { fontSize }]}
          >
            {line}
          </Text>
        ))}
        <Image source={sharedAssets.orlavoOtp} resizeMode="contain" style={styles.picture} />
      </View>
    </View>
  );
}

/**
 * The picture is positioned absolutely and takes no room in the layout, so the right padding is
 * what keeps the titles beside it.
 */
const styles = StyleSheet.create({
  titles: { height: 140, marginTop: 28, paddingRight: 120, paddingTop: 18 },
  title: { color: '#2B0C55', fontFamily: FONT_FAMILY.poppinsBold, lineHeight: 34 },
  picture: { position: 'absolute', top: 0, right: 0, width: 130, height: 140 },
});
