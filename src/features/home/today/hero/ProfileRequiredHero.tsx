/*
 * Stands in for the day's luck when a profile is still needed: a mascot, a short message and one
 * button that leads to the profile editor. It takes no props and holds no data.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { homeAssets } from '@/ui/pictures/images/home';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { Stage } from '../Stage';

export function ProfileRequiredHero() {
  const { t } = useTranslation('home');
  // The press hands its navigation to the guard instead of calling the router directly, as the
  // other sections of the home do for their own routes.
  const guard = useNavigationSingleFlight();
  return (
    <View style={styles.hero}>
      <Stage figure={homeAssets.profileRequired.mascot} />
      <Text variant="callout" weight="semiBold" style={styles.title}>
        {t('newHome.profileRequired')}
      </Text>
      <StateAction
        analytics="new_home.profile_required.add"
        label={t('newHome.header.addProfile')}
        onPress={() => guard(() => router.navigate('/user-profile-edit'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { zIndex: 0, alignItems: 'center', gap: 8, paddingVertical: 20 },
  title: { maxWidth: 270, marginTop: 28, color: PALETTE.brandDeep, textAlign: 'center' },
});
