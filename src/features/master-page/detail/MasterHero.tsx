/*
 * Draws the head of a master's page: avatar with ring, status pill, name with level badge, and
 * rating. It holds no state and makes no requests. Availability drives the ring, the pill colour
 * and the case of its label, while the order count comes separately and may arrive later than the
 * master.
 */
import type { MasterDetail } from '@orlavo/shared-types/master';
import { Image, StyleSheet, View } from 'react-native';
import { formatMasterRating, getAvailabilityStatusLabel } from '@/features/master/public/formats';
import { STAR_GOLD } from '@/features/master/public/review-form';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { masterImages } from '@/ui/pictures/images/master-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { ProfileMasterLevelBadge } from '@/ui/text/ProfileMasterLevelBadge';
import { Text } from '@/ui/text/Text';
import { resolveOrlavoAvatarUrl } from './detail-formats';

/**
 * The bound is included: 900 orders show the hot badge and 899 don't.
 */
const HOT_FROM_ORDERS = 900;
/**
 * Indexed directly by `availabilityStatus`, so a new status needs a colour here too.
 */
const STATUS_COLORS = { online: '#0B7A4B', busy: PALETTE.rose, offline: PALETTE.inkMuted };

interface MasterHeroProps {
  master: MasterDetail;
  /**
   * Replaces only the rating with a dash, so that an unknown rating isn't shown as a real one.
   */
  isPlaceholder: boolean;
  /**
   * Counts as 0 while unknown, which keeps the hot badge hidden until the number is there.
   */
  orderCount?: number;
}

export function MasterHero({ master, isPlaceholder, orderCount = 0 }: MasterHeroProps) {
  const { t } = useTranslation('party');
  const status = master.availabilityStatus;
  const color = STATUS_COLORS[status];
  // The ring of an offline master turns transparent but keeps its width, so the layout doesn't
  // shift when the status changes.
  const isOffline = status === 'offline';
  return (
    <View style={styles.hero}>
      <View style={[styles.ring, !isOffline && styles.litRing]}>
        <RemotePicture
          url={resolveOrlavoAvatarUrl(master.avatarUrl)}
          fallback={sharedAssets.avatar}
          style={styles.avatar}
        />
        {orderCount >= HOT_FROM_ORDERS && <Image source={masterImages.hotBadge} style={styles.hot} />}
      </View>
      <View style={[styles.status, { backgroundColor: color }]}>
        <Text
          variant="caption1"
          weight="semiBold"
          style={[styles.statusLabel, isOffline && styles.lowerCase]}
        >
          {getAvailabilityStatusLabel(t, status)}
        </Text>
      </View>
      <View style={styles.row}>
        <Text variant="title2" weight="semiBold" style={styles.name}>
          {master.displayName || t('detail.fallbackTitle')}
        </Text>
        <ProfileMasterLevelBadge level={master.badgeLevel} />
      </View>
      <View style={styles.row}>
        <Glyph of={star} size={16} color={STAR_GOLD} />
        <Text variant="subhead" weight="semiBold" style={styles.rating}>
          {isPlaceholder ? '–' : formatMasterRating(master.rating)}
        </Text>
        <Text variant="footnote" weight="regular" style={styles.ratingLabel}>
          {t('detail.stats.rating')}
        </Text>
      </View>
    </View>
  );
}

/**
 * The ring measures 120 + 2 × (4 + 3) = 134 across, so a radius of 68 makes it a full circle. The
 * pill is pulled up by 18 against a gap of 4, and so overlaps the ring by 14. `name` may shrink
 * within a row of at most full width, so a long name wraps and leaves room for the level badge.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: 4 },
  ring: { padding: 4, borderRadius: 68, borderWidth: 3, borderColor: 'transparent' },
  litRing: { borderColor: PALETTE.brandSoft },
  avatar: { width: 120, height: 120, borderRadius: 60 },
  hot: { position: 'absolute', top: -4, right: -4, width: 36, height: 36 },
  status: {
    marginTop: -18,
    marginBottom: 4,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: PALETTE.white,
  },
  statusLabel: { color: PALETTE.white },
  lowerCase: { textTransform: 'lowercase' },
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: PALETTE.ink, textAlign: 'center' },
  rating: { color: PALETTE.ink },
  ratingLabel: { color: PALETTE.inkMuted },
});
