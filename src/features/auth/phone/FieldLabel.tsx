/*
 * Draws the label row above a form field, with an optional star before the text and an optional
 * tag at the far end.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';
import { loginPhoneFlowStyles } from './phone-flow-styles';

interface FieldLabelProps {
  label: string;
  isRequired?: boolean;
  /**
   * Left out or empty, it removes the whole tag, so no blank pill remains.
   */
  optionalLabel?: string;
}

/**
 * The star is nested in the label's own Text, so the two flow and wrap as one line of text.
 */
export const FieldLabel = ({ label, isRequired = false, optionalLabel }: FieldLabelProps) => (
  <View style={styles.row}>
    <Text style={loginPhoneFlowStyles.fieldLabel}>
      {isRequired && (
        <Text style={[loginPhoneFlowStyles.fieldLabel, loginPhoneFlowStyles.requiredMark]}>*</Text>
      )}
      {label}
    </Text>
    {optionalLabel ? (
      <View style={styles.tag}>
        <Text style={styles.tagLabel}>{optionalLabel}</Text>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 6 },
  tag: { borderRadius: 10, paddingHorizontal: 10, backgroundColor: 'rgba(160, 71, 255, 0.12)' },
  tagLabel: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 20 },
});
