/*
 * Lets the user pick the bank account that receives the payout, or start adding one. The list is a
 * radio group whose selection is owned by the parent: a press reports an id through `onChoose`,
 * and the new choice returns as `chosen`. Without accounts a picture and a short text take the
 * list's place. The add button stands below in both cases, so the first account and later ones are
 * added the same way.
 */
import type { WithdrawBankAccount } from '@orlavo/shared-types/withdrawal';
import { Image, StyleSheet, View } from 'react-native';
import { SelectionBadge } from '@/features/user-profile/public/form-fields';
import { Section } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { masterWithdrawIcons } from '@/ui/pictures/images/master-withdraw-icons';
import { masterWithdrawImages } from '@/ui/pictures/images/master-withdraw-images';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BankLogo } from '../controls/BankLogo';
import type { WithdrawalTexts } from '../controls/texts';

interface BankAccountsProps {
  t: WithdrawalTexts;
  analyticsPrefix: string;
  /**
   * The ids must be unique, as they serve as React keys and as the value reported on a press.
   */
  accounts: WithdrawBankAccount[];
  /**
   * Has to be the very object found in `accounts`, because the cards compare by identity. A copy
   * with the same id would leave every radio unchecked. `useCashOut` meets this by looking the
   * account up in the same `home.bankAccounts` array; it is undefined when that array is empty.
   */
  chosen?: WithdrawBankAccount;
  onChoose: (bankAccountId: string) => void;
  /**
   * Called as it is on a press, so any guard against a double tap is up to the caller.
   */
  onAdd: () => void;
}

export const BankAccounts = ({
  t,
  analyticsPrefix,
  accounts,
  chosen,
  onChoose,
  onAdd,
}: BankAccountsProps) => (
  <Section title={t('withdraw.withdrawTo')}>
    {accounts.length > 0 ? (
      <View accessibilityRole="radiogroup" accessibilityLabel={t('withdraw.withdrawTo')} style={styles.list}>
        {accounts.map((account) => (
          <BankAccountCard
            key={account.bankAccountId}
            account={account}
            analytics={`${analyticsPrefix}.select_bank_account`}
            isChosen={account === chosen}
            onPress={() => onChoose(account.bankAccountId)}
          />
        ))}
      </View>
    ) : (
      <View style={styles.none}>
        <Image source={masterWithdrawImages.emptyMethod} resizeMode="contain" style={styles.picture} />
        <Text variant="footnote" weight="medium" style={styles.note}>
          {t('withdraw.empty.title')}
        </Text>
      </View>
    )}
    <Pressable
      accessibilityRole="button"
      analytics={`${analyticsPrefix}.add_bank_account`}
      onPress={onAdd}
      style={styles.add}
    >
      <masterWithdrawIcons.plus width={18} color={PALETTE.brand} />
      <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.addLabel}>
        {t('withdraw.empty.cta')}
      </Text>
    </Pressable>
  </Section>
);

interface BankAccountCardProps {
  account: WithdrawBankAccount;
  analytics: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * After `account` and `isChosen` are taken out, `press` holds just `analytics` and `onPress`. The
 * checked state is given to screen readers as well as to the border and the badge, and all three
 * must follow `isChosen`.
 */
const BankAccountCard = ({ account, isChosen, ...press }: BankAccountCardProps) => (
  <Pressable
    {...press}
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    style={[styles.account, isChosen && styles.chosen]}
  >
    <View style={styles.shadow}>
      <BankLogo bankName={account.bankName} logoUrl={account.logoUrl} imageStyle={styles.logo} />
    </View>
    <View style={styles.words}>
      <Text variant="subhead" weight="semiBold" style={styles.name}>
        {account.bankName}
      </Text>
      <Text variant="footnote" weight="regular" style={styles.name}>
        {account.accountNumberMasked}
      </Text>
      <Text variant="caption2" weight="regular" style={styles.note}>
        {account.payoutType} · {account.arrivalTimeText}
      </Text>
    </View>
    <SelectionBadge selected={isChosen} />
  </Pressable>
);

/**
 * Each card has a border of width 1, and `chosen` changes only its colour, so selecting doesn't
 * move the list. `shadow` repeats the logo's radius of 14 so that the shadow follows its corners,
 * and `words` takes the width left between logo and badge.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  none: { alignItems: 'center', gap: 4 },
  picture: { width: 120, height: 120 },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: PALETTE.brandTint,
    backgroundColor: PALETTE.white,
  },
  chosen: { borderColor: PALETTE.brand },
  shadow: { borderRadius: 14, boxShadow: '0 2px 6px rgba(75, 28, 156, 0.12)' },
  logo: { width: 48, height: 48, borderRadius: 14 },
  words: { flex: 1 },
  name: { color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 48,
    paddingHorizontal: 8,
    borderRadius: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: PALETTE.brand,
  },
  addLabel: { flexShrink: 1, color: PALETTE.brand },
});
