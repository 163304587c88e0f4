import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { DARK_GLASS } from '@/ui/buttons/BackButton';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { peopleOutline } from '@/ui/pictures/glyphs/people-outline';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';

export function ReportProfileSwitchButton() {
  const { t } = useTranslation('reports');
  const guard = useNavigationSingleFlight();
  return (
    <Pressable
      accessibilityLabel={t('profileSelector.title')}
      accessibilityRole="button"
      analytics="reports.preview.change_profile"
      hitSlop={10}
      onPress={() => guard(() => router.navigate('/user-profiles'))}
      style={styles.circle}
      testID="report-preview-profile-switch"
    >
      <Glyph of={peopleOutline} size={24} color={PALETTE.white} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: {
    ...DARK_GLASS,
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: PALETTE.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
