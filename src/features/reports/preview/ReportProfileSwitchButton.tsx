import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { DARK_GLASS } from '@/ui/BackButton';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { peopleOutline } from '@/ui/glyphs/people-outline';
import { Pressable } from '@/ui/Pressable';
import { useNavigationSingleFlight } from '@/ui/use-navigation-single-flight';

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
