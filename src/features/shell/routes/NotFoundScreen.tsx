import { Link, Stack } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { COLORS } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { Text } from '@/ui/Text';

export function NotFoundScreen() {
  const { t } = useTranslation('common');
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: 24 + bottom }]}>
      <Stack.Screen options={{ title: t('notFound.title') }} />
      <Text variant="title3" style={styles.text}>
        {t('notFound.description')}
      </Text>
      <Link href="/" replace style={styles.link}>
        <Text variant="callout" style={styles.linkText}>
          {t('notFound.cta')}
        </Text>
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24, backgroundColor: COLORS.light.background },
  text: { fontFamily: FONT_FAMILY.poppinsBold },
  link: { marginTop: 16, paddingVertical: 16 },
  linkText: { color: COLORS.light.primary },
});
