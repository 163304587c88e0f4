/*
 * Shows a fixed row of short notes about withdrawing, each a picture with a title and a value from
 * the translations, and under them an optional sentence about limits.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Section } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { masterWithdrawIcons } from '@/ui/pictures/images/master-withdraw-icons';
import { masterWithdrawImages as pictures } from '@/ui/pictures/images/master-withdraw-images';
import { Text } from '@/ui/text/Text';
import type { WithdrawalTexts } from '../controls/texts';

/**
 * Each name is half of two translation keys: 'minAmount' leads to `minAmountTitle` and
 * `minAmountValue`. A new entry needs both texts. `as const` keeps the pairs as tuples with
 * literal names, so name and picture keep their own types when taken apart.
 */
const NOTES = [
  ['minAmount', pictures.noteMinAmount],
  ['localBanks', pictures.noteLocalBanks],
  ['crossBorder', pictures.noteCrossBorder],
] as const;

/**
 * `limit` arrives already worded, unlike the notes, and its line is left out when there is none.
 */
export const KeyNotes = ({ t, limit }: { t: WithdrawalTexts; limit?: string }) => (
  <Section
    title={t('withdraw.notes.title')}
    link={<masterWithdrawIcons.secure width={20} color={PALETTE.brand} />}
  >
    <View style={styles.row}>
      {NOTES.map(([note, picture]) => (
        <View key={note} style={styles.cell}>
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <Text variant="caption2" weight="regular" style={styles.title}>
            {t(`withdraw.notes.${note}Title`)}
          </Text>
          <Text variant="footnote" weight="semiBold" style={styles.value}>
            {t(`withdraw.notes.${note}Value`)}
          </Text>
        </View>
      ))}
    </View>
    {limit && (
      <Text variant="footnote" weight="medium" style={styles.limit}>
        {limit}
      </Text>
    )}
  </Section>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
  picture: { width: 32, height: 32, marginBottom: 2 },
  title: { color: PALETTE.inkMuted, textAlign: 'center' },
  value: { color: PALETTE.ink, textAlign: 'center' },
  limit: { color: PALETTE.ink, textAlign: 'center' },
});
