/*
 * Draws a search field with a clear button inside it and a cancel button beside it. The text lives
 * with the caller: typing goes out through onChange and comes back as value, which also decides
 * whether the clear button is there.
 */
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '../form/FieldFrame';
import { SingleLineTextInput } from '../form/SingleLineTextInput';
import { PALETTE } from '../look/colors';
import { Glyph } from '../pictures/Glyph';
import { closeCircle } from '../pictures/glyphs/close-circle';
import { search } from '../pictures/glyphs/search';
import { Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

// The server searches nothing longer.
const MAX_LENGTH = 80;

/**
 * Only the two buttons report presses under their names; the input's name serves as its testID.
 */
interface SearchInputBarProps {
  // The names of its controls.
  analytics: { input: string; clear: string; cancel: string };
  /**
   * Spaces alone count as empty for the clear button, so it stays hidden for them.
   */
  value: string;
  /**
   * Also read out as the field's accessibility label.
   */
  placeholder: string;
  /**
   * Only for screen readers, since the button shows just an icon. The cancel label is visible
   * text.
   */
  clearLabel: string;
  cancelLabel: string;
  autoFocus?: boolean;
  onChange: (text: string) => void;
  /**
   * Gets the text of the submit event, or value where the event has none. It isn't trimmed here.
   */
  onSubmit: (text: string) => void;
  /**
   * The bar doesn't empty itself; the caller has to set value to an empty string.
   */
  onClear: () => void;
  /**
   * The button is in the tap group "back", so a quick second tap on it, or on another control of
   * that group, is ignored.
   */
  onCancel: () => void;
}

export const SearchInputBar = ({
  analytics,
  value,
  placeholder,
  clearLabel,
  cancelLabel,
  autoFocus,
  onChange,
  onSubmit,
  onClear,
  onCancel,
}: SearchInputBarProps) => (
  <View style={styles.bar}>
    <FieldFrame style={styles.field}>
      <Glyph of={search} size={18} color={PALETTE.greyDark} />
      <SingleLineTextInput
        value={value}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="search"
        maxLength={MAX_LENGTH}
        onChangeText={onChange}
        onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text ?? value)}
        style={styles.input}
        testID={analytics.input}
      />
      {value.trim() !== '' && (
        <Pressable
          analytics={analytics.clear}
          accessibilityRole="button"
          accessibilityLabel={clearLabel}
          hitSlop={12}
          onPress={onClear}
        >
          <Glyph of={closeCircle} size={20} color={PALETTE.greyViolet} />
        </Pressable>
      )}
    </FieldFrame>
    <Pressable
      analytics={analytics.cancel}
      accessibilityRole="button"
      hitSlop={12}
      onPress={onCancel}
      tapGroup="back"
    >
      <Text variant="subhead" weight="medium" style={styles.cancel}>
        {cancelLabel}
      </Text>
    </Pressable>
  </View>
);

/**
 * The radius of 22 is half the height of 44, which rounds the ends fully. A minWidth of 0 lets the
 * input shrink beside the icons on narrow screens.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: PALETTE.white,
  },
  input: { flex: 1, minWidth: 0, height: '100%' },
  cancel: { color: PALETTE.brandDeep },
});
