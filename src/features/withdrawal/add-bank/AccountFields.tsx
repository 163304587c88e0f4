/*
 * Renders the holder name, account number and mobile number inputs of the add-bank form from one
 * table of fields. The typed texts belong to the parent: each keystroke goes up as a change to one
 * field and comes back through the texts prop. The only thing held here is a list of input
 * handles, used to move the focus from one field to the next.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { Section } from '@/ui/form/Section';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { masterWithdrawIcons as icons } from '@/ui/pictures/images/master-withdraw-icons';
import { Text } from '@/ui/text/Text';
import { Hint } from '../controls/Hint';
import type { WithdrawalTexts } from '../controls/texts';
import type { AccountTexts } from './bank-form';

/**
 * The order here is both the order on screen and the order in which the keyboard's next key walks
 * the fields. With as const the names stay literal, so they can index AccountTexts and complete
 * the translation keys.
 */
const FIELDS = [
  {
    name: 'accountHolderName',
    Mark: icons.accountHolder,
    keyboard: 'default',
    label: 'accountHolderName',
    placeholder: 'accountHolderPlaceholder',
  },
  {
    name: 'accountNumber',
    Mark: icons.card,
    keyboard: 'number-pad',
    label: 'bankAccountNumber',
    placeholder: 'bankAccountPlaceholder',
  },
  {
    name: 'mobileNumber',
    Mark: icons.mobile,
    keyboard: 'phone-pad',
    label: 'mobileNumber',
    placeholder: 'mobilePlaceholder',
  },
] as const;

interface AccountFieldsProps {
  t: WithdrawalTexts;
  /**
   * In this component it only builds test ids: the prefix "add" would give "add.accountNumber".
   */
  analyticsPrefix: string;
  texts: AccountTexts;
  /**
   * Carries just the edited field, for example { mobileNumber: "012" }, so the parent has to merge
   * it into the other texts rather than replace them. The text is passed on as typed, without
   * trimming or checking.
   */
  onChange: (change: Partial<AccountTexts>) => void;
}

export function AccountFields({ t, analyticsPrefix, texts, onChange }: AccountFieldsProps) {
  // One slot per row of FIELDS, by index. React hands a ref null when an input unmounts, hence the
  // nullable type. The last row looks up a slot that does not exist, and the optional call then
  // does nothing.
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  return (
    <Section title={t('withdraw.addBank.accountInformationTitle')}>
      <Text variant="footnote" weight="regular" style={styles.body}>
        {t('withdraw.addBank.accountInformationBody')}
      </Text>
      {FIELDS.map(({ name, Mark, keyboard, label, placeholder }, index) => {
        // The last field closes the keyboard on submit. The others submit without blurring, so the
        // keyboard stays up while the focus moves on.
        const isLast = index === FIELDS.length - 1;
        return (
          <View key={name} style={styles.field}>
            <Text variant="footnote" weight="medium" style={styles.label}>
              {t(`withdraw.addBank.${label}`)}
            </Text>
            <FieldFrame style={styles.frame}>
              <Mark width={20} color={PALETTE.grey} />
              <SingleLineTextInput
                ref={(input) => {
                  inputs.current[index] = input;
                }}
                accessibilityLabel={t(`withdraw.addBank.${label}`)}
                autoCorrect={false}
                keyboardType={keyboard}
                placeholder={t(`withdraw.addBank.${placeholder}`)}
                returnKeyType={isLast ? 'done' : 'next'}
                submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
                onSubmitEditing={() => inputs.current[index + 1]?.focus()}
                value={texts[name]}
                onChangeText={(text) => onChange({ [name]: text })}
                style={styles.input}
                testID={`${analyticsPrefix}.${name}`}
              />
            </FieldFrame>
          </View>
        );
      })}
      <Hint icon={icons.alertSparkle} tinted>
        {t('withdraw.addBank.notice')}
      </Hint>
    </Section>
  );
}

const styles = StyleSheet.create({
  body: { marginTop: -6, color: PALETTE.inkMuted },
  field: { gap: 6 },
  label: { color: PALETTE.ink },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: PALETTE.white,
  },
  input: { flex: 1, minWidth: 0, height: 50, fontSize: 14 },
});
