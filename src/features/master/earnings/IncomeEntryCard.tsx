/*
 * Renders one income transaction as a card, with date and status above and the service, customer
 * and coin amount below. It is display only: everything comes from the entry, apart from the
 * avatar, which the caller supplies separately.
 */
import type { MasterIncomeTransaction } from '@orlavo/shared-types/master';
import { StyleSheet, View } from 'react-native';
import { formatOrderDate } from '@/core/time/format-order-date';
import { useTranslation } from '@/i18n';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { StatusTag } from '@/ui/text/StatusTag';
import { Text } from '@/ui/text/Text';

export function IncomeEntryCard({
  entry,
  avatarUrl,
}: {
  entry: MasterIncomeTransaction;
  /**
   * May be missing or null, for which the shared avatar serves as fallback.
   */
  avatarUrl?: string | null;
}) {
  const { t, i18n } = useTranslation('master');
  // Any type other than 'voice_chat' is labelled as text chat, so a new service type needs its own
  // case here. The status below is used directly as a translation key and needs a text for each
  // value.
  const service = entry.serviceType === 'voice_chat' ? 'voiceCall' : 'textChat';
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Text variant="caption1" weight="regular" style={[styles.wide, styles.muted]}>
          {formatOrderDate(entry.occurredAt, i18n.language)}
        </Text>
        <StatusTag>{t(`masterIncomeDetails.status.${entry.status}`)}</StatusTag>
      </View>
      <View style={styles.row}>
        <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
        <View style={styles.wide}>
          <Text variant="subhead" weight="semiBold" style={styles.service}>
            {t(`masterIncomeDetails.services.${service}.title`)}
          </Text>
          <Text variant="footnote" weight="regular" numberOfLines={1} style={styles.muted}>
            {entry.customerName}
          </Text>
        </View>
        <CoinAmount amount={entry.amount} decimals={2} />
      </View>
    </Card>
  );
}

/**
 * wide takes the free space in both rows, which pushes the status tag and the amount to the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { gap: 6, paddingTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  service: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
});
