/*
 * Shows a room's people in a bottom sheet with a title, a search field and a list whose rows the
 * caller draws. The outer component handles size and visibility, and the inner one holds the query
 * and decides between loading, failure, emptiness and rows. Loading belongs to the caller, who
 * passes `people` and `error` and is asked to try again through `onRetry`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setVoiceRoomManagementSheetVisible } from '@/features/live-gifts/public/management-overlay';
import { BottomSheet, SheetScrollView } from '@/ui/BottomSheet';
import { PALETTE } from '@/ui/colors';
import { Empty } from '@/ui/Empty';
import { FieldFrame } from '@/ui/FieldFrame';
import { partyRoomIcons } from '@/ui/images/party-room-icons';
import { LoadFailed } from '@/ui/LoadFailed';
import { Loading } from '@/ui/Loading';
import { Text } from '@/ui/Text';

/**
 * The preferred height; low windows get less.
 */
const HEIGHT = 537;

const { settingsSearch: Search } = partyRoomIcons;

/**
 * The least a row must have: an id for its key, which must be unique in the list, and a name to
 * search by.
 */
interface Person {
  userId: string;
  displayName: string;
}

interface PeopleSheetProps<Item extends Person> {
  visible: boolean;
  onClose: () => void;
  /** Null while they load. */
  people: readonly Item[] | null;
  /** Nothing has been loaded, and this is why. */
  error: unknown;
  onRetry: () => void;
  /**
   * `place` starts at 1 and counts the rows shown, not the whole list: a search that leaves only
   * the fifth person passes 1.
   */
  renderPerson: (person: Item, place: number) => ReactNode;
  texts: {
    title: string;
    searchPlaceholder: string;
    searchLabel: string;
    empty: string;
    noResults: string;
  };
  /** Beside the title. */
  action?: ReactNode;
  /**
   * Also names this sheet to the gift overlay and starts the retry analytics id, so two sheets
   * shouldn't share one.
   */
  testID: string;
}

/** The people of a room, with a search by name. */
export function PeopleSheet<Item extends Person>({
  visible,
  onClose,
  testID,
  ...list
}: PeopleSheetProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  // At most 80% of the window: 600 high gives 480, while 800 would give 640 and is held to 537.
  const height = Math.min(HEIGHT, useWindowDimensions().height * 0.8);
  // The cleanup reports the sheet as gone when it closes, unmounts or changes its id; without it
  // the overlay would go on counting it as open.
  useEffect(() => {
    if (!visible) return;
    setVoiceRoomManagementSheetVisible(testID, true);
    return () => setVoiceRoomManagementSheetVisible(testID, false);
  }, [visible, testID]);
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <View style={[styles.page, { height, paddingBottom: bottom }]} testID={testID}>
        <People {...list} testID={testID} />
      </View>
    </BottomSheet>
  );
}

function People<Item extends Person>({
  people,
  error,
  onRetry,
  renderPerson,
  texts,
  action,
  testID,
}: Omit<PeopleSheetProps<Item>, 'visible' | 'onClose'>) {
  const [query, setQuery] = useState('');
  // Case and outer spaces don't matter: ` An ` becomes `an` and finds `Joanna`. An empty query
  // matches everybody, since each string includes the empty one.
  const wanted = query.trim().toLocaleLowerCase();
  const shown = people?.filter(({ displayName }) => displayName.toLocaleLowerCase().includes(wanted));

  function renderList() {
    // `shown` is undefined only while `people` is null, so an error that arrives with people
    // already there doesn't replace the list.
    if (!shown)
      return error ? (
        <LoadFailed compact error={error} analytics={`${testID}.retry`} onRetry={onRetry} />
      ) : (
        <Loading compact />
      );
    // An empty list has two meanings: nobody matches the search, or there is nobody at all.
    if (shown.length === 0) return <Empty compact title={wanted ? texts.noResults : texts.empty} />;
    return (
      <SheetScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {shown.map((person, index) => (
          <View key={person.userId}>{renderPerson(person, index + 1)}</View>
        ))}
      </SheetScrollView>
    );
  }

  return (
    <>
      <View style={styles.header}>
        <Text
          accessibilityRole="header"
          variant="title3"
          weight="semiBold"
          numberOfLines={1}
          style={styles.title}
        >
          {texts.title}
        </Text>
        {action}
      </View>
      <FieldFrame style={styles.field}>
        <Search width={18} height={18} color={PALETTE.inkMuted} />
        <TextInput
          accessibilityLabel={texts.searchLabel}
          placeholder={texts.searchPlaceholder}
          placeholderTextColor={PALETTE.greyDark}
          value={query}
          onChangeText={setQuery}
          returnKeyType="search"
          style={styles.input}
          testID={`${testID}-search`}
        />
      </FieldFrame>
      <View style={styles.people}>{renderList()}</View>
    </>
  );
}

/**
 * The page has a fixed height, so `people` with `flex: 1` takes what the header and field leave,
 * and the sheet keeps its size while a search shortens the list.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  header: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, color: PALETTE.ink },
  field: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: PALETTE.white,
  },
  input: { flex: 1, height: '100%', color: PALETTE.ink, fontSize: 16 },
  people: { flex: 1, marginTop: 8 },
  list: { paddingBottom: 12 },
});
