/*
 * Shows people on a sheet under a search field. On each render the typed text filters `people`
 * into `shown`, and `renderList` chooses from that between a failure, a spinner, two kinds of
 * emptiness and the rows. The rows are not recycled: a first batch is mounted, and scrolling adds
 * further ones below it. Only the search text and the number of rows are kept here, while loading
 * and retrying are left to the caller.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetScrollView, type SheetScrollViewProps } from '@/platform/sheet';
import { FieldFrame } from '../form/FieldFrame';
import { TextField } from '../form/TextField';
import { useSheetColors } from '../look/sheet-colors';
import { Glyph } from '../pictures/Glyph';
import { closeCircle } from '../pictures/glyphs/close-circle';
import { search } from '../pictures/glyphs/search';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Empty } from '../states/Empty';
import { LoadFailed } from '../states/LoadFailed';
import { Loading } from '../states/Loading';

/**
 * Also the step by which rows are added. Of 100 people, 40 are drawn, then 80, then all, as the
 * limit of 120 goes past the end.
 */
const PAGE = 40;

/**
 * `Person` may have any shape, since the list reads it only through the functions given here.
 */
export interface PeopleListProps<Person> {
  /** Null while they load. */
  people: readonly Person[] | null;
  /**
   * Has to be unique and lasting: it is the React key, by which a row keeps its state while a
   * search takes others away around it.
   */
  keyOf: (person: Person) => string;
  /** By which somebody is found. */
  namesOf: (person: Person) => readonly (string | undefined)[];
  /** Nothing has been loaded, and this is why. */
  error: unknown;
  /**
   * Offered only while `people` is null. Once there are people, they are shown whatever `error`
   * says.
   */
  onRetry: () => void;
  /** The place counts from 1, among those who are shown. */
  renderPerson: (person: Person, place: number) => ReactNode;
  texts: {
    searchPlaceholder: string;
    searchLabel: string;
    clearSearch?: string;
    empty: string;
    noResults: string;
  };
  /**
   * Spread over the list's own settings and so able to replace them, the bottom padding included.
   * Only `onScroll` is called in addition.
   */
  scroll?: Omit<SheetScrollViewProps, 'children'>;
  /** How many are drawn at first, for a list that begins further down. The others follow as it is scrolled. */
  firstRows?: number;
  clearAnalytics?: AnalyticsId;
  /**
   * The search field and the retry button derive their own ids from it.
   */
  testID: string;
}

/** The people of a room, with a search. It reaches down to the sheet's lower edge. */
export function PeopleList<Person>({
  people,
  keyOf,
  namesOf,
  error,
  onRetry,
  renderPerson,
  texts,
  scroll,
  firstRows = PAGE,
  clearAnalytics,
  testID,
}: PeopleListProps<Person>) {
  const { text, soft, raised, edge } = useSheetColors();
  const { bottom } = useSafeAreaInsets();
  const [query, setQuery] = useState('');
  // `firstRows` counts only when the list is mounted. The number then only grows, and a new search
  // doesn't set it back.
  const [rows, setRows] = useState(firstRows);
  // Blanks alone count as no search, so everybody is shown. The clear button goes by the untrimmed
  // text and appears even then.
  const wanted = query.trim().toLocaleLowerCase();
  // Stays undefined until people are there, which keeps "not loaded" apart from "nobody found".
  // The search covers everybody, including those whose rows aren't drawn yet.
  const shown = people?.filter(
    (person) => !wanted || namesOf(person).some((name) => name?.toLocaleLowerCase().includes(wanted)),
  );

  // Called as a function and not used as a component: declared in here, a component would be a new
  // type with every render, and its rows would be mounted afresh.
  function renderList() {
    if (!shown)
      return error ? (
        <LoadFailed
          compact
          style={styles.state}
          error={error}
          analytics={`${testID}.retry`}
          onRetry={onRetry}
        />
      ) : (
        <Loading compact style={styles.state} />
      );
    // What is searched for stays above the keyboard.
    if (shown.length === 0)
      return wanted ? (
        <Empty compact title={texts.noResults} />
      ) : (
        <Empty compact title={texts.empty} style={styles.state} />
      );
    return (
      <SheetScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: Math.max(20, bottom) }}
        {...scroll}
        onScroll={(event) => {
          const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
          // More rows come when less than one screen is left. With 2000 of content in a view of
          // 600, scrolled to 900, 500 is left, so it is time.
          const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
          // `rows` is the number from this render, so several events before the next one still add
          // a single step.
          if (below < layoutMeasurement.height && rows < shown.length) setRows(rows + PAGE);
          scroll?.onScroll?.(event);
        }}
      >
        {shown.slice(0, rows).map((person, index) => (
          <View key={keyOf(person)}>{renderPerson(person, index + 1)}</View>
        ))}
      </SheetScrollView>
    );
  }

  return (
    <>
      <FieldFrame style={[styles.field, { borderColor: edge, backgroundColor: raised }]}>
        <Glyph of={search} size={18} color={soft} />
        <TextField
          accessibilityLabel={texts.searchLabel}
          placeholder={texts.searchPlaceholder}
          placeholderTextColor={soft}
          value={query}
          onChangeText={setQuery}
          returnKeyType="search"
          style={[styles.input, { color: text }]}
          testID={`${testID}-search`}
        />
        {query !== '' && texts.clearSearch && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={texts.clearSearch}
            analytics={clearAnalytics}
            hitSlop={12}
            onPress={() => setQuery('')}
          >
            <Glyph of={closeCircle} size={18} color={soft} />
          </Pressable>
        )}
      </FieldFrame>
      <View style={styles.people}>{renderList()}</View>
    </>
  );
}

/**
 * `people` takes the height that is left under the field, which gives the scroll view a limit to
 * scroll within.
 */
const styles = StyleSheet.create({
  field: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 16 },
  people: { flex: 1, marginTop: 8 },
  // A little above the middle.
  state: { flex: 1, paddingBottom: 80 },
});
