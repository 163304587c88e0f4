/*
 * Draws the labelled input for an invitation code. The parent holds the value and decides
 * separately whether the field can be edited and whether it looks grey.
 */
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { attach } from '@/ui/pictures/glyphs/attach';
import { FieldLabel } from './FieldLabel';
import { loginPhoneFlowStyles } from './phone-flow-styles';

interface InvitationCodeFieldProps {
  label: string;
  optionalLabel: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Stops typing and is announced to screen readers, but doesn't change the look.
   */
  disabled: boolean;
  /**
   * Changes colours only. A field can thus be locked and still look normal, as long as it isn't
   * known whether a code may be given.
   */
  visuallyDisabled: boolean;
}

/**
 * autoCapitalize only steers the on-screen keyboard. Pasted lower-case text reaches onChangeText
 * unchanged, so the parent can't count on capitals.
 */
export const InvitationCodeField = ({
  label,
  optionalLabel,
  placeholder,
  value,
  onChangeText,
  disabled,
  visuallyDisabled,
}: InvitationCodeFieldProps) => (
  <View>
    <FieldLabel label={label} optionalLabel={optionalLabel} />
    <FieldFrame style={[loginPhoneFlowStyles.field, styles.field, visuallyDisabled && styles.greyField]}>
      <Glyph of={attach} size={20} color={visuallyDisabled ? '#A8A8A8' : PALETTE.grey} />
      <TextField
        accessibilityLabel={label}
        accessibilityState={{ disabled }}
        autoCapitalize="characters"
        autoCorrect={false}
        editable={!disabled}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={visuallyDisabled ? '#A8A8A8' : PALETTE.grey}
        returnKeyType="done"
        style={[loginPhoneFlowStyles.input, visuallyDisabled && styles.greyText]}
        submitBehavior="blurAndSubmit"
        testID="auth.login_phone_panel.invitation_code"
        value={value}
      />
    </FieldFrame>
  </View>
);

/**
 * The grey styles come last in their arrays, so they win over the shared field and input styles.
 */
const styles = StyleSheet.create({
  field: { gap: 8, paddingHorizontal: 14 },
  greyField: { borderColor: 'rgba(131,131,131,0.28)', backgroundColor: 'rgba(217,217,217,0.68)' },
  greyText: { color: '#A8A8A8' },
});
