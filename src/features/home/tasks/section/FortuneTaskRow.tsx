import type {
  FortuneTaskDimension,
  FortuneTaskItem,
  FortuneTaskMode,
} from '@orlavo/shared-types/fortune-task';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { NATIVE_DRIVER } from '@/platform/motion';
import { PALETTE } from '@/ui/look/colors';
import { useAnimatedValue } from '@/ui/look/use-animated-value';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowUp } from '@/ui/pictures/glyphs/arrow-up';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { getTaskAnalyticsParams } from '../complete-task';

const TICK_MS = 160;
const BOLD_CHECKMARK = checkmark.map((shape) => ({ ...shape, stroke: 72 }));

// The accents are too light to be read, so each has a darker ink for its word.
const DIMENSION_COLORS = {
  love: {
    accent: '#F780BB',
    ink: '#B3246B',
    wash: ['rgba(220, 222, 255, 0.20)', 'rgba(255, 151, 248, 0.20)'],
  },
  career: {
    accent: '#47C6FF',
    ink: '#0B659C',
    wash: ['rgba(220, 222, 255, 0.20)', 'rgba(151, 208, 255, 0.20)'],
  },
  wealth: {
    accent: '#F8CC4F',
    ink: '#855C00',
    wash: ['rgba(255, 249, 220, 0.20)', 'rgba(255, 241, 151, 0.20)'],
  },
  health: {
    accent: '#00E880',
    ink: '#077244',
    wash: ['rgba(220, 248, 255, 0.20)', 'rgba(151, 255, 157, 0.20)'],
  },
};

interface FortuneTaskRowProps {
  task: FortuneTaskItem;
  isPending: boolean;
  businessDate: string;
  mode: FortuneTaskMode;
  onComplete: (task: FortuneTaskItem) => void;
}

export function FortuneTaskRow({ task, isPending, businessDate, mode, onComplete }: FortuneTaskRowProps) {
  const { t } = useTranslation('home');
  const done = task.completed && styles.done;
  return (
    <Pressable
      analytics={{
        name: 'home.fortune_insight.complete_fortune_task',
        params: getTaskAnalyticsParams(task, mode, businessDate),
      }}
      accessibilityRole="checkbox"
      accessibilityLabel={t('fortuneInsight.luckyTasks.taskAccessibilityLabel', { task: task.fullText })}
      aria-checked={task.completed}
      disabled={task.completed || isPending}
      onPress={() => onComplete(task)}
      style={styles.row}
    >
      <TaskCheckbox isChecked={task.completed} />
      <Text variant="footnote" weight="medium" style={[styles.subject, done]}>
        {task.subject}
        <Text variant="caption1" weight="regular" style={[styles.supplement, done]}>
          {`（${task.supplement}）`}
        </Text>
      </Text>
      <DimensionPill dimension={task.dimension} />
    </Pressable>
  );
}

function TaskCheckbox({ isChecked }: { isChecked: boolean }) {
  const toValue = isChecked ? 1 : 0;
  const progress = useAnimatedValue(toValue);
  useEffect(() => {
    const tick = Animated.timing(progress, { toValue, duration: TICK_MS, useNativeDriver: NATIVE_DRIVER });
    tick.start();
    return () => tick.stop();
  }, [progress, toValue]);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.72, 1] });
  return (
    <View style={[styles.box, isChecked && styles.checkedBox]}>
      <Animated.View style={{ opacity: progress, transform: [{ scale }] }}>
        <Glyph of={BOLD_CHECKMARK} size={14} color={PALETTE.brand} />
      </Animated.View>
    </View>
  );
}

function DimensionPill({ dimension }: { dimension: FortuneTaskDimension }) {
  const { t } = useTranslation('home');
  const { accent, ink, wash } = DIMENSION_COLORS[dimension];
  return (
    <Gradient colors={wash} {...DOWNWARDS} style={[styles.pill, { borderColor: accent }]}>
      <Text variant="caption2" weight="medium" numberOfLines={1} style={{ color: ink }}>
        {t(`fortuneInsight.luckyTasks.dimensions.${dimension}`)}
      </Text>
      <View style={styles.rising}>
        <Glyph of={arrowUp} size={12} color={ink} />
      </View>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  subject: { flex: 1, fontSize: 14, color: PALETTE.ink },
  supplement: { color: PALETTE.inkMuted },
  done: { color: PALETTE.greyDark, textDecorationLine: 'line-through' },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: PALETTE.greyViolet,
    backgroundColor: PALETTE.white,
  },
  checkedBox: { borderColor: PALETTE.brand },
  pill: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    borderRadius: 13,
    borderWidth: 1,
    overflow: 'hidden',
  },
  rising: { transform: [{ rotate: '45deg' }] },
});
