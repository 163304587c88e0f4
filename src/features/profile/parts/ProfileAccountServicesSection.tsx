/*
 * Shows a titled card with a row of shortcuts to the account's own pages. The entries come from a
 * constant table, whose keys choose the label and test ID and whose paths are pushed on the
 * router. Each press goes through a navigation guard before the router is called.
 */
import { useRouter } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Text } from '@/ui/text/Text';
import { ProfileBrightEdgeCard } from './ProfileBrightEdgeCard';

/**
 * The key does several jobs: 'myOrders' yields the translation me.service.rows.myOrders and the
 * test ID profile.me.myOrders, and 'myVouchers' also selects the tinted tile. Renaming one means
 * changing the translations too. The const assertion keeps keys and paths as literal types, so
 * that they can be checked where they are used.
 */
const SERVICES = [
  { key: 'myOrders', picture: profileImages.meSpaceOrdersIcon, href: '/my-orders' },
  { key: 'personalProfile', picture: profileImages.meSpaceProfileIcon, href: '/edit-my-info' },
  { key: 'myVouchers', picture: profileImages.meSpaceVouchersIcon, href: '/my-vouchers' },
  { key: 'myReports', picture: profileImages.meSpaceReportsIcon, href: '/my-reports' },
] as const;

export function ProfileAccountServicesSection() {
  const { t } = useTranslation('profile');
  const router = useRouter();
  // Shared by all entries, so presses on two different ones meet the same guard rather than one
  // apiece.
  const guardNavigation = useNavigationSingleFlight();
  return (
    <ProfileBrightEdgeCard contentStyle={styles.card} gradientId="meServiceCardBorderGradient">
      <Text accessibilityRole="header" style={styles.title}>
        {t('me.service.title')}
      </Text>
      <View style={styles.row}>
        {SERVICES.map(({ key, picture, href }) => (
          <Pressable
            key={key}
            accessibilityRole="button"
            analytics="profile.me.open_service_row"
            onPress={() => guardNavigation(() => router.push(href))}
            style={styles.entry}
            testID={`profile.me.${key}`}
          >
            {key === 'myVouchers' ? (
              // A ticket without a ground of its own.
              <Gradient
                colors={['rgba(255, 176, 96, 0.18)', 'rgba(255, 138, 61, 0.34)']}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={styles.tile}
              >
                <Image source={picture} style={styles.smallPicture} />
              </Gradient>
            ) : (
              <Image source={picture} style={styles.picture} />
            )}
            <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.75} style={styles.label}>
              {t(`me.service.rows.${key}`)}
            </Text>
          </Pressable>
        ))}
      </View>
    </ProfileBrightEdgeCard>
  );
}

/**
 * The voucher picture is 32 wide in a tile of 44, which leaves 6 on either side and gives the tile
 * the same outline as the 44-wide pictures next to it. Equal flex with a minimum width of 0 keeps
 * the columns equally wide, however long a translated label is.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  title: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 16, lineHeight: 24 },
  row: { flexDirection: 'row' },
  entry: { flex: 1, minWidth: 0, alignItems: 'center', gap: 6 },
  picture: { width: 44, height: 44 },
  tile: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  smallPicture: { width: 32, height: 32 },
  label: {
    maxWidth: '100%',
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
});
