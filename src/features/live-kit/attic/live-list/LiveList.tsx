/*
 * Shows the lives in a two-column grid with a search field, and enters the live whose card is
 * pressed. The lives come from useLivePages and are filtered here on every render, so a search
 * covers just the pages loaded so far. A press goes through the single join object, which reports
 * back through setJoiningID so that the matching card can show it is busy. Leaving the page or a
 * change of user resets that join object.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PagedList } from '@/ui/lists/PagedList';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { search } from '@/ui/pictures/glyphs/search';
import { Empty } from '@/ui/states/Empty';
import type { LiveInfo } from '../../live-list/live-list-store';
import { useLoginState } from '../../session/use-login-state';
import { say } from '../../toasts';
import { createLiveJoin, type LiveJoinEvents } from './create-live-join';
import { LiveCard } from './LiveCard';
import { useLivePages } from './use-live-pages';

interface LiveListProps extends LiveJoinEvents {
  /** Keeps clear of the status bar. */
  handleTopSafeArea?: boolean;
}

/**
 * Expects wanted to be in lower case already. The owner's ID is searched only when they have no
 * name: an owner named "Lin" with ID "u7" is found by "li" but not by "u7".
 */
const matches = ({ liveID, liveName, liveOwner }: LiveInfo, wanted: string) =>
  [liveID, liveName, liveOwner?.userName || liveOwner?.userID].some((text) =>
    text?.toLowerCase().includes(wanted),
  );

/** All lives, and the way into them. */
export function LiveList({ handleTopSafeArea = true, ...events }: LiveListProps) {
  const { t } = useTranslation('liveKit');
  const insets = useSafeAreaInsets();
  const userID = useLoginState().loginUserInfo?.userID;
  const { lives, query, reload } = useLivePages();
  const [text, setText] = useState('');
  const [joiningID, setJoiningID] = useState<string | null>(null);
  // The rest props are a new object on each render, while the join object is made once. Reading
  // through this ref lets a join that finishes late call the callbacks of the latest render.
  const latest = useRef<LiveJoinEvents>(events);
  latest.current = events;
  const [join] = useState(() => createLiveJoin(() => latest.current, setJoiningID));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another user enters nothing that this one has chosen
  useEffect(() => join.reset, [join, userID]);

  // Blank input counts as no search. While the lives are still unknown, shown stays undefined
  // rather than becoming an empty list.
  const wanted = text.trim().toLowerCase();
  const shown = wanted ? lives?.filter((live) => matches(live, wanted)) : lives;

  // The check for a userID matters: without it, a missing user and a live without an owner would
  // compare as equal, undefined with undefined, and enter as host.
  function enter({ liveID, liveOwner }: LiveInfo) {
    if (userID && liveOwner?.userID === userID) void join.asHost(liveID);
    else void join.asViewer(liveID, reload);
  }

  return (
    <View
      style={[
        styles.page,
        { paddingTop: handleTopSafeArea ? insets.top : 0, paddingBottom: insets.bottom },
        { paddingLeft: insets.left, paddingRight: insets.right },
      ]}
    >
      <FieldFrame style={styles.field}>
        <Glyph of={search} size={18} color={PALETTE.greyDark} />
        <SingleLineTextInput
          value={text}
          maxLength={64}
          placeholder={t('liveList.searchPlaceholder')}
          accessibilityLabel={t('liveList.searchPlaceholder')}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          onChangeText={setText}
          onSubmitEditing={() => say('common.SearchCompleted')}
          style={styles.input}
          testID="live-list-search"
        />
      </FieldFrame>
      <PagedList
        query={query}
        items={shown}
        analytics="live_kit.live_list"
        empty={<Empty title={t('liveList.noLiveRooms')} />}
        numColumns={2}
        keyExtractor={({ liveID }) => liveID}
        renderItem={({ item }) => (
          <View style={styles.cell}>
            <LiveCard live={item} isJoining={item.liveID === joiningID} onPress={enter} />
          </View>
        )}
        contentContainerStyle={styles.grid}
      />
    </View>
  );
}

/**
 * The grid's padding of 11 and the cell's of 5 add up to 16, which lines the cards up with the
 * search field's margin.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  field: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: PALETTE.white,
  },
  input: { flex: 1, minWidth: 0, height: 40 },
  grid: { paddingHorizontal: 11 },
  cell: { width: '50%', padding: 5 },
});
