import { Stack } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Text } from '@/ui/text/Text';

const SECTIONS = ['core', 'expiry', 'upgrade'] as const;

const isInstructionHeading = (line: string) => /^(?:[一二三四五六七八九十]+、|【.+】)/.test(line);

export function PointsCenterInstructionsScreen() {
  const { t } = useTranslation('home');
  const title = t('pointsCenter.instructionsScreenTitle');
  return (
    <AppBackground>
      <Stack.Screen options={{ title }} />
      <InsetPageHeader
        title={title}
        accessibilityLabel={t('pointsCenter.back')}
        onBackPress={() => goBackOr('/points-center')}
      />
      <ScrollView focusable contentContainerStyle={styles.card}>
        {SECTIONS.map((section) => (
          <View key={section} style={styles.lines}>
            <Text
              role="heading"
              variant={section === 'core' ? 'title3' : 'callout'}
              weight="semiBold"
              numberOfLines={section === 'core' ? 1 : undefined}
              style={styles.dark}
            >
              {t(`pointsCenter.instructions.items.${section}.title`)}
            </Text>
            <InstructionBody text={t(`pointsCenter.instructions.items.${section}.body`)} />
          </View>
        ))}
        <InstructionBody text={t('pointsCenter.instructions.signature')} />
        <Text variant="caption1" weight="regular" style={styles.soft}>
          {t('pointsCenter.instructions.footnote')}
        </Text>
      </ScrollView>
    </AppBackground>
  );
}

const InstructionBody = ({ text }: { text: string }) =>
  text
    .split(/\r?\n/)
    .filter((line) => line.trim())
    .map((line) => {
      const isHeading = isInstructionHeading(line);
      return (
        <Text
          key={line}
          variant="subhead"
          weight={isHeading ? 'medium' : 'regular'}
          style={isHeading ? styles.dark : styles.soft}
        >
          {line}
        </Text>
      );
    });

const styles = StyleSheet.create({
  card: {
    gap: 20,
    marginHorizontal: 16,
    marginBottom: 48,
    padding: 20,
    borderRadius: 28,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  lines: { gap: 6 },
  dark: { color: PALETTE.ink },
  soft: { color: PALETTE.inkMuted },
});
