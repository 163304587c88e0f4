/*
 * Draws the text box of the place search, with a clear button that appears once there is text. The
 * text lives in the parent: typing and clearing both go out through `onChange`, and the box shows
 * what comes back as `value`. No search is started here; the keyboard's search key just calls
 * `onSubmit`.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { closeCircle } from '@/ui/pictures/glyphs/close-circle';
import { search } from '@/ui/pictures/glyphs/search';
import { Pressable } from '@/ui/press/Pressable';

interface LocationSearchFieldProps {
  value: string;
  /**
   * Called with the raw text, spaces included, on a change, and with an empty string by the clear
   * button.
   */
  onChange: (text: string) => void;
  onSubmit: () => void;
}

export function LocationSearchField({ value, onChange, onSubmit }: LocationSearchFieldProps) {
  const { t } = useTranslation('profile');
  // Auto-correction and automatic capitals are off so that a place name stays as typed. Submitting
  // also blurs the input, which puts the keyboard away and frees room for the results.
  return (
    <FieldFrame style={styles.field}>
      <Glyph of={search} size={20} color={PALETTE.brand} />
      <TextField
        accessibilityLabel={t('locationSearch.placeholder')}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        enterKeyHint="search"
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        placeholder={t('locationSearch.placeholder')}
        placeholderTextColor={PALETTE.greyDark}
        style={styles.input}
        submitBehavior="blurAndSubmit"
        testID="user-profile.location_search.query"
        value={value}
      />
      {value !== '' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('locationSearch.actions.clear')}
          analytics="user-profile.location_search.clear"
          hitSlop={12}
          onPress={() => onChange('')}
        >
          <Glyph of={closeCircle} size={20} color="#A79CBD" />
        </Pressable>
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
  },
});
