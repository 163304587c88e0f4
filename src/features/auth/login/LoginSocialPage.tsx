/*
 * Lays out the first login page: a top bar with the language menu, the brand, and the ways to sign
 * in. It keeps no state of its own, and without agreement the sign-in buttons ask for the terms
 * instead of going ahead. The brand's place is calculated so that it sits on the lit circle of the
 * backdrop, which is drawn elsewhere.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { usePageHeight } from '@/platform/strip-below';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { call } from '@/ui/pictures/glyphs/call';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { LoginProviderButton } from '../social/LoginProviderButton';
import type { SocialPhoneBinding } from '../social/social-phone-binding';
import { useLoginProviders } from '../social/use-login-providers';
import { LoginLanguageMenu } from './LoginLanguageMenu';

// The background's picture, which covers the window, and the middle of its lit circle.
const PICTURE_RATIO = 1688 / 780;
/**
 * A share of the picture's height, about 0.267 from its top.
 */
const LIGHT_HEIGHT = 450 / 1688;

/**
 * The bar's 34 plus the 14 of padding that the screen puts above its content. A change to either
 * has to be made here too.
 */
const TOP_BAR_END = 48;
/**
 * The wordmark's line of 34 with its margin of 14 above.
 */
const WORDMARK_HEIGHT = 48;

interface LoginSocialPageProps {
  isLanguageMenuOpen: boolean;
  onLanguageMenuChange: (isOpen: boolean) => void;
  // Without it, no way of signing in opens.
  hasAgreed: boolean;
  onAgreementRequired: () => void;
  onPhoneBindingRequired: (binding: SocialPhoneBinding) => void;
  onPhonePress: () => void;
  onLogoTap: () => void;
  /**
   * Comes singly, as onLogoTap does; the screen does the counting.
   */
  onCornerTap: () => void;
}

export function LoginSocialPage({
  isLanguageMenuOpen,
  onLanguageMenuChange,
  hasAgreed,
  onAgreementRequired,
  onPhoneBindingRequired,
  onPhonePress,
  onLogoTap,
  onCornerTap,
}: LoginSocialPageProps) {
  const { t } = useTranslation('auth');
  const providers = useLoginProviders(hasAgreed, onPhoneBindingRequired);
  // Chooses the handler at render and returns it uncalled: with agreement the button proceeds,
  // without it the same tap raises the request for the terms.
  const ifAgreed = (proceed: () => void) => (hasAgreed ? proceed : onAgreementRequired);
  return (
    <>
      <View style={styles.topBar}>
        <Pressable accessible={false} activeOpacity={1} onPress={onCornerTap} style={styles.corner} />
        <LoginLanguageMenu isOpen={isLanguageMenuOpen} onOpenChange={onLanguageMenuChange} />
      </View>
      <Brand onPress={onLogoTap} />
      <View style={styles.ways}>
        {providers.map((provider) => (
          <LoginProviderButton key={provider.name} provider={provider} onPress={ifAgreed(provider.signIn)} />
        ))}
        {providers.length > 0 && <Divider label={t('loginScreen.or')} />}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('loginPhone.phoneNumberLabel')}
          analytics="auth.login.continue_phone"
          onPress={ifAgreed(onPhonePress)}
          pressedScale={0.94}
          style={styles.phone}
        >
          <View style={styles.phoneShadow}>
            <Gradient colors={[PALETTE.brandSoft, PALETTE.brand]} style={styles.phoneDisc}>
              <Glyph of={call} size={28} color={PALETTE.white} />
            </Gradient>
          </View>
          <Text style={styles.phoneLabel}>{t('loginPhone.phoneNumberLabel')}</Text>
        </Pressable>
      </View>
    </>
  );
}

// Stands in the light of the background.
function Brand({ onPress }: { onPress: () => void }) {
  const { width } = useWindowDimensions();
  const height = usePageHeight();
  const { top } = useSafeAreaInsets();
  // A third of the window's width up to 128, which is reached from 384 on.
  const size = Math.min(128, width / 3);
  // The picture covers the page, centred, so its drawn height is the larger of the page's height
  // and the width times the ratio. The circle lies about 0.233 of that height above the middle.
  // For 390 by 844 both candidates are 844, and the light falls at 422 - 197 = 225.
  const light = height / 2 + (LIGHT_HEIGHT - 0.5) * Math.max(height, width * PICTURE_RATIO);
  // Centres image and wordmark on the light, less what already lies above them. With a top inset
  // of 47 that gives 225 - 88 - 47 - 48 = 42. In a wide window, say 1200 by 800, the light falls
  // above the page, and the margin stops at 0 to keep the brand below the top bar.
  const marginTop = Math.max(0, light - (size + WORDMARK_HEIGHT) / 2 - top - TOP_BAR_END);
  return (
    <Pressable accessible={false} activeOpacity={1} onPress={onPress} style={[styles.brand, { marginTop }]}>
      <Image source={sharedAssets.avatar} style={{ width: size, height: size, borderRadius: size / 2 }} />
      <Text style={styles.wordmark}>ORLAVO</Text>
    </Pressable>
  );
}

/**
 * Shown only when there are provider buttons, since it parts them from the phone button.
 */
const Divider = ({ label }: { label: string }) => (
  <View style={styles.divider}>
    <View style={styles.line} />
    <Text style={styles.dividerLabel}>{label}</Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  topBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    zIndex: 1,
  },
  corner: { width: 48, height: 34 },
  brand: { alignItems: 'center', alignSelf: 'center' },
  wordmark: {
    marginTop: 14,
    // The last letter's spacing would push the word off the middle.
    marginRight: -7,
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.montserratBold,
    fontSize: 26,
    lineHeight: 34,
    letterSpacing: 7,
  },
  ways: { flex: 1, justifyContent: 'center', gap: 14, paddingTop: 40 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 14, marginVertical: 6 },
  line: { flex: 1, height: 1, backgroundColor: 'rgba(75, 28, 156, 0.14)' },
  dividerLabel: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
  },
  phone: { alignSelf: 'center', alignItems: 'center', gap: 10 },
  phoneShadow: { borderRadius: 34, boxShadow: '0 10px 24px rgba(141, 53, 255, 0.34)' },
  phoneDisc: {
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
  },
  phoneLabel: {
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 22,
  },
});
