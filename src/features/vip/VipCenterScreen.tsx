/*
 * Shows a page that consists of a blurred picture, a dark shade over it, a header and a popup in
 * the middle with a mascot, a title and a short text. It keeps no state of its own: the texts come
 * from the 'home' translations and the pictures from the feature's image list. The header's back
 * button and the round button under the card do the same thing, which is to leave the page.
 */
import { Stack } from 'expo-router';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { vipImages } from './images';

export function VipCenterScreen() {
  const { t } = useTranslation('home');
  // The popup is part of the page and can't be closed by itself, so closing it means leaving. The
  // header and the close button share this function for that reason.
  const leave = () => goBackOr('/(tabs)/profile');

  // The order of the children is the order in which they are painted. The picture and the shade
  // fill the whole screen and must come before the header and the popup, or they would cover them.
  // Within the card, too, the background picture comes first and the two texts lie on top of it.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Stack.Screen options={{ title: t('vipCenter.title') }} />
      <Image
        source={vipImages.vipCenterBlurBackground}
        resizeMode="cover"
        fadeDuration={0}
        style={styles.fill}
      />
      <View style={[styles.fill, styles.shade]} />
      <InsetPageHeader
        title={t('vipCenter.title')}
        titleClassName="text-[18px] font-semibold text-white"
        onBackPress={leave}
        accessibilityLabel="Go back"
        backButtonIconColor={PALETTE.white}
        backButtonStyle={styles.backButton}
      />
      <View style={styles.popup}>
        <Image source={vipImages.vipCenterPopupMascot} resizeMode="contain" style={styles.mascot} />
        <View style={styles.card}>
          <Image source={vipImages.vipCenterPopupCard} resizeMode="stretch" style={styles.fill} />
          <Text style={styles.title}>{t('vipCenter.popupTitle')}</Text>
          <Text style={styles.body}>{t('vipCenter.popupBody')}</Text>
        </View>
        <Pressable
          role="button"
          aria-label="Close VIP Center popup"
          analytics="vip.vip_center.close"
          onPress={leave}
          style={styles.close}
        >
          <Glyph of={close} size={22} color={PALETTE.white} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The width and height of 'auto' in fill undo the size that a bundled picture brings along, so
 * that the four edges decide instead. The mascot's margin of -22 pulls the card up beneath it, and
 * its zIndex keeps it in front. The card's padding of 34 above and 54 below sets the centred texts
 * 10 higher than the middle. The close button is a circle because its radius of 20 is half its
 * side of 40.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: PALETTE.black },
  fill: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  backButton: { backgroundColor: 'transparent', borderWidth: 0 },
  popup: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 54,
  },
  mascot: { width: 100, height: 100, marginBottom: -22, zIndex: 1 },
  card: {
    width: '100%',
    maxWidth: 300,
    minHeight: 156,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 24,
    paddingTop: 34,
    // The clouds at its foot.
    paddingBottom: 54,
    borderRadius: 24,
    overflow: 'hidden',
  },
  title: {
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 20,
    lineHeight: 28,
    color: PALETTE.white,
    textAlign: 'center',
  },
  body: {
    maxWidth: 230,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 21,
    color: PALETTE.white,
    textAlign: 'center',
  },
  close: {
    width: 40,
    height: 40,
    marginTop: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1.5,
    borderColor: PALETTE.white,
  },
});
