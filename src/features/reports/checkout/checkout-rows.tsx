import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { UserProfileAvatar } from '@/features/user-profile/public/avatar';
import { getUserProfileDisplayName, getUserProfileInitials } from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import type { ReportQuote } from './quote';
import { GenderMark, sheetStyles } from './sheet-parts';

export function ReportSummary({ item }: { item: ReportCatalogItem }) {
  const { t } = useTranslation('reports');
  return (
    <View style={sheetStyles.row} testID="report-purchase-summary">
      <RemotePicture
        fromAnyHost
        url={item.coverImageUrl}
        accessibilityLabel={t('accessibility.cover')}
        style={styles.cover}
      />
      <View style={sheetStyles.texts}>
        <Text variant="callout" weight="semiBold" numberOfLines={1} style={sheetStyles.name}>
          {item.title}
        </Text>
        <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.summary}>
          {item.summary}
        </Text>
        <Text variant="caption2" weight="regular" style={sheetStyles.note}>
          {t('unlocked', { count: item.displayUnlockedCount })}
        </Text>
      </View>
    </View>
  );
}

interface ProfileCardProps {
  profile: UserProfile | undefined;
  count: number;
  required: number;
  disabled: boolean;
  onChange: () => void;
}

export function ProfileCard({ profile, count, required, disabled, onChange }: ProfileCardProps) {
  const { t } = useTranslation('reports');
  const name = profile ? getUserProfileDisplayName(profile) : '';
  return (
    <View style={[sheetStyles.card, sheetStyles.row]} testID="report-purchase-profile">
      {profile && (
        <UserProfileAvatar
          avatarUrl={profile.avatarUrl}
          initials={getUserProfileInitials(name)}
          size={38}
          testID="report-purchase-profile-avatar"
        />
      )}
      <View style={sheetStyles.texts}>
        <View style={sheetStyles.line}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={sheetStyles.name}>
            {name || t('purchase.currentProfile')}
          </Text>
          {profile && <GenderMark gender={profile.gender} />}
        </View>
        {required > 1 && (
          <Text variant="caption1" weight="regular" style={sheetStyles.note}>
            {t('purchase.profileCount', { count, required })}
          </Text>
        )}
      </View>
      <SmallButton
        label={t('purchase.changeProfile')}
        analytics="reports.purchase.change_profile"
        disabled={disabled}
        onPress={onChange}
        testID="report-purchase-change-profile"
      />
    </View>
  );
}

export function PriceRow({
  quote: { isFree, isInCoins, priceCoins, struckCoins, text },
}: {
  quote: ReportQuote;
}) {
  const { t } = useTranslation('reports');
  return (
    <View style={sheetStyles.line} testID="report-purchase-price">
      <Text variant="footnote" weight="medium" style={[sheetStyles.texts, sheetStyles.note]}>
        {t('purchase.price')}
      </Text>
      {struckCoins !== null && (
        <CoinAmount
          variant="subhead"
          weight="regular"
          coinSize={18}
          amount={struckCoins}
          textStyle={[sheetStyles.note, styles.struck]}
          testID={isFree ? 'report-free-original-price' : 'report-first-discount-original-price'}
        />
      )}
      {isInCoins && struckCoins === null ? (
        <CoinAmount weight="bold" coinSize={18} amount={priceCoins} textStyle={styles.price} />
      ) : (
        <Text weight="bold" style={styles.price} testID={isFree ? 'report-free-price' : undefined}>
          {text}
        </Text>
      )}
    </View>
  );
}

export function ShortageNotice({ onRecharge }: { onRecharge: () => void }) {
  const { t } = useTranslation('reports');
  return (
    <View style={sheetStyles.row}>
      <Text variant="footnote" weight="regular" style={[sheetStyles.texts, styles.shortage]}>
        {t('purchase.insufficientBalance')}
      </Text>
      <SmallButton
        label={t('purchase.recharge')}
        analytics="reports.purchase.request_recharge"
        onPress={onRecharge}
        testID="report-purchase-recharge"
      />
    </View>
  );
}

const SmallButton = ({ label, ...props }: PressableProps & { label: string }) => (
  <Pressable {...props} accessibilityRole="button" hitSlop={8} style={styles.button}>
    <Text variant="footnote" weight="semiBold" style={styles.buttonLabel}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  cover: { width: 56, height: 70, borderRadius: 10, overflow: 'hidden' },
  summary: { color: PALETTE.inkSoft },
  struck: { textDecorationLine: 'line-through' },
  price: { color: PALETTE.brandDeep, fontSize: 18, lineHeight: 28 },
  shortage: { color: PALETTE.danger },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: PALETTE.brandTint,
  },
  buttonLabel: { color: PALETTE.brandDeep },
});
