import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { useSoulmateFonts } from '../soulmate-fonts';

const TOPICS = ['facialFeatures', 'personalityCode', 'meetingTime', 'loveOutlook'] as const;

export function HeroTitle({ children }: { children: string }) {
  const fonts = useSoulmateFonts();
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      adjustsFontSizeToFit
      minimumFontScale={0.7}
      style={[fonts.title, styles.title]}
    >
      {children}
    </Text>
  );
}

export function TopicChips() {
  const { t } = useTranslation('reports');
  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {TOPICS.map((topic) => (
        <Text key={topic} variant="caption2" weight="regular" style={styles.chip}>
          {t(`soulmate.${topic}`)}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 12, fontSize: 24, lineHeight: 36, textAlign: 'center', color: '#FFF6DC' },
  chips: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 18,
  },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'rgba(217, 184, 255, 0.5)',
    color: PALETTE.white,
    backgroundColor: PALETTE.brandDeep,
  },
});
