import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { documentTextOutline } from '@/ui/pictures/glyphs/document-text-outline';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';

export const HEADER_ACTIONS_WIDTH = 81;

export function ReportHeaderActions() {
  const { t } = useTranslation('reports');
  const guard = useNavigationSingleFlight();
  return (
    <View style={styles.pill}>
      <Pressable
        analytics="reports.screen.profile"
        accessibilityRole="button"
        accessibilityLabel={t('actions.profile')}
        hitSlop={8}
        onPress={() => guard(() => router.navigate('/user-profiles'))}
        testID="reports-profile-action"
      >
        <profileIcons.editUser width={24} height={24} />
      </Pressable>
      <View style={styles.divider} />
      <Pressable
        analytics="reports.screen.purchased"
        accessibilityRole="button"
        accessibilityLabel={t('actions.purchased')}
        hitSlop={8}
        onPress={() => router.navigate('/my-reports')}
        testID="reports-purchased-action"
      >
        <Glyph of={documentTextOutline} size={24} color={PALETTE.slate} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: HEADER_ACTIONS_WIDTH,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.78)',
  },
  divider: { width: 1, height: 16, backgroundColor: PALETTE.edge },
});
