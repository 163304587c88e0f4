/*
 * Draws the date and the time of birth side by side with a calendar icon after them. It keeps no
 * state: the texts come from the caller, and presses go back through two callbacks, the icon doing
 * the same as the date. The row is built here and handed to `renderContainer`, so each form can
 * put its own frame around it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Icon } from '@/ui/pictures/Icon';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface BirthDateTimeFieldProps {
  birthDate: string;
  birthTime: string;
  /**
   * Needed even when a value is set, because the placeholders also name the buttons for screen
   * readers.
   */
  birthDatePlaceholder: string;
  birthTimePlaceholder: string;
  label?: string;
  /**
   * Called only when there is a label that isn't empty.
   */
  renderLabel?: (label: string) => ReactNode;
  /**
   * Has to return the row inside its result, or there is nothing to press.
   */
  renderContainer: (row: ReactNode) => ReactNode;
  onOpenDatePicker: () => void;
  onOpenTimePicker: () => void;
  /**
   * Comes last in the style list, so a colour given here also replaces the paler one of a
   * placeholder.
   */
  valueTextStyle?: StyleProp<TextStyle>;
}

export const BirthDateTimeField = ({
  birthDate,
  birthTime,
  birthDatePlaceholder,
  birthTimePlaceholder,
  label,
  renderLabel = (text) => <Text>{text}</Text>,
  renderContainer,
  onOpenDatePicker,
  onOpenTimePicker,
  valueTextStyle,
}: BirthDateTimeFieldProps) => (
  <View>
    {label ? renderLabel(label) : null}
    {renderContainer(
      <View style={styles.row}>
        <View style={styles.values}>
          <Value
            analytics="common.birth_date_time_field.open_date_picker"
            text={birthDate}
            placeholder={birthDatePlaceholder}
            onPress={onOpenDatePicker}
            style={valueTextStyle}
          />
          <Value
            analytics="common.birth_date_time_field.open_time_picker"
            text={birthTime}
            placeholder={birthTimePlaceholder}
            onPress={onOpenTimePicker}
            style={valueTextStyle}
          />
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={birthDatePlaceholder}
          analytics="common.birth_date_time_field.open_date_picker_icon"
          hitSlop={8}
          onPress={onOpenDatePicker}
          style={styles.icon}
        >
          <Icon
            materialCommunityIcon={{ name: 'calendar-month-outline', size: 28, color: PALETTE.charcoal }}
          />
        </Pressable>
      </View>,
    )}
  </View>
);

interface ValueProps {
  analytics: string;
  text: string;
  placeholder: string;
  onPress: () => void;
  style?: StyleProp<TextStyle>;
}

/**
 * One pressable text. With the placeholder 'Date' and the text '1990-05-17' a screen reader says
 * 'Date, 1990-05-17', and without a text just 'Date'. The text is 24 high, and 12 above and below
 * make 48 to press.
 */
const Value = ({ analytics, text, placeholder, onPress, style }: ValueProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={text ? `${placeholder}, ${text}` : placeholder}
    analytics={analytics}
    hitSlop={{ top: 12, bottom: 12 }}
    onPress={onPress}
    style={styles.value}
  >
    <Text numberOfLines={1} style={[styles.text, !text && styles.placeholder, style]}>
      {text || placeholder}
    </Text>
  </Pressable>
);

/**
 * The values may shrink, and `minWidth: 0` lets them go below the width of their text, so a long
 * one is cut to its single line instead of pushing the icon out. The icon's 32 with 8 on each side
 * also make 48 to press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  values: { flex: 1, minWidth: 0, flexDirection: 'row', gap: 16 },
  value: { height: 24, flexShrink: 1 },
  text: {
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    includeFontPadding: false,
    lineHeight: 24,
  },
  placeholder: { color: PALETTE.disabled },
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
