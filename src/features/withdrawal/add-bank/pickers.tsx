/*
 * Provides the country and bank choices of the add-bank form, each as a field that opens a bottom
 * sheet of options. Whether a sheet is open is held in its picker, while the choice itself belongs
 * to the parent and goes up as a code. Picking an option reports the code and closes the sheet.
 * Fields and options share one set of row props and a base style.
 */
import type { WithdrawBank } from '@orlavo/shared-types/master';
import { type WithdrawBankCountry, withdrawBankCountrySchema } from '@orlavo/shared-types/withdrawal';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectionBadge } from '@/features/user-profile/public/form-fields';
import { Section } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { BottomSelectionSheet } from '@/ui/overlays/BottomSelectionSheet';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { masterWithdrawIcons as icons } from '@/ui/pictures/images/master-withdraw-icons';
import { profileFlags } from '@/ui/pictures/images/profile-flags';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { BankLogo } from '../controls/BankLogo';
import { Hint } from '../controls/Hint';
import type { WithdrawalTexts } from '../controls/texts';
import { WITHDRAW_BANK_SHEET_UI_CONFIG } from './bank-form';

/**
 * The literal names serve as translation keys, here and in the confirmation of the add-bank
 * screen. Flag has a capital because JSX treats lowercase names as built-in elements.
 */
export const COUNTRIES = {
  MY: { name: 'withdraw.countries.malaysia', Flag: profileFlags.malaysia },
  CN: { name: 'withdraw.countries.china', Flag: profileFlags.china },
} as const;

export interface BanksState {
  /**
   * The add-bank screen passes these already filtered and sorted for the chosen country, so an
   * empty list can also mean that only this country has none.
   */
  banks: WithdrawBank[];
  error: unknown;
  isFetching: boolean;
  refetch(): unknown;
}

/**
 * Choice is what a pick reports: a country code from one picker, a bank code from the other.
 */
interface PickerProps<Choice> {
  t: WithdrawalTexts;
  analyticsPrefix: string;
  country: WithdrawBankCountry;
  onChoose: (choice: Choice) => void;
}

export function CountryPicker({ t, analyticsPrefix, country, onChoose }: PickerProps<WithdrawBankCountry>) {
  const [isOpen, setOpen] = useState(false);
  // Used for the field and for the options alike, so a country looks the same in both. The options
  // come from the shared schema, and a country it gains needs an entry in COUNTRIES to be drawn
  // here.
  const lookOf = (code: WithdrawBankCountry) => {
    const { name, Flag } = COUNTRIES[code];
    return { label: t(name), picture: <Flag width={24} height={24} /> };
  };
  return (
    <Section title={t('withdraw.addBank.country')}>
      <SelectField
        {...lookOf(country)}
        analytics={`${analyticsPrefix}.open_country_picker`}
        onPress={() => setOpen(true)}
      />
      <Hint icon={icons.country}>{t('withdraw.addBank.supportedCountries')}</Hint>
      <BottomSelectionSheet visible={isOpen} onClose={() => setOpen(false)}>
        {withdrawBankCountrySchema.options.map((code) => (
          <Option
            key={code}
            {...lookOf(code)}
            analytics={{ name: `${analyticsPrefix}.select_country`, params: { country_code: code } }}
            isChosen={code === country}
            onPress={() => {
              onChoose(code);
              setOpen(false);
            }}
          />
        ))}
      </BottomSelectionSheet>
    </Section>
  );
}

/**
 * bank must be an element of state.banks itself, not a copy: the options find the chosen one by
 * identity, and an equal copy would leave every option unmarked. Without a bank the field shows a
 * prompt and a generic icon.
 */
export function BankPicker({
  t,
  analyticsPrefix,
  country,
  state,
  bank,
  onChoose,
}: PickerProps<string> & { state: BanksState; bank?: WithdrawBank }) {
  const [isOpen, setOpen] = useState(false);

  // Called only for an empty list, so a failed refetch does not hide banks that are already there.
  // Fetching is tested before the error so that a retry shows the loading state instead of the
  // previous failure. With neither, the load has simply brought no banks.
  function withoutBanks() {
    if (state.isFetching) return <Loading compact />;
    if (!state.error) return <Empty compact />;
    return (
      <LoadFailed
        compact
        error={state.error}
        analytics={`${analyticsPrefix}.retry`}
        onRetry={state.refetch}
      />
    );
  }

  return (
    <Section title={t('withdraw.addBank.bank')}>
      <SelectField
        label={bank?.bankName ?? t('withdraw.addBank.selectBank')}
        isPlaceholder={!bank}
        picture={
          bank ? (
            <BankLogo {...bank} imageStyle={styles.fieldLogo} placeholderStyle={styles.edged} />
          ) : (
            <View style={styles.noBank}>
              <icons.bank width={20} color={PALETTE.brand} />
            </View>
          )
        }
        analytics={`${analyticsPrefix}.open_bank_picker`}
        onPress={() => setOpen(true)}
      />
      <Hint icon={icons.info}>{t('withdraw.addBank.bankHint')}</Hint>
      <BottomSelectionSheet
        visible={isOpen}
        title={t('withdraw.addBank.chooseBank')}
        onClose={() => setOpen(false)}
      >
        {state.banks.length === 0 && withoutBanks()}
        {state.banks.map((listed) => (
          <Option
            key={listed.bankCode}
            label={listed.bankName}
            picture={<BankLogo {...listed} imageStyle={styles.optionLogo} placeholderStyle={styles.edged} />}
            analytics={{ name: `${analyticsPrefix}.select_bank`, params: { bank_code: listed.bankCode } }}
            isChosen={listed === bank}
            onPress={() => {
              // Reports the code rather than the bank, and the parent finds the bank again in its
              // current list.
              onChoose(listed.bankCode);
              setOpen(false);
            }}
          />
        ))}
        {WITHDRAW_BANK_SHEET_UI_CONFIG[country].showFooterHint && (
          <Hint icon={icons.info} tinted>
            {t('withdraw.addBank.chinaBankFooterHint')}
          </Hint>
        )}
      </BottomSelectionSheet>
    </Section>
  );
}

/**
 * What a field and an option have in common. Both take out the parts they draw themselves and
 * spread the rest, analytics and onPress, onto the Pressable.
 */
interface RowProps {
  label: string;
  picture: ReactNode;
  analytics: AnalyticsId;
  onPress: () => void;
}

/**
 * isPlaceholder is taken out before the spread, so it only greys the label and never reaches the
 * Pressable.
 */
const SelectField = ({ label, picture, isPlaceholder, ...press }: RowProps & { isPlaceholder?: boolean }) => (
  <Pressable {...press} accessibilityRole="button" style={[styles.row, styles.field]}>
    {picture}
    <Text variant="subhead" weight="regular" style={[styles.label, isPlaceholder && styles.placeholder]}>
      {label}
    </Text>
    <commonIcons.chevronRight width={18} color={PALETTE.grey} />
  </Pressable>
);

/**
 * Each option draws the badge, chosen or not, so the labels keep the same width when the choice
 * moves.
 */
const Option = ({ label, picture, isChosen, ...press }: RowProps & { isChosen: boolean }) => (
  <Pressable {...press} accessibilityRole="button" style={styles.row}>
    {picture}
    <Text variant="subhead" weight="medium" style={styles.label}>
      {label}
    </Text>
    <SelectionBadge selected={isChosen} />
  </Pressable>
);

/**
 * row is the base for fields and options, and field adds the frame on top of it. The label takes
 * the free width, which pushes the chevron or badge to the far edge. edged goes to BankLogo only
 * as its placeholder style.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 54 },
  field: {
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: PALETTE.white,
  },
  label: { flex: 1, color: PALETTE.ink },
  placeholder: { color: PALETTE.greyDark },
  noBank: { padding: 6, borderRadius: 8, backgroundColor: PALETTE.brandTint },
  fieldLogo: { width: 32, height: 32, borderRadius: 8 },
  optionLogo: { width: 40, height: 40, borderRadius: 10 },
  edged: { borderWidth: 1, borderColor: 'rgba(160, 71, 255, 0.18)' },
});
