/*
 * Shows the customer service page: a picture, a translated description and a button that starts a
 * mail to support. Pressing the button opens a `mailto:` link through `openExternalLink`, and a
 * rejection there ends in an error toast. The screen keeps no state of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { buildSettings } from '@/core/build-settings';
import { useTranslation } from '@/i18n';
import { openExternalLink } from '@/platform/external-links';
import { showErrorToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { SubPage } from '@/ui/page/SubPage';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { ListCard } from '../parts/ListCard';

/**
 * Read once when the module loads. The same value is the button's text and the link's target, so
 * the two can't differ.
 */
const { supportEmail } = buildSettings;

export function CustomerServiceScreen() {
  const { t } = useTranslation('profile');
  // The catch belongs to the press itself: nothing awaits this promise, so without it a failed
  // opening would be an unhandled rejection and the user would see nothing happen.
  const writeMail = () =>
    openExternalLink(`mailto:${supportEmail}`).catch(() => showErrorToast(t('customerService.noMailApp')));

  return (
    <SubPage
      title={t('customerService.title')}
      parent="/(tabs)/profile"
      headerTestID="customer-service-header"
    >
      <View style={styles.content}>
        <Image source={profileImages.inviteFriendsMascot} style={styles.mascot} />
        <ListCard>
          <View style={styles.card}>
            <Text style={styles.description}>{t('customerService.description')}</Text>
            <Pressable
              accessibilityRole="link"
              analytics="profile.customer_service.email_support"
              onPress={writeMail}
              style={styles.button}
            >
              <Text style={styles.address}>{supportEmail}</Text>
            </Pressable>
          </View>
        </ListCard>
      </View>
    </SubPage>
  );
}

/**
 * The button has a minimum height instead of a fixed one, so larger text can stretch it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8 },
  mascot: { alignSelf: 'center', width: 168, height: 168, marginBottom: 16 },
  card: { gap: 16, padding: 20 },
  description: {
    color: PALETTE.ink,
    textAlign: 'center',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 24,
  },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: PALETTE.brandTint,
  },
  address: { color: PALETTE.brandDeep, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 23 },
});
