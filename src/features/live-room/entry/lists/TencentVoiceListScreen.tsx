/*
 * Lists live voice rooms for a signed-in user, with buttons to create one and to refresh. The
 * capabilities come first: the rooms are not asked for until these say that the user may view and
 * that voice is among the media modes. A tap hands the room to openLiveRoom, and while that runs,
 * the rows and the create button are disabled.
 */
import type { LiveRoomDiscoveryItem } from '@orlavo/shared-types/live-streaming';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PagedList } from '@/ui/lists/PagedList';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { LiveStreamingBoundary } from '../LiveStreamingBoundary';
import { openLiveRoom } from '../open-live-room';
import { withLiveTexts } from '../with-live-texts';
import { useLiveRoomBusinessCapabilities, useLiveRoomDiscovery } from './use-live-rooms';

/**
 * Discovery returns party rooms and live rooms together, so asking for voice alone doesn't keep
 * voice party rooms out.
 */
const isVoiceLive = ({ businessDomain, mediaMode }: LiveRoomDiscoveryItem) =>
  businessDomain === 'live_streaming' && mediaMode === 'voice';

/** For testers: the voice rooms that are live. No page leads here. */
function TencentVoiceList() {
  const { t } = useTranslation('tencentVoice');
  const capabilities = useLiveRoomBusinessCapabilities();
  // Until the capabilities have arrived, the defaults forbid everything: no rooms are asked for,
  // and the create button is off.
  const { canView = false, canCreate = false, mediaModes = [] } = capabilities.data ?? {};
  const isEnabled = canView && mediaModes.includes('voice');
  const rooms = useLiveRoomDiscovery({ enabled: isEnabled, mediaMode: 'voice' });
  const navigateOnce = useNavigationSingleFlight();
  // isOpening lasts until openLiveRoom has settled, which includes the time spent on its waiting
  // page.
  const { isRunning: isOpening, run: open } = useAsyncSingleFlight(openLiveRoom);

  function refresh() {
    void capabilities.refetch();
    // A manual refetch runs even when a query is disabled, hence the check. If the capabilities
    // allow voice only after this refresh, the rooms query starts by itself.
    if (isEnabled) void rooms.refetch();
  }

  function renderRooms() {
    if (capabilities.isPending) return <Loading />;
    // A failed refetch also ends up here, even if earlier capabilities are still cached.
    if (capabilities.isError)
      return <LoadFailed message={t('failed')} analytics="tencent_voice.list.retry" onRetry={refresh} />;
    // This has to come after the two checks above, because isEnabled is false as well while the
    // first answer is missing, and the page would say too early that voice is unavailable.
    if (!isEnabled) return <Empty title={t('unavailable')} />;
    // The items stay undefined until the first page has come, which is not the same as an empty
    // list. The filter can shorten a page: 20 rooms with 5 live voice rooms among them give 5
    // rows.
    return (
      <PagedList
        query={rooms}
        items={rooms.data?.pages.flatMap(({ items }) => items).filter(isVoiceLive)}
        analytics="tencent_voice.list.rooms"
        empty={<Empty title={t('empty')} />}
        contentContainerStyle={styles.rooms}
        keyExtractor={({ roomId }) => roomId}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            analytics={{ name: 'tencent_voice.list.join', params: { roomId: item.roomId } }}
            disabled={isOpening}
            onPress={() => void open(item)}
            style={styles.room}
          >
            <Text variant="callout" weight="semiBold" numberOfLines={1}>
              {item.title}
            </Text>
            <Text variant="footnote" numberOfLines={1}>
              {item.host.displayName}
            </Text>
          </Pressable>
        )}
      />
    );
  }

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('title')}
        accessibilityLabel={t('back')}
        backButtonAnalytics="tencent_voice.list.back"
        onBackPress={() => goBackOr('/')}
      />
      <View style={styles.actions}>
        <GradientActionButton
          analytics="tencent_voice.list.create"
          disabled={!isEnabled || !canCreate || isOpening}
          onPress={() => navigateOnce(() => router.navigate('/tencent-voice/anchor'))}
        >
          <Text variant="callout" weight="medium" style={styles.create}>
            {t('create')}
          </Text>
        </GradientActionButton>
        <StateAction compact label={t('refresh')} analytics="tencent_voice.list.refresh" onPress={refresh} />
      </View>
      {renderRooms()}
    </AppBackground>
  );
}

/**
 * The sign-in check stands outside the list, so that its queries are mounted only for a signed-in
 * user.
 */
export const TencentVoiceListScreen = withLiveTexts(
  () => (useUserId() ? <TencentVoiceList /> : <LiveStreamingBoundary message="login" />),
  <AppBackground />,
);

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  create: { color: PALETTE.white },
  rooms: { gap: 12, padding: 16 },
  room: { gap: 4, padding: 16, borderRadius: 16, backgroundColor: PALETTE.white },
});
