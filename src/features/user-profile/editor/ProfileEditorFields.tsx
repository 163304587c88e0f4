/*
 * Provides the rows that the profile form is made of: a text input, two pressable rows that lead
 * to a choice made elsewhere, and a toggle with an icon. None of them keeps a value of its own;
 * they show what they are given and report through a callback. All but the toggle put a label
 * above the shared glass box. The text input and the location row can also be marked as refused,
 * which lays missingFieldStyle over that box.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { Toggle } from '@/ui/form/Toggle';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { ProfileFormFieldLabel, ProfileFormGlassField } from '../form-fields/ProfileFormField';
import { MAX_NAME_LENGTH } from './profile-form';

// The field that a refused save is about.
export const missingFieldStyle = { borderColor: PALETTE.pink, backgroundColor: 'rgba(255, 255, 255, 0.7)' };

/**
 * Everything but label and isMissing goes straight on to the input. Its length is capped at
 * MAX_NAME_LENGTH, so the field doesn't suit longer texts.
 */
interface TextFieldProps {
  label: string;
  value: string;
  placeholder: string;
  isMissing?: boolean;
  onChangeText: (text: string) => void;
  testID?: string;
}

/** A field for a name, under its label. Other screens' `TextField` is the bare one of `@/ui/form`. */
export const TextField = ({ label, isMissing, ...input }: TextFieldProps) => (
  <View>
    <ProfileFormFieldLabel label={label} />
    <ProfileFormGlassField compact style={isMissing && missingFieldStyle}>
      <SingleLineTextInput
        {...input}
        accessibilityLabel={label}
        maxLength={MAX_NAME_LENGTH}
        returnKeyType="done"
      />
    </ProfileFormGlassField>
  </View>
);

interface SelectFieldProps {
  label: string;
  value: string;
  /**
   * False if value is only a placeholder. The caller has put that text into value already, and
   * this just gives it the paler colour.
   */
  hasValue: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * The whole box is one button, read out as its label and value together, because the chevron alone
 * says nothing to a screen reader.
 */
export const SelectField = ({ label, value, hasValue, onPress, testID }: SelectFieldProps) => (
  <View>
    <ProfileFormFieldLabel label={label} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${value}`}
      analytics="user-profile.edit_user_profile.open_select_field"
      onPress={onPress}
      testID={testID}
    >
      <ProfileFormGlassField compact style={styles.row}>
        <FieldText text={value} isPlaceholder={!hasValue} />
        <Glyph of={chevronForward} size={18} color={PALETTE.grey} />
      </ProfileFormGlassField>
    </Pressable>
  </View>
);

interface LocationNavigationFieldProps {
  label: string;
  value: string;
  placeholder: string;
  icon: ReactNode;
  isMissing?: boolean;
  analytics: AnalyticsId;
  onPress: () => void;
}

/**
 * An empty value gives way to the placeholder, on screen and in the spoken label alike. Unlike
 * SelectField, this row finds out by itself which of the two it shows. The icon comes from the
 * caller and stands where SelectField has its chevron.
 */
export const LocationNavigationField = ({
  label,
  value,
  placeholder,
  icon,
  isMissing,
  analytics,
  onPress,
}: LocationNavigationFieldProps) => (
  <View>
    <ProfileFormFieldLabel label={label} />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${value || placeholder}`}
      analytics={analytics}
      onPress={onPress}
    >
      <ProfileFormGlassField compact style={[styles.row, isMissing && missingFieldStyle]}>
        <FieldText text={value || placeholder} isPlaceholder={!value} />
        {icon}
      </ProfileFormGlassField>
    </Pressable>
  </View>
);

/**
 * Holds to one line, so a long place name is cut off instead of making the box taller. It takes
 * the width that the icon beside it leaves.
 */
const FieldText = ({ text, isPlaceholder }: { text: string; isPlaceholder: boolean }) => (
  <Text numberOfLines={1} style={[styles.text, isPlaceholder && styles.placeholder]}>
    {text}
  </Text>
);

interface ToggleRowProps {
  label: string;
  value: boolean;
  colors: readonly string[];
  /**
   * Taken from Glyph's own props, so that it follows when the type of a glyph changes.
   */
  icon: Parameters<typeof Glyph>[0]['of'];
  iconColor: string;
  onValueChange: (value: boolean) => void;
}

/**
 * Only the toggle answers to a press, not the whole row. It gets the label as its spoken name,
 * since the visible text is a separate element.
 */
export const ToggleRow = ({ label, value, colors, icon, iconColor, onValueChange }: ToggleRowProps) => (
  <View style={styles.toggleRow}>
    <Gradient colors={colors} style={styles.bubble}>
      <Glyph of={icon} size={20} color={iconColor} />
    </Gradient>
    <Text style={[styles.text, styles.toggleLabel]}>{label}</Text>
    <Toggle
      accessibilityLabel={label}
      analytics="user-profile.edit_user_profile.toggle_boolean_field"
      value={value}
      onValueChange={onValueChange}
    />
  </View>
);

/**
 * toggleLabel has to come after text in a style list, as it lowers the size from 16 to 15. The
 * bubble is a full circle, its radius of 20 being half of 40.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: {
    flex: 1,
    minWidth: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
  },
  placeholder: { color: PALETTE.greyDark },
  toggleRow: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  toggleLabel: { fontSize: 15 },
  bubble: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
