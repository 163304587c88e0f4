/*
 * Shows the recent moderation records of the user's live rooms, grouped by session. The query
 * result goes through groupRecords, whose groups become cards with a heading and one RecordRow for
 * each record. ManagementList receives the number of groups and the query's error, and picks the
 * loading, failed, empty or filled state from them; its retry runs the same query again.
 */
import type { VoiceRoomManagementRecord } from '@orlavo/shared-types/voice-room-management';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';
import { listLiveRoomManagementRecords } from '../../server/management';
import { ManagementList } from './ManagementList';
import {
  formatRecordTime,
  formatSession,
  getRoomLabel,
  groupRecords,
  RECORD_LABELS,
} from './moderation-records';

/**
 * Limits the records that are requested, before groupRecords drops actions without a label and
 * cuts the sessions. Fewer than 50 rows can therefore appear, and one busy session can use up much
 * of the limit.
 */
const LIMIT = 50;

export function ModerationRecordsScreen() {
  const { t, i18n } = useTranslation('profile');
  // Coming back to the screen refetches even when the cached result still counts as fresh, so new
  // moderation actions show up. Cached records stay visible during that refetch.
  const { data, error, refetch } = useQuery({
    queryKey: ['party', 'management', 'records'],
    queryFn: () => listLiveRoomManagementRecords({ limit: LIMIT }),
    refetchOnMount: 'always',
  });
  // Undefined until the first data arrives, which ManagementList takes as not loaded yet. An empty
  // array means the opposite: it gives a count of 0 and so the empty text, also when records came
  // back but none of them had a label.
  const groups = data && groupRecords(data.items);
  return (
    <ManagementList
      title="liveRoomManagement.titles.records"
      count={groups?.length}
      error={error}
      onRetry={refetch}
      emptyText={t('liveRoomManagement.records.empty')}
      footer={t('liveRoomManagement.records.footer')}
    >
      {groups?.map((group) => (
        <View key={group.key} style={styles.group}>
          <View style={styles.heading}>
            <profileIcons.liveRoomSessionClock width={16} color={PALETTE.brand} />
            <Text accessibilityRole="header" variant="footnote" weight="semiBold" style={styles.name}>
              {formatSession(group, i18n.language)}
            </Text>
          </View>
          {group.records.map((record) => (
            <RecordRow key={record.recordId} record={record} />
          ))}
        </View>
      ))}
    </ManagementList>
  );
}

/**
 * The name falls back to the user id only when it is null or undefined; an empty string would be
 * shown as it is.
 */
function RecordRow({ record }: { record: VoiceRoomManagementRecord }) {
  const { t, i18n } = useTranslation('profile');
  // The label table is partial, so its type allows undefined here. Rows from this screen have
  // passed the filter in groupRecords, which keeps only actions that are in the table.
  const label = RECORD_LABELS[record.action];
  return (
    <View style={styles.row}>
      <RemotePicture url={record.targetAvatarUrl} fallback={sharedAssets.avatar} style={styles.avatar} />
      <View style={styles.words}>
        <View style={styles.person}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
            {record.targetDisplayName ?? record.targetUserId}
          </Text>
          <Text variant="caption2" weight="medium" style={styles.badge}>
            {t('liveRoomManagement.records.host')}
          </Text>
        </View>
        <Text variant="footnote" weight="regular" numberOfLines={1} style={styles.soft}>
          {`${label ? t(label) : ''} · ${getRoomLabel(record)}`}
        </Text>
        <Text variant="caption1" weight="regular" style={styles.soft}>
          {formatRecordTime(record.createdAt, i18n.language)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { paddingHorizontal: 16, borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 14, paddingBottom: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: 'rgba(75, 28, 156, 0.08)',
  },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  words: { flex: 1, minWidth: 0 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, minWidth: 0, color: PALETTE.ink },
  badge: {
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    color: PALETTE.brandDeep,
    backgroundColor: PALETTE.brandTint,
  },
  soft: { color: PALETTE.inkMuted },
});
