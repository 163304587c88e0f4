/*
 * Lists what the user has drawn in one room, in a sheet with a button for further pages.
 * SummonRecords draws the frame and the close button; Records gets the pages from useSummonRecords
 * and picks between loading, failure, an empty notice and the rows. Every result of an order has a
 * row of its own, so the same gift drawn twice shows twice. The room id goes along with each
 * analytics event.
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
import { useSummonRecords } from './use-summon-game';

/**
 * The tallest the list gets. In a window lower than 700, 60 percent of the height is less than
 * this and is used instead: 600 gives 360.
 */
const HEIGHT = 420;

/** Browsers have no Khmer names for the months. */
const languageOfDates = (language: string) => (language === 'km' ? 'en-GB' : language);

/**
 * The year is left out, so records from different years look alike here. The time is in the
 * device's own time zone.
 */
const timeOf = (createdAt: string, language: string) =>
  new Date(createdAt).toLocaleString(languageOfDates(language), {
    month: 'short',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  });

interface SummonRecordsProps {
  visible: boolean;
  roomId: string;
  onClose: () => void;
}

/** What the viewer has drawn in this room. */
export function SummonRecords({ visible, roomId, onClose }: SummonRecordsProps) {
  const { t } = useKitTranslation();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Puts the shared prefix and the room id on an event: about('close') is named
  // 'live-summon.records.close'.
  const about = (name: string) => ({ name: `live-summon.records.${name}`, params: { roomId } });
  // A set height, not a maximum, keeps the sheet the same size whichever state Records is in. The
  // safe area inset is added to the bottom padding, so the last row can scroll clear of it.
  return (
    <LiveSheet visible={visible} onClose={onClose}>
      <View testID="live-summon-records">
        <PanelTitle
          action={<PanelButton label={t('summon.close')} analytics={about('close')} onPress={onClose} />}
        >
          {t('summon.recordsTitle')}
        </PanelTitle>
        <SheetScrollView
          tabIndex={0}
          style={{ height: Math.min(HEIGHT, height * 0.6) }}
          contentContainerStyle={[styles.body, { paddingBottom: bottom + 20 }]}
        >
          <Records visible={visible} roomId={roomId} onClose={onClose} />
        </SheetScrollView>
      </View>
    </LiveSheet>
  );
}

/**
 * Takes onClose as well, because the empty notice offers a button that closes the sheet.
 */
function Records({ visible, roomId, onClose }: SummonRecordsProps) {
  const { t, i18n } = useKitTranslation();
  const { data, error, isPending, isFetchingNextPage, isFetchNextPageError, hasNextPage, ...query } =
    useSummonRecords(roomId, visible);
  const about = (name: string) => ({ name: `live-summon.records.${name}`, params: { roomId } });
  // Also empty while there is no data, so the checks for loading and failure have to come before
  // the one for an empty list.
  const orders = data?.pages.flatMap(({ items }) => items) ?? [];

  if (isPending) return <Loading compact message={t('summon.loading')} />;
  // Reached only when there is nothing to show at all. A failure on a later page leaves data in
  // place, and the rows stay.
  if (!data)
    return (
      <LoadFailed
        compact
        error={error}
        message={t('summon.recordsNotLoaded')}
        analytics={about('retry')}
        onRetry={() => void query.refetch()}
      />
    );
  // The button starts no draw by itself: it only closes this sheet.
  if (orders.length === 0)
    return (
      <Empty
        compact
        title={t('summon.recordsEmpty')}
        action={{ label: t('summon.summonNow'), analytics: about('summon'), onPress: onClose }}
      />
    );

  // When the next page fails, the button shows the failure text in place of its usual label and
  // serves as the retry.
  const moreLabel = isFetchNextPageError ? 'recordsNotLoaded' : 'more';
  // A gift may occur several times in an order, so the key uses the result's index and not the
  // gift id. While a page is being fetched the button is disabled, which keeps a second press from
  // asking again.
  return (
    <>
      {orders.flatMap(({ orderId, createdAt, results }) =>
        results.map(({ index, delivery: { gift, quantity } }) => (
          <View key={`${orderId}:${index}`} style={styles.row} testID="live-summon-record">
            <GiftVisual giftId={gift.giftId} iconUrl={gift.iconUrl} size={40} />
            <View style={styles.words}>
              <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.ink}>
                {gift.displayName}
              </Text>
              <Text variant="caption2" style={styles.muted}>
                {timeOf(createdAt, i18n.language)}
              </Text>
            </View>
            <Text variant="footnote" weight="semiBold" style={styles.ink}>{`x${quantity}`}</Text>
          </View>
        )),
      )}
      {hasNextPage && (
        <View style={styles.more}>
          <PanelButton
            label={t(isFetchingNextPage ? 'summon.loading' : `summon.${moreLabel}`)}
            analytics={about('more')}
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
 * flexGrow stretches the content to the height of the list when there is little in it. In a row,
 * the words take the space left between picture and quantity, so a long name is cut to one line
 * instead of pushing the quantity out.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: 20 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  more: { alignItems: 'center', paddingTop: 12 },
});
