/*
 * Shows the bottom sheet with a live room's viewers and, when there is a ranking feed, tabs for
 * its boards. The room's audience comes in through props, while the viewers' list also asks the
 * SDK once for itself when it mounts. A tap on a person is not reported at once: choose remembers
 * it and closes the sheet, and handOver passes it on after the sheet has been dismissed. Tab,
 * scroll offsets and the pending choice are tied to a scope made of live, account, room and
 * session, so nothing is carried from one room into another.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';
import { useLiveDisplayUserIds } from '@/features/live-kit/display-names';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PeopleList } from '@/ui/lists/PeopleList';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';
import { BOARD_LOOKS } from '../rankings/board-look';
import { LiveRoomRankingPanel } from '../rankings/LiveRoomRankingPanel';
import { type AudienceTab, LiveRoomRankingTabs } from '../rankings/LiveRoomRankingTabs';
import { useLiveRoomRankingFeed } from '../rankings/ranking-feed';
import { sortAudienceByContribution } from './sort-audience';
import type { RoomAudience } from './use-room-audience';
import { type ScrollOffsets, useScrollMemory } from './use-scroll-memory';
import { VIEWER_ROW_HEIGHT, ViewerRow } from './ViewerRow';

interface AudienceTexts {
  title: string;
  search: string;
  clearSearch: string;
  /** Nobody is there, or nobody is found. */
  empty: string;
}

interface LiveRoomAudienceListProps {
  visible: boolean;
  /** The tab on which it opens. Without a ranking feed there is only the audience. */
  initialMode?: AudienceTab;
  liveID: string | undefined;
  /**
   * The caller keeps count and reportLikes, as the number shown here is the length of the list
   * itself.
   */
  audience: Omit<RoomAudience, 'count' | 'reportLikes'>;
  /** Those of video rooms, unless given. */
  texts?: AudienceTexts;
  onClose: () => void;
  /** Somebody was chosen, and the sheet has gone. */
  onAudiencePress?: (viewer: LiveUser) => void;
  /**
   * For viewers in virtualIds, whom the server shows but the SDK doesn't know. Without this
   * callback their rows are disabled.
   */
  onDisplayAudiencePress?: (viewer: LiveUser) => void;
}

/**
 * Both heights are limited to 85% of the window. A window 640 high gives 544 on either tab, one
 * 844 high leaves room for the full 561 or 600.
 */
const AUDIENCE_HEIGHT = 561;
const CHARM_HEIGHT = 600;

/** Who is in a live room, and its boards. */
export function LiveRoomAudienceList({
  visible,
  initialMode = 'audience',
  liveID,
  audience: { isLoaded, audiences, virtualIds, contributions },
  texts,
  onClose,
  onAudiencePress,
  onDisplayAudiencePress,
}: LiveRoomAudienceListProps) {
  const feed = useLiveRoomRankingFeed();
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // Missing parts become empty, so a live 'L1' without a feed gives 'L1:::'. A change in one part
  // remounts the ranking panel, starts new scroll offsets and voids a pending choice.
  const scope = [liveID, feed?.accountId, feed?.roomId, feed?.sessionId].join(':');

  // Names one opening, and is null while the sheet is closed. Closing and opening again passes
  // through null, so the sheet returns to initialMode even when nothing else has changed.
  const opening = visible ? `${initialMode}:${scope}` : null;
  // Adjusted during render instead of in an effect, so React renders again before an old tab can
  // be painted. The new state holds the same opening, which ends the loop after one round.
  const [state, setState] = useState({ opening, tab: initialMode });
  // While it sinks, it keeps its tab.
  if (state.opening !== opening) setState({ opening, tab: visible ? initialMode : state.tab });
  // The stored tab may name a board whose feed has gone, so without a feed it is passed over.
  const tab = feed ? state.tab : 'audience';

  // The map outlives switching tabs, which unmounts the lists, and is replaced when scope changes.
  // It is mutable and read by key, so storing an offset causes no render.
  const offsets = useMemo(() => ({ scope, lists: new Map() as ScrollOffsets }), [scope]).lists;

  // A ref, since the choice must outlast the renders of closing and is not itself drawn.
  const chosen = useRef<{ viewer: LiveUser; isVirtual: boolean; scope: string } | null>(null);
  // A choice left from an earlier closing would otherwise block every tap in the new opening.
  useEffect(() => {
    if (visible) chosen.current = null;
  }, [visible]);
  // The first tap wins. Further ones are dropped while the sheet is on its way out.
  function choose(viewer: LiveUser, isVirtual = false) {
    if (chosen.current) return;
    chosen.current = { viewer, isVirtual, scope };
    onClose();
  }
  // Cleared before the checks, so a choice is handed over once at most. Nothing is passed on if
  // the sheet is open again or the room has changed. When it was closed without a choice, the
  // undefined scope never equals the string and it ends there too.
  function handOver() {
    const choice = chosen.current;
    chosen.current = null;
    if (visible || choice?.scope !== scope) return;
    (choice.isVirtual ? onDisplayAudiencePress : onAudiencePress)?.(choice.viewer);
  }

  return (
    <BottomSheet
      onDark
      visible={visible}
      onClose={onClose}
      onDismiss={handOver}
      leavesDrags={tab !== 'audience'}
      surface={
        tab === 'audience' ? undefined : (
          <Gradient colors={BOARD_LOOKS[tab].surface} {...DOWNWARDS} style={StyleSheet.absoluteFill} />
        )
      }
    >
      <View
        style={[
          styles.page,
          { height: Math.min(tab === 'charm' ? CHARM_HEIGHT : AUDIENCE_HEIGHT, height * 0.85) },
        ]}
        testID="live-audience-sheet"
      >
        {feed && (
          <LiveRoomRankingTabs
            value={tab}
            count={isLoaded || audiences.length > 0 ? audiences.length : undefined}
            onChange={(next) => setState({ opening, tab: next })}
          />
        )}
        {feed && tab !== 'audience' ? (
          <LiveRoomRankingPanel
            key={scope}
            feed={feed}
            kind={tab}
            active={visible}
            bottomInset={bottom}
            scrollOffsets={offsets}
            onSelect={
              onAudiencePress &&
              (({ providerUserId, displayName, avatarUrl }) => {
                // A board entry without an id in the SDK can't be opened, so tapping it leaves the
                // sheet as it is.
                if (providerUserId)
                  choose({
                    userID: providerUserId,
                    userName: displayName,
                    avatarURL: avatarUrl ?? undefined,
                  });
              })
            }
          />
        ) : (
          <Viewers
            liveID={liveID}
            audiences={audiences}
            contributions={contributions}
            texts={texts}
            hasTitle={!feed}
            offsets={offsets}
            canOpen={({ userID }) =>
              Boolean(virtualIds.has(userID) ? onDisplayAudiencePress : onAudiencePress)
            }
            onChoose={(viewer) => choose(viewer, virtualIds.has(viewer.userID))}
          />
        )}
      </View>
    </BottomSheet>
  );
}

interface ViewersProps
  extends Pick<LiveRoomAudienceListProps, 'liveID' | 'texts'>,
    Pick<RoomAudience, 'audiences' | 'contributions'> {
  hasTitle: boolean;
  /**
   * Kept here under 'audience'. The offset also sets how many rows are drawn first, so that the
   * remembered place exists: 600 gives 600 / 60 + 40 = 50 rows.
   */
  offsets: ScrollOffsets;
  canOpen: (viewer: LiveUser) => boolean;
  onChoose: (viewer: LiveUser) => void;
}

function Viewers({
  liveID,
  audiences,
  contributions,
  texts: ownTexts,
  hasTitle,
  offsets,
  canOpen,
  onChoose,
}: ViewersProps) {
  const { t } = useTranslation('liveKit');
  const texts = ownTexts ?? {
    title: t('audienceListPanel.title'),
    search: t('audienceListPanel.search'),
    clearSearch: t('audienceListPanel.clearSearch'),
    empty: t('audienceListPanel.noAudience'),
  };
  const { hasLoaded, error, load } = useAudienceList(liveID);
  // Viewers whom the room already knows are shown without waiting for this list's own request, and
  // even if it fails. Otherwise people is null, which differs from an empty list.
  const isKnown = hasLoaded || audiences.length > 0;
  const people = useMemo(
    () => sortAudienceByContribution(audiences, contributions),
    [audiences, contributions],
  );
  // The inner memo keeps the array of ids the same until audiences changes. The names found serve
  // the search, beside userName and nickname.
  const displayIds = useLiveDisplayUserIds(useMemo(() => audiences.map(({ userID }) => userID), [audiences]));
  return (
    <View style={styles.viewers}>
      {hasTitle && (
        <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
          {isKnown ? `${texts.title} (${audiences.length})` : texts.title}
        </Text>
      )}
      <PeopleList
        people={isKnown ? people : null}
        keyOf={({ userID }) => userID}
        namesOf={({ userID, userName, nickname }) => [userName, nickname, displayIds[userID]]}
        error={error}
        onRetry={load}
        renderPerson={(viewer, place) => (
          <ViewerRow
            viewer={viewer}
            place={place}
            score={contributions && (contributions.get(viewer.userID)?.score ?? 0)}
            disabled={!canOpen(viewer)}
            onPress={() => onChoose(viewer)}
          />
        )}
        texts={{
          searchPlaceholder: texts.search,
          searchLabel: texts.search,
          clearSearch: texts.clearSearch,
          empty: texts.empty,
          noResults: texts.empty,
        }}
        scroll={useScrollMemory(offsets, 'audience')}
        firstRows={Math.ceil((offsets.get('audience') ?? 0) / VIEWER_ROW_HEIGHT) + 40}
        testID="live-audience"
      />
    </View>
  );
}

/** Asks for the SDK's list anew when the sheet opens. */
function useAudienceList(liveID: string | undefined) {
  const { fetchAudienceList } = useLiveAudienceState(liveID);
  const [state, setState] = useState<{ hasLoaded: boolean; error: Error | null }>(ASKED);
  // Back to ASKED first, so a retry takes the old error away while the new request runs.
  const load = useCallback(() => {
    setState(ASKED);
    void fetchAudienceList({
      liveID,
      onSuccess: () => setState({ hasLoaded: true, error: null }),
      onError: (error) => setState({ hasLoaded: false, error }),
    });
  }, [liveID, fetchAudienceList]);
  // Runs on mount and again when liveID changes. Returning from a board to the audience mounts the
  // list anew and so asks again.
  useEffect(load, [load]);
  return { ...state, load };
}

/**
 * One shared object, so the reset on mount sets the state it already has and React has nothing to
 * update.
 */
const ASKED = { hasLoaded: false, error: null };

const styles = StyleSheet.create({
  page: { flexShrink: 1 },
  viewers: { flex: 1, paddingHorizontal: 20 },
  title: { color: DARK_SHEET.text, textAlign: 'center' },
});
