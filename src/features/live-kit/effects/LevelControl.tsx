/*
 * Lets somebody set a whole-number level with a slider, or with a button on either side of it. It
 * keeps no state: the caller passes the value and gets the wanted one through onChange, and the
 * display moves on when a new value comes back.
 */
import { StyleSheet, View } from 'react-native';
import { Slider } from '@/ui/form/Slider';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { add } from '@/ui/pictures/glyphs/add';
import { remove } from '@/ui/pictures/glyphs/remove';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface LevelControlProps {
  label: string;
  value: number;
  /**
   * The top of the slider and the limit for the "more" button. The bottom is fixed at 0.
   */
  highest: number;
  /** By how much a press changes it. */
  step: number;
  /** Area and panel: its buttons are "<analytics>.less" and "<analytics>.more". */
  analytics: string;
  onChange: (value: number) => void;
}

/** A level from 0 up. */
export function LevelControl({ label, value, highest, step, analytics, onChange }: LevelControlProps) {
  // The level that a press leads to is worked out at render and also read out, so the
  // accessibility label names the result and not the present level.
  const button = (glyph: typeof add, name: 'less' | 'more', next: number) => (
    <Pressable
      analytics={`${analytics}.${name}`}
      accessibilityRole="button"
      accessibilityLabel={`${label} ${next}`}
      hitSlop={6}
      onPress={() => onChange(next)}
      style={styles.button}
    >
      <Glyph of={glyph} size={20} color={DARK_SHEET.accent} />
    </Pressable>
  );
  // Both buttons stop at the ends: with a step of 10 and a highest of 100, 95 goes up to 100 and 5
  // goes down to 0. At an end, a press still reports that same level. The slider moves by 1
  // whatever the step is.
  return (
    <View style={styles.row}>
      {button(remove, 'less', Math.max(0, value - step))}
      <Slider
        value={value}
        maximumValue={highest}
        step={1}
        accessibilityLabel={label}
        onSlidingComplete={onChange}
        style={styles.slider}
        testID={`${analytics}.level`}
      />
      <Text variant="subhead" weight="semiBold" style={styles.value} testID={`${analytics}.value`}>
        {String(value)}
      </Text>
      {button(add, 'more', Math.min(highest, value + step))}
    </View>
  );
}

/**
 * The minimum width of the number keeps the slider from changing its length when 9 becomes 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: DARK_SHEET.raised,
  },
  slider: { flex: 1 },
  value: { minWidth: 30, color: DARK_SHEET.text, textAlign: 'center' },
});
