import { Children, type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Defs, RadialGradient, Rect, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { Bone, Skeleton } from '@/ui/states/Skeleton';

const GLOWS = [
  { color: '#8FD0FF', cx: '0%', cy: '100%' },
  { color: PALETTE.brandLight, cx: '100%', cy: '0%' },
];

/** Draws a hairline between its children. */
export const TaskCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    <TaskCardBackground />
    {Children.map(children, (child, index) => (
      <View style={index > 0 && styles.separated}>{child}</View>
    ))}
  </View>
);

function TaskCardBackground() {
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        {GLOWS.map(({ color, ...centre }) => (
          <RadialGradient key={color} id={id + color.slice(1)} r="70%" {...centre}>
            <Stop offset={0} stopColor={color} stopOpacity={0.26} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      {GLOWS.map(({ color }) => (
        <Rect key={color} width="100%" height="100%" fill={`url(#${id + color.slice(1)})`} />
      ))}
    </Svg>
  );
}

export function FortuneTasksSkeleton() {
  const { t } = useTranslation('home');
  return (
    <View accessible role="progressbar" aria-label={t('fortuneInsight.luckyTasks.loading')}>
      <TaskCard>
        {[1, 2, 3].map((row) => (
          <Skeleton key={row} style={styles.row}>
            <Bone width={20} height={20} radius={6} />
            <View style={styles.lines}>
              <Bone width="80%" />
              <Bone width="58%" />
            </View>
            <Bone width={64} height={26} />
          </Skeleton>
        ))}
      </TaskCard>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 190,
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    overflow: 'hidden',
  },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#E2D8F0' },
  row: { height: 62, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  lines: { flex: 1, gap: 8 },
});
