/*
 * Draws a search field with a clear button inside it and a cancel button beside it. The field is
 * controlled: typing goes out through onChange and becomes visible when the parent passes the new
 * value back. Clearing and cancelling are likewise only announced, so the parent has to change the
 * text or leave the page.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { FieldFrame } from '@/ui/FieldFrame';
import { Glyph } from '@/ui/Glyph';
import { closeCircle } from '@/ui/glyphs/close-circle';
import { search } from '@/ui/glyphs/search';
import { Pressable } from '@/ui/Pressable';
import { SingleLineTextInput } from '@/ui/SingleLineTextInput';
import { Text } from '@/ui/Text';

// The server searches nothing longer.
const MAX_LENGTH = 80;

interface SearchInputBarProps {
  /**
   * Must follow onChange, or the field falls back to the old text.
   */
  value: string;
  placeholder: string;
  clearLabel: string;
  cancelLabel: string;
  onChange: (text: string) => void;
  /**
   * Receives the text from the native event, or the current value if the event carries none. It is
   * not trimmed here.
   */
  onSubmit: (text: string) => void;
  onClear: () => void;
  onCancel: () => void;
}

/**
 * The clear button depends on the trimmed value, so a field with only spaces in it shows none. The
 * placeholder also serves as the field's accessibility label, which remains once the visible
 * placeholder has given way to text.
 */
export const SearchInputBar = ({
  value,
  placeholder,
  clearLabel,
  cancelLabel,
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
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="search"
        maxLength={MAX_LENGTH}
        onChangeText={onChange}
        onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text ?? value)}
        style={styles.input}
        testID="home.search.input"
      />
      {value.trim() !== '' && (
        <Pressable
          analytics="home.search.clear_query"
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
      analytics="home.search.cancel_search"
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
 * A radius of 22 is half the field's height of 44, which gives it fully round ends; change the two
 * together. The input's minWidth of 0 lets it shrink in a narrow row instead of pushing the clear
 * button out.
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
