/*
 * Draws the summary card of an ended room, with the host's picture half over its upper edge.
 * Everyone sees the name, the number of viewers and the duration. The host also sees likes, gifts
 * and earnings. The room's own figures come from the route, while gifts and earnings come from the
 * settlement, which may arrive later than the first render.
 */
import type { VoiceRoomEndedSummary } from '@orlavo/shared-types/voice-room';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { PALETTE } from '@/ui/look/colors';
import { partyRoomImages } from '@/ui/pictures/images/party-room-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { type EndedRoom, formatLiveRoomEndedDuration } from './ended-route';

/**
 * Stands in for the gift count while there is no settlement. The check is on the settlement and
 * not on the number, so a room without gifts shows 0 and not this.
 */
const UNKNOWN = '--';

interface EndedRoomCardProps {
  ended: EndedRoom;
  /**
   * Null until the earnings are known. The null is passed on to CoinAmount as it is, because
   * Number(null) would turn unknown earnings into 0. A known amount is text, such as "12.5", and
   * is converted to a number there.
   */
  settlement: VoiceRoomEndedSummary | null;
}

/** Whose room it was, and how it went. */
export function EndedRoomCard({ ended, settlement }: EndedRoomCardProps) {
  const { t } = useTranslation('party');
  // There is no separate closing time: the duration is counted from createdAt to updatedAt.
  const { role, hostName, hostAvatarUrl, createdAt, updatedAt, audienceCount, totalLikes } = ended;
  return (
    <View style={styles.block}>
      <View style={styles.shadow}>
        <RemotePicture url={hostAvatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
      </View>
      <View style={styles.card}>
        <Picture source={partyRoomImages.ended.statsTexture} fit="cover" style={StyleSheet.absoluteFill} />
        <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.name}>
          {hostName}
        </Text>
        <View style={styles.row}>
          <LiveRoomEndedStatColumn label={t('voiceRoom.labels.totalViewers')} value={String(audienceCount)} />
          <View style={styles.divider} />
          <LiveRoomEndedStatColumn
            label={t('voiceRoom.labels.duration')}
            value={formatLiveRoomEndedDuration(createdAt, updatedAt)}
          />
        </View>
        {role === 'host' && (
          <>
            <View style={styles.row}>
              <LiveRoomEndedStatColumn label={t('voiceRoom.labels.likes')} value={String(totalLikes)} />
              <View style={styles.divider} />
              <LiveRoomEndedStatColumn
                label={t('voiceRoom.labels.gifts')}
                value={settlement ? String(settlement.giftCount) : UNKNOWN}
              />
            </View>
            <View style={styles.benefit}>
              <Text variant="subhead" weight="medium" style={styles.label}>
                {t('voiceRoom.labels.benefit')}
              </Text>
              <CoinAmount amount={settlement && Number(settlement.benefitAmount)} textStyle={styles.value} />
            </View>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Both texts keep to one line, and flex: 1 in the column style gives the two columns of a row
 * equal widths on either side of the divider.
 */
const LiveRoomEndedStatColumn = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.column}>
    <Text variant="title3" weight="semiBold" numberOfLines={1} style={styles.value}>
      {value}
    </Text>
    <Text variant="footnote" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </View>
);

/**
 * The overlap is derived from this size. The picture's bottom margin of −44 draws the card up to
 * its middle, and the card's top padding of 44 + 10 = 54 leaves 10 between the picture and the
 * name. Change the size here and both follow.
 */
const AVATAR = 88;

/**
 * The shadow wrapper needs its zIndex because the card comes later and would otherwise be painted
 * over the lower half of the picture.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center' },
  shadow: {
    zIndex: 1,
    marginBottom: -AVATAR / 2,
    borderRadius: AVATAR / 2,
    boxShadow: '0 4px 12px rgba(43, 15, 85, 0.3)',
  },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderWidth: 3,
    borderColor: PALETTE.white,
    borderRadius: AVATAR / 2,
  },
  card: {
    alignSelf: 'stretch',
    gap: 18,
    paddingTop: AVATAR / 2 + 10,
    paddingBottom: 20,
    paddingHorizontal: 16,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: PALETTE.white,
    boxShadow: '0 12px 32px rgba(18, 8, 40, 0.45)',
  },
  name: { color: PALETTE.ink, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  divider: { width: 1, height: 28, backgroundColor: PALETTE.edge },
  value: { color: PALETTE.brandDeep },
  label: { color: PALETTE.inkMuted },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: PALETTE.edge,
  },
});
