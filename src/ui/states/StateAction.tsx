/*
 * Draws the button of an empty or failed state in one of two forms: a small outlined pill when
 * compact, a wide gradient button otherwise. Both get the same press props, so the handler, the
 * analytics id and the test id work alike in either.
 */
import { StyleSheet } from 'react-native';
import { GradientActionButton } from '../buttons/GradientActionButton';
import { PALETTE } from '../look/colors';
import { useSheetColors } from '../look/sheet-colors';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

/**
 * Has no compact of its own: Empty sets that after spreading these props, so the button follows
 * the size of its frame.
 */
export interface StateActionProps {
  label: string;
  analytics: AnalyticsId;
  onPress: () => void;
  testID?: string;
}

/** The one thing to do when there is nothing to show. Within a card it leaves the page its main button. */
export function StateAction({ label, compact, ...press }: StateActionProps & { compact?: boolean }) {
  const { accent, raised } = useSheetColors();
  // The pill takes its colours from the sheet around it, which StateFrame provides, so it also
  // suits a dark one.
  if (compact) {
    return (
      <Pressable
        {...press}
        accessibilityRole="button"
        hitSlop={6}
        style={[styles.pill, { backgroundColor: raised }]}
      >
        <Text variant="footnote" weight="medium" style={{ color: accent }}>
          {label}
        </Text>
      </Pressable>
    );
  }
  return (
    <GradientActionButton {...press} style={styles.button}>
      <Text variant="callout" weight="medium" style={styles.buttonLabel}>
        {label}
      </Text>
    </GradientActionButton>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 168, marginTop: 8 },
  buttonLabel: { color: PALETTE.white, textAlign: 'center' },
  pill: {
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: PALETTE.brandLight,
  },
});
