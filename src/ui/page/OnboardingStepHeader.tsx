/*
 * Draws a row with the way back on the left, the count and bars of a two-step progress in the
 * middle, and a skip control on the right. It keeps no state: the step, the busy flag and both
 * handlers come in as props, and presses go straight out through them. The analytics ids and test
 * ids of both controls are built from two prefixes, so another screen can reuse the row under its
 * own names.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BackButton } from '../buttons/BackButton';
import { PALETTE } from '../look/colors';
import { FONT_FAMILY } from '../look/fonts';
import { Glyph } from '../pictures/Glyph';
import { arrowBack } from '../pictures/glyphs/arrow-back';
import { Pressable } from '../press/Pressable';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';

interface OnboardingStepHeaderProps {
  currentStep?: 1 | 2;
  progressLabel: string;
  skipLabel: string;
  onSkip: () => void;
  /**
   * While true, the skip control takes no press and shows a spinner in place of its words. The
   * spoken label stays, with the busy state added.
   */
  isSkipping?: boolean;
  /**
   * Reaches the screen only together with `onBack`, as the arrow drawn without a handler carries
   * no label.
   */
  backLabel?: string;
  // Without it the arrow stays, but does nothing.
  onBack?: () => void;
  analyticsScope?: string;
  testIDPrefix?: string;
  /**
   * Stands before `style` in the row's style list, so a width given there wins over this one.
   */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * One bar for each entry, filled up to and including the current step: step 1 fills the first,
 * step 2 fills both. The total is also written out in the ' / 2' text and in the type of
 * `currentStep`, so a further step has to change all three.
 */
const STEPS = [1, 2] as const;

export const OnboardingStepHeader = ({
  currentStep = 1,
  progressLabel,
  skipLabel,
  onSkip,
  isSkipping = false,
  backLabel,
  onBack,
  analyticsScope = 'onboarding.interest',
  testIDPrefix = 'onboarding-interest',
  width,
  style,
}: OnboardingStepHeaderProps) => (
  <View style={[styles.row, { width }, style]}>
    <View style={styles.side}>
      {onBack ? (
        <BackButton
          accessibilityLabel={backLabel}
          analytics={`${analyticsScope}.back`}
          onPress={onBack}
          testID={`${testIDPrefix}-back`}
        />
      ) : (
        <View style={styles.inertArrow}>
          <Glyph of={arrowBack} size={22} color={PALETTE.inkSoft} />
        </View>
      )}
    </View>
    <View style={styles.progress}>
      <Text accessibilityLabel={progressLabel} style={styles.count}>
        <Text style={[styles.count, styles.currentStep]}>{currentStep}</Text>
        {' / 2'}
      </Text>
      <View style={styles.track}>
        {STEPS.map((step) => (
          <View key={step} style={[styles.half, step <= currentStep && styles.filledHalf]} />
        ))}
      </View>
    </View>
    <View style={[styles.side, styles.rightSide]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={skipLabel}
        accessibilityState={{ busy: isSkipping, disabled: isSkipping }}
        analytics={`${analyticsScope}.skip`}
        disabled={isSkipping}
        hitSlop={10}
        onPress={onSkip}
        style={styles.skip}
        testID={`${testIDPrefix}-skip`}
      >
        {isSkipping ? (
          <ActivityIndicator color={PALETTE.brand} size="small" />
        ) : (
          <Text numberOfLines={1} style={styles.skipLabel}>
            {skipLabel}
          </Text>
        )}
      </Pressable>
    </View>
  </View>
);

/**
 * The track is 161 wide because it holds two halves of 80 and a gap of 1. Both sides share what is
 * left equally, which keeps the progress in the middle whatever the skip label's length: a row of
 * 361 leaves 100 for each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
  rightSide: { alignItems: 'flex-end' },
  inertArrow: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', opacity: 0.3 },
  progress: { width: 161, alignItems: 'center', gap: 4 },
  count: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 20 },
  currentStep: { color: PALETTE.brand },
  track: { width: 161, flexDirection: 'row', gap: 1 },
  half: { width: 80, height: 4, borderRadius: 2, backgroundColor: 'rgba(160, 71, 255, 0.16)' },
  filledHalf: { backgroundColor: PALETTE.brandBright },
  skip: { minHeight: 40, maxWidth: '100%', justifyContent: 'center' },
  skipLabel: { color: PALETTE.inkMuted, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 20 },
});
