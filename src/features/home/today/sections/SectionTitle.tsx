/*
 * Draws a section's heading row: the title on a decorative bar, with at most one action at the
 * other end. The bar has to be as wide as the text, which is known only after layout, so a first
 * render uses a guessed width and the measured one then replaces it through state. The mark picks
 * the bar's picture, its guess and its overhang. The action is either refresh or view all, and the
 * row has none if neither is asked for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { newHomeAssets } from '../../pictures';
import { useIsNarrow } from '../Stage';

/**
 * The assumed width stands in for the title until it is measured, and the overflow is how far the
 * bar runs past the text. For topics the first bar is 116 + 18.97 = 134.97 wide.
 */
const MARKS = {
  topics: { assumedWidth: 116, overflow: 18.97 },
  reports: { assumedWidth: 139, overflow: 19.96 },
  recommendations: { assumedWidth: 164, overflow: 18.96 },
};

interface SectionTitleProps {
  children: string;
  mark: keyof typeof MARKS;
  onViewAll?(): void;
  showRefresh?: boolean;
  onRefresh?(): void;
  /**
   * Counts only together with showRefresh: it blocks the press and puts a spinner in the arrow's
   * place.
   */
  refreshDisabled?: boolean;
}

export function SectionTitle({
  children,
  mark,
  onViewAll,
  showRefresh,
  onRefresh,
  refreshDisabled,
}: SectionTitleProps) {
  const { t } = useTranslation('home');
  const isNarrow = useIsNarrow();
  // Zero means not measured yet. Later layouts count only if they differ by more than 0.5, so
  // 120.3 after 120 causes no further render.
  const [width, setWidth] = useState(0);
  const { assumedWidth, overflow } = MARKS[mark];
  const Bar = newHomeAssets.sectionTitleBars[mark];
  // Refresh wins if both are given. Without a handler for it the button still shows, and a press
  // does nothing.
  const onAction = showRefresh ? onRefresh : onViewAll;
  return (
    <View style={styles.row} testID={`new-home-section-header-${mark}`}>
      <View style={[styles.block, { paddingRight: overflow }]}>
        <View style={styles.accent} testID={`new-home-section-title-mark-${mark}`}>
          <Bar width={(width || assumedWidth) + overflow} />
          <newHomeAssets.sectionTitleSmile style={styles.smile} />
        </View>
        <View
          onLayout={({ nativeEvent: { layout } }) =>
            Math.abs(layout.width - width) > 0.5 && setWidth(layout.width)
          }
          testID={`new-home-section-title-content-${mark}`}
        >
          <Text
            role="heading"
            weight="semiBold"
            numberOfLines={1}
            style={[styles.title, isNarrow && styles.narrowTitle]}
          >
            {children}
          </Text>
        </View>
      </View>
      {(showRefresh || onViewAll) && (
        <Pressable
          analytics={showRefresh ? 'new_home.ai_questions.refresh' : 'new_home.section.view_all'}
          accessibilityRole="button"
          disabled={showRefresh && refreshDisabled}
          onPress={() => onAction?.()}
          style={styles.action}
        >
          {showRefresh &&
            (refreshDisabled ? (
              <ActivityIndicator aria-hidden size="small" color={PALETTE.brand} />
            ) : (
              <newHomeAssets.refreshArrow width={16} />
            ))}
          <Text variant="footnote" weight="regular" style={styles.label}>
            {t(showRefresh ? 'newHome.actions.refresh' : 'newHome.actions.viewAll')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  block: { flexShrink: 1 },
  accent: { position: 'absolute', left: 0, bottom: 0, pointerEvents: 'none' },
  smile: { position: 'absolute', right: 3, top: -2 },
  title: { fontSize: 18, lineHeight: 28, color: PALETTE.ink },
  narrowTitle: { fontSize: 16 },
  action: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { color: PALETTE.inkMuted },
});
