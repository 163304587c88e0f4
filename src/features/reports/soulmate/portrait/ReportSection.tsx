import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { Text } from '@/ui/text/Text';
import { FigmaGradient } from '../FigmaGradient';
import { useSoulmateFonts } from '../soulmate-fonts';

const SHEEN = [PALETTE.white, '#F8F2FF', PALETTE.white];

interface CardProps {
  angle?: number;
  children: ReactNode;
}

export const ReportCardSurface = ({ angle = 139.16, children }: CardProps) => (
  <FigmaGradient angle={angle} colors={SHEEN} style={styles.card}>
    {children}
  </FigmaGradient>
);

export function ReportSection({ title, angle, children }: CardProps & { title: string }) {
  const fonts = useSoulmateFonts();
  return (
    <ReportCardSurface angle={angle}>
      <View style={styles.heading}>
        <Glyph of={star} size={16} color={PALETTE.brandBright} />
        <Text accessibilityRole="header" variant="title3" style={[fonts.title, styles.title]}>
          {title}
        </Text>
      </View>
      {children}
    </ReportCardSurface>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.white,
    overflow: 'hidden',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: PALETTE.brandDeep },
});
