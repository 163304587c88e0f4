/*
 * Shows a game's past winnings as a paged list inside a `GamePage`. The caller brings the query,
 * the texts and a function that turns an order into lines, so several games can use it. `Records`
 * first settles which state applies, loading, failed or empty, and draws rows only when there are
 * orders.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { formatDate } from '@/core/time/format-date';
import { PanelButton } from '@/features/live-kit/panels/PanelButton';
import { GiftVisual } from '@/features/rooms/public/gift-visual';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import type { WonGift } from '../reward/won-gifts';
import { GamePage, type GamePageProps } from './GamePage';
import type { GameOrder, GameOrders } from './use-game-orders';

/**
 * The page has a fixed height, so it doesn't jump when loading gives way to rows. A window 800
 * high gets 440, as 60% would be 480. One 700 high gets 420.
 */
const HEIGHT = 440;
const SHARE_OF_WINDOW = 0.6;

/**
 * A gift with its number, as one row. The row's React key joins the order's id with `key`, so the
 * same key may recur in another order.
 */
interface RecordLine extends WonGift {
  /** Within its order. */
  key: string | number;
}

/**
 * The height is worked out here and the content is the list, so callers can give neither.
 */
interface GameRecordsProps<Order extends GameOrder> extends Omit<GamePageProps, 'height' | 'children'> {
  orders: GameOrders<Order>;
  /**
   * One order may give several rows, which all carry that order's time.
   */
  linesOf: (order: Order) => readonly RecordLine[];
  texts: Record<'loading' | 'failed' | 'more' | 'empty', string>;
  /** Where nothing was won yet. */
  emptyAction?: ComponentProps<typeof Empty>['action'];
  timeFormat: Intl.DateTimeFormatOptions;
  /** Before a number of gifts. */
  times: '×' | 'x';
}

/** What the viewer has won in this room by one of its games. */
export function GameRecords<Order extends GameOrder>(props: GameRecordsProps<Order>) {
  const { height } = useWindowDimensions();
  return (
    <GamePage {...props} height={Math.min(HEIGHT, height * SHARE_OF_WINDOW)}>
      <Records {...props} />
    </GamePage>
  );
}

/**
 * Apart from the page, so that it can fill it with whichever state applies.
 */
function Records<Order extends GameOrder>(props: GameRecordsProps<Order>) {
  const { name, params = {}, orders, linesOf, texts, emptyAction, timeFormat, times } = props;
  const { i18n } = useTranslation('liveKit');
  const { data, isFetchingNextPage } = orders;
  // Pages are joined in the order they were loaded. Before the first answer there are none, which
  // gives an empty list.
  const items = data?.pages.flatMap((page) => page.items) ?? [];

  // That nothing was won was true when it was asked, which may be before the last draw.
  const isUnknown = items.length === 0;
  // The order of these checks matters. An empty list that is being fetched again shows loading,
  // not "nothing won", and so does a retry after a failure. A query that is not enabled and has no
  // data is pending too.
  if (orders.isPending || (isUnknown && orders.isFetching))
    return <Loading compact message={texts.loading} style={styles.state} />;
  // Only without rows does a failure take over the page. If a reload fails with rows at hand, they
  // stay.
  if (isUnknown && orders.isError)
    return (
      <LoadFailed
        compact
        style={styles.state}
        error={orders.error}
        message={texts.failed}
        analytics={{ name: `${name}.retry`, params }}
        onRetry={() => void orders.refetch()}
      />
    );
  // Reached only once the server has answered with no orders and nothing is under way.
  if (items.length === 0)
    return <Empty compact title={texts.empty} action={emptyAction} style={styles.state} />;

  // When a further page fails, the rows stay and the button itself says so. Pressing it asks for
  // the same page again.
  const moreText = orders.isFetchNextPageError ? texts.failed : texts.more;
  return (
    <>
      {items.flatMap((order) =>
        linesOf(order).map(({ key, gift, quantity }) => (
          <View key={`${order.orderId}:${key}`} style={styles.row} testID="game-record">
            <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={40} />
            <View style={styles.words}>
              <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.name}>
                {gift.displayName}
              </Text>
              <Text variant="caption2" style={styles.note}>
                {formatDate(order.createdAt, i18n.language, timeFormat)}
              </Text>
            </View>
            <Text variant="footnote" weight="semiBold" style={styles.name}>{`${times}${quantity}`}</Text>
          </View>
        )),
      )}
      {orders.hasNextPage && (
        <View style={styles.more}>
          <PanelButton
            label={isFetchingNextPage ? texts.loading : moreText}
            analytics={{ name: `${name}.more`, params }}
            disabled={isFetchingNextPage}
            isBusy={isFetchingNextPage}
            onPress={() => void orders.fetchNextPage()}
          />
        </View>
      )}
    </>
  );
}

/**
 * `state` can fill the page because the scroll content in `GamePage` grows to its full height.
 */
const styles = StyleSheet.create({
  // A little above the middle.
  state: { flex: 1, paddingBottom: 60 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  name: { color: DARK_SHEET.text },
  note: { color: DARK_SHEET.soft },
  more: { alignItems: 'center', paddingTop: 12 },
});
