/*
 * Shows the board chosen by `kind`, with a month switch for charm, and the viewer's own line
 * beneath the scrolling list. The panel holds a ranking state for each kind, but only the chosen
 * one can be active; its state goes to Board, which turns it into a loading, empty, failed or
 * filled view. Scroll offsets live in a map from the caller, so they outlast a Board, which is
 * mounted anew for each list. A press on a person reaches the caller's onSelect through the spread
 * PersonPress props.
 */
import type { LiveRoomCharmRankingPeriod } from '@orlavo/shared-types/live-streaming';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { informationCircleOutline } from '@/ui/pictures/glyphs/information-circle-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { type ScrollOffsets, useScrollMemory } from '../audience/use-scroll-memory';
import { arrangeBoard } from './arrange-board';
import { BOARD_LOOKS } from './board-look';
import { RankingPodium } from './RankingPodium';
import { type PersonPress, RankingRow } from './ranked-person';
import type { LiveRoomRankingFeed } from './ranking-feed';
import type { RankingKind } from './rankings.service';
import { type LiveRoomRankingState, useLiveRoomRanking } from './use-live-room-ranking';
import { useRankingTexts } from './use-ranking-texts';

interface LiveRoomRankingPanelProps extends PersonPress {
  feed: LiveRoomRankingFeed;
  /** The panel's sheet is in view. */
  active: boolean;
  /**
   * Space to keep free under the viewer's own line; 12 is used where this is smaller.
   */
  bottomInset: number;
  /**
   * Written to in place, so scrolling causes no render.
   */
  scrollOffsets: ScrollOffsets;
}

/** One board of a room. The others stay loaded beside it. */
export function LiveRoomRankingPanel({
  feed,
  kind,
  active,
  bottomInset,
  scrollOffsets,
  onSelect,
}: LiveRoomRankingPanelProps) {
  const { t } = useRankingTexts();
  // Kept here rather than in the switch, because it also picks the charm query and the list's
  // name. It survives a change to another kind as long as the panel stays mounted.
  const [period, setPeriod] = useState<LiveRoomCharmRankingPeriod>('this_month');
  // All three hooks run on every render, as React's rule on hook order demands, and the second
  // argument decides which may ask. With kind 'fans' and the sheet in view, only the fans hook
  // gets true; the others report no snapshot until they are chosen again.
  const boards: Record<RankingKind, LiveRoomRankingState> = {
    contribution: useLiveRoomRanking(feed, active && kind === 'contribution', { kind: 'contribution' }),
    fans: useLiveRoomRanking(feed, active && kind === 'fans', { kind: 'fans' }),
    charm: useLiveRoomRanking(feed, active && kind === 'charm', { kind: 'charm', period }),
  };
  // Also Board's key, so a change of kind or month mounts a new Board with a fresh scroll memory.
  // Charm gives 'charm:this_month' and fans gives 'fans:', so the two months keep separate
  // offsets.
  const list = kind === 'charm' ? `charm:${period}` : `${kind}:`;
  return (
    <View style={styles.panel} testID={`live-ranking-${kind}`}>
      {kind === 'contribution' && (
        <View style={styles.hint}>
          <Glyph of={informationCircleOutline} size={16} color={ROOM_COLORS.soft} />
          <Text variant="caption1" style={styles.soft}>
            {t('hint')}
          </Text>
        </View>
      )}
      {kind === 'charm' && <PeriodSwitch value={period} onChange={setPeriod} />}
      <Board
        key={list}
        board={boards[kind]}
        list={list}
        kind={kind}
        onSelect={onSelect}
        bottomInset={bottomInset}
        scrollOffsets={scrollOffsets}
      />
    </View>
  );
}

/**
 * Each period with the key of its label, in the order shown.
 */
const PERIODS = [
  ['last_month', 'lastMonth'],
  ['this_month', 'thisMonth'],
] as const;

interface PeriodSwitchProps {
  value: LiveRoomCharmRankingPeriod;
  onChange: (period: LiveRoomCharmRankingPeriod) => void;
}

/**
 * Holds no state: the chosen tab follows `value`. A press on the tab already chosen still calls
 * onChange, which changes nothing when the same period is set again.
 */
function PeriodSwitch({ value, onChange }: PeriodSwitchProps) {
  const { t } = useRankingTexts();
  return (
    <View accessibilityRole="tablist" style={styles.periods}>
      {PERIODS.map(([period, label]) => (
        <Pressable
          key={period}
          accessibilityRole="tab"
          accessibilityState={{ selected: period === value }}
          analytics={{ name: 'live.rankings.month', params: { period } }}
          hitSlop={7}
          onPress={() => onChange(period)}
          style={[styles.period, period === value && styles.chosenPeriod]}
          testID={`live-ranking-${period}`}
        >
          <Text
            variant="footnote"
            weight="medium"
            style={period === value ? roomTextStyles.plain : styles.soft}
          >
            {t(label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

interface BoardProps extends PersonPress {
  board: LiveRoomRankingState;
  /** Names its scroll offset. */
  list: string;
  bottomInset: number;
  scrollOffsets: ScrollOffsets;
}

function Board({ board, list, bottomInset, scrollOffsets, ...press }: BoardProps) {
  const { t } = useRankingTexts();
  const scroll = useScrollMemory(scrollOffsets, list);
  const { snapshot, error, isHistoryUnavailable, isRefreshError, isRefreshing, refresh } = board;
  const { row, ownLine, ownEdge } = BOARD_LOOKS[press.kind];

  // A snapshot wins over an error: a failed refresh keeps the old rows and adds a retry line above
  // them. Without a snapshot the order of the tests matters, since an unavailable history also
  // carries an error and would otherwise end in the retry view. No error yet means loading.
  if (!snapshot) {
    if (isHistoryUnavailable)
      return <Empty compact onDark title={t('historyUnavailable')} style={styles.list} />;
    if (!error) return <Loading compact onDark message={t('loading')} style={styles.list} />;
    return (
      <LoadFailed
        compact
        onDark
        style={styles.list}
        message={t('error')}
        retryLabel={t('retry')}
        analytics="live.rankings.retry"
        onRetry={refresh}
      />
    );
  }

  // Ranks 1, 2, 2 and 4 give a podium with an empty third place, while the second 2 and the 4
  // become rows.
  const { podium, others } = arrangeBoard(snapshot.items);
  return (
    <>
      {isRefreshError && (
        <Pressable
          accessibilityRole="button"
          analytics={{ name: 'live.rankings.retry', params: { kind: press.kind } }}
          hitSlop={10}
          onPress={refresh}
          style={styles.stale}
        >
          <Text variant="caption1" style={styles.warning}>
            {`${t('stale')} · ${t('retry')}`}
          </Text>
        </Pressable>
      )}
      {snapshot.items.length === 0 ? (
        <Empty compact onDark title={t('empty')} style={styles.list} />
      ) : (
        <SheetScrollView
          {...scroll}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          style={styles.list}
          contentContainerStyle={styles.rows}
        >
          <RankingPodium {...press} people={podium} />
          {others.map((person) => (
            <RankingRow
              key={person.userId}
              {...press}
              person={person}
              style={[styles.row, { backgroundColor: row }]}
            />
          ))}
        </SheetScrollView>
      )}
      <Gradient
        colors={ownLine}
        {...DOWNWARDS}
        style={[styles.own, { borderTopColor: ownEdge, paddingBottom: Math.max(12, bottomInset) }]}
      >
        <RankingRow {...press} person={snapshot.self} />
      </Gradient>
    </>
  );
}

/**
 * The own line's side padding equals that of a row inside the list: 16 + 4 = 20 on the left and 16
 * + 14 = 30 on the right. Ranks and values therefore line up, but for the row's border of 1;
 * change these numbers together.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, marginTop: 10 },
  soft: { flexShrink: 1, color: ROOM_COLORS.soft },
  hint: {
    alignSelf: 'center',
    maxWidth: '92%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  periods: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  period: {
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 15,
  },
  chosenPeriod: { borderColor: '#8794D5', backgroundColor: 'rgba(135, 148, 213, 0.3)' },
  stale: { alignSelf: 'center', marginTop: 8, paddingHorizontal: 16 },
  warning: { color: ROOM_COLORS.gold, textAlign: 'center' },
  list: { flex: 1 },
  rows: { gap: 8, paddingHorizontal: 16, paddingTop: 10, paddingBottom: 16 },
  row: {
    minHeight: 63,
    paddingLeft: 4,
    paddingRight: 14,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.12)',
    borderRadius: 16,
  },
  own: {
    paddingTop: 10,
    paddingLeft: 20,
    paddingRight: 30,
    borderTopWidth: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PALETTE.black,
  },
});
