/*
 * Shows a room's details in a sheet that scrolls. Name, cover, visibility and audience come from
 * the caller and appear at once; the start and end times are fetched from the server and are added
 * when they arrive. If that fetch fails, the rest stays and a retry is offered below. While the
 * room has no end, its duration counts on every second.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { systemClock } from '@/core/time/clock';
import { formatLongDuration } from '@/core/time/duration';
import { formatOrderDate } from '@/core/time/format-order-date';
import { toDeviceClock } from '@/core/time/server-time';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { copyOutline } from '@/ui/pictures/glyphs/copy-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Text } from '@/ui/text/Text';
import { getLiveRoom } from '../server/live-room.service';
import { liveRoomKey } from '../server/query-keys';
import type { LiveRoomDetails } from './use-live-information-panels';

interface LiveRoomInformationProps {
  /**
   * What the page already knows, so it can be shown without waiting for the server.
   */
  room: LiveRoomDetails;
  /** On the server, once it is known. */
  roomId: string | undefined;
  onClose: () => void;
}

export function LiveRoomInformation({ room, roomId, onClose }: LiveRoomInformationProps) {
  const { t } = useTranslation('tencentLive');
  const locale = useLocaleStore((state) => state.locale);
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const userId = useUserId() ?? '';
  // The query waits until both the room and the user are known, so the empty fallbacks serve the
  // types and are not fetched with. Without automatic retries, the first failure brings up the
  // retry button.
  const { data, isError, refetch } = useQuery({
    queryKey: liveRoomKey(userId, roomId ?? ''),
    queryFn: () => getLiveRoom(roomId ?? ''),
    enabled: Boolean(roomId && userId),
    retry: false,
  });
  // For the last two, undefined means unknown and hides the row, while false and 0 are shown.
  const { liveID, liveName, coverURL, isPublicVisible, audienceCount } = room;
  // The sheet takes at most 85 percent of the window: 680 of 800. The bottom padding is the larger
  // of 20 and the safe area, so an inset of 34 gives 34 and none gives 20. Until the server's room
  // id is known, the row to copy shows the `liveID` instead.
  return (
    <SheetScrollView
      style={{ maxHeight: height * 0.85 }}
      contentContainerStyle={[styles.page, { paddingBottom: Math.max(20, bottom) }]}
    >
      <View style={styles.header}>
        <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.ink}>
          {t('info.room')}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('info.close')}
          analytics="live.info.live-info-close"
          hitSlop={10}
          onPress={onClose}
          style={styles.close}
          testID="live-info-close"
        >
          <Glyph of={close} size={24} color={DARK_SHEET.text} />
        </Pressable>
      </View>
      {coverURL ? <RemotePicture url={coverURL} style={styles.cover} /> : null}
      <Detail label={t('info.title')} value={liveName || '—'} />
      <CopiedDetail label={t('info.roomId')} value={roomId ?? liveID} />
      {isPublicVisible !== undefined && (
        <Detail label={t('info.visibility')} value={t(isPublicVisible ? 'info.public' : 'info.private')} />
      )}
      {audienceCount !== undefined && <Detail label={t('info.online')} value={String(audienceCount)} />}
      {data?.startedAt && (
        <>
          <Detail label={t('info.startedAt')} value={formatOrderDate(data.startedAt, locale)} />
          <Duration startedAt={data.startedAt} endedAt={data.endedAt} />
        </>
      )}
      {isError && (
        <LoadFailed
          compact
          message={t('info.roomUnavailable')}
          retryLabel={t('info.retry')}
          analytics="live.info.live-room-info-retry"
          retryTestID="live-room-info-retry"
          onRetry={refetch}
        />
      )}
    </SheetScrollView>
  );
}

/**
 * The value can be selected, so it can be copied by hand even in rows without a button.
 */
const Detail = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.detail}>
    <Text variant="footnote" style={styles.muted}>
      {label}
    </Text>
    <Text selectable variant="callout" weight="medium" style={styles.ink}>
      {value}
    </Text>
  </View>
);

/**
 * A detail with a button that copies exactly the value on display.
 */
function CopiedDetail(detail: { label: string; value: string }) {
  const { t } = useTranslation('tencentLive');
  async function copy() {
    // `copyText` answers whether it worked, and the user is told either way.
    if (await copyText(detail.value)) showSuccessToast(t('info.copied'));
    else showErrorToast(t('info.copyFailed'));
  }
  return (
    <View style={styles.copied}>
      <Detail {...detail} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('info.copy')}
        analytics="live.info.live-info-copy"
        hitSlop={12}
        onPress={copy}
        testID="live-info-copy"
      >
        <Glyph of={copyOutline} size={20} color={DARK_SHEET.accent} />
      </Pressable>
    </View>
  );
}

/**
 * The time from start to end, or up to now while there is no end. Being a component of its own, it
 * redraws each second without redrawing the whole sheet.
 */
function Duration({ startedAt, endedAt }: { startedAt: string; endedAt: string | null }) {
  const { t } = useTranslation('tencentLive');
  const [now, setNow] = useState(() => systemClock.now());
  // Ticks only while the room is open. When `endedAt` arrives, the effect runs again, stops the
  // old timer through its cleanup and starts no new one.
  useEffect(
    () => (endedAt ? undefined : systemClock.every(1000, () => setNow(systemClock.now()))),
    [endedAt],
  );
  // Both server times go through `toDeviceClock`, so that they can be compared with `now`. A start
  // at 10:00 and an end at 11:30 give 5,400,000 ms.
  const lengthMs = (endedAt ? toDeviceClock(endedAt) : now) - toDeviceClock(startedAt);
  return <Detail label={t('info.duration')} value={formatLongDuration(lengthMs)} />;
}

/**
 * The close button is placed absolutely, so it does not push the title off center. `flexShrink`
 * lets a long id wrap instead of pushing the copy button out of the row.
 */
const styles = StyleSheet.create({
  page: { gap: 14, paddingHorizontal: 20 },
  header: { minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 0 },
  ink: { color: DARK_SHEET.text },
  muted: { color: DARK_SHEET.soft },
  cover: { width: '100%', height: 160, borderRadius: 16 },
  detail: { flexShrink: 1 },
  copied: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
