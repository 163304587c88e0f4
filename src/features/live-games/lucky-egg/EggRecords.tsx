/*
 * Lists the gifts the user has won in one room, in a sheet that loads its records page by page.
 * EggRecords draws the frame; Records, inside it, gets the pages from useEggRecords and passes
 * `visible` on, so that the query is enabled only while the sheet is shown. The pages are joined
 * into one list of orders, and each order is turned into rows by allWonGifts, which also counts
 * the fixed reward.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GiftVisual } from '@/features/live-gifts/public/gift-visual';
import { LiveSheet } from '@/features/live-kit/public/dialogs';
import { PanelButton, PanelTitle } from '@/features/live-kit/public/panel-parts';
import { useKitTranslation } from '@/i18n/live-kit';
import { SheetScrollView } from '@/ui/BottomSheet';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { Text } from '@/ui/Text';
import { useEggRecords } from './use-egg-panel';
import { allWonGifts } from './won-gifts';

/**
 * The tallest the list gets. Below a window height of about 733, 60 percent of the window is less
 * than this and wins: 667 gives about 400.
 */
const HEIGHT = 440;

/** Browsers have no Khmer names for the months. */
const languageOfDates = (language: string) => (language === 'km' ? 'en-GB' : language);

/**
 * The time is shown in the device's own time zone, since no zone is passed.
 */
const timeOf = (createdAt: string, language: string) =>
  new Date(createdAt).toLocaleString(languageOfDates(language), { dateStyle: 'medium', timeStyle: 'short' });

interface EggRecordsProps {
  visible: boolean;
  roomId: string;
  onClose: () => void;
}

/** What the viewer has won in this room. */
export function EggRecords({ visible, roomId, onClose }: EggRecordsProps) {
  const { t } = useKitTranslation();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The list has a set height rather than a maximum, so the sheet doesn't change size as it goes
  // from loading to records or to the empty notice.
  return (
    <LiveSheet visible={visible} onClose={onClose}>
      <View testID="lucky-egg-records">
        <PanelTitle
          action={
            <PanelButton label={t('luckyEgg.close')} analytics="lucky-egg.records.close" onPress={onClose} />
          }
        >
          {t('luckyEgg.records')}
        </PanelTitle>
        <SheetScrollView
          style={{ height: Math.min(HEIGHT, height * 0.6) }}
          contentContainerStyle={[styles.body, { paddingBottom: bottom + 20 }]}
        >
          <Records visible={visible} roomId={roomId} />
        </SheetScrollView>
      </View>
    </LiveSheet>
  );
}

function Records({ visible, roomId }: Omit<EggRecordsProps, 'onClose'>) {
  const { t, i18n } = useKitTranslation();
  const { data, error, isPending, isFetchingNextPage, isFetchNextPageError, hasNextPage, ...query } =
    useEggRecords(roomId, visible);
  // Before the first page arrives this is an empty list as well, so the loading and failure cases
  // below must be dealt with before the length is tested.
  const orders = data?.pages.flatMap(({ items }) => items) ?? [];

  // A disabled query that has no data yet is pending too, so a sheet not yet opened is in this
  // state.
  if (isPending) return <Loading compact message={t('luckyEgg.loading')} />;
  // The test is on data, not on error: if a later page fails, the rows already loaded stay on
  // screen and only the button below them tells of the failure.
  if (!data)
    return (
      <LoadFailed
        compact
        error={error}
        message={t('luckyEgg.recordsNotLoaded')}
        analytics="lucky-egg.records.retry"
        onRetry={() => void query.refetch()}
      />
    );
  if (orders.length === 0) return <Empty compact title={t('luckyEgg.empty')} />;

  // After a failed page the button carries the failure text, and pressing it asks for that page
  // again.
  const moreLabel = isFetchNextPageError ? 'recordsNotLoaded' : 'loadMore';
  // allWonGifts merges equal gifts within an order, which makes order id plus gift id a unique
  // key: quantities 1 and 2 of the same gift become one row, ×3.
  return (
    <>
      {orders.flatMap((order) =>
        allWonGifts(order).map(({ gift, quantity }) => (
          <View key={`${order.orderId}:${gift.giftId}`} style={styles.row} testID="lucky-egg-record">
            <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={40} />
            <View style={styles.words}>
              <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.ink}>
                {gift.displayName}
              </Text>
              <Text variant="caption2" style={styles.muted}>
                {timeOf(order.createdAt, i18n.language)}
              </Text>
            </View>
            <Text variant="footnote" weight="semiBold" style={styles.ink}>{`×${quantity}`}</Text>
          </View>
        )),
      )}
      {hasNextPage && (
        <View style={styles.more}>
          <PanelButton
            label={t(isFetchingNextPage ? 'luckyEgg.loading' : `luckyEgg.${moreLabel}`)}
            analytics="lucky-egg.records.more"
            disabled={isFetchingNextPage}
            isBusy={isFetchingNextPage}
            onPress={() => void query.fetchNextPage()}
          />
        </View>
      )}
    </>
  );
}

/**
 * flexGrow lets the content fill the list's height even when it holds only a notice.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: 20 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  more: { alignItems: 'center', paddingTop: 12 },
});
