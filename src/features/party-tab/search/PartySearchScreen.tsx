/*
 * Searches rooms and masters by name, and shows earlier terms while nothing is searched. What is
 * typed goes into one state at once and into a second after a pause; the second decides between
 * history and results. SearchResults compares the two to know whether typing is still going on,
 * and hands the rest to useSearch. A term is remembered when it is submitted or when a result is
 * opened.
 */
import { router, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { firstParam } from '@/core/route-params';
import { PartyMasterAstrologerCard } from '@/features/master-page/public/master-card';
import { useTranslation } from '@/i18n';
import { searchHistory } from '@/store/search-history';
import { CurvedUnderlineTabs } from '@/ui/page/CurvedUnderlineTabs';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { SearchHistorySection } from '@/ui/search/SearchHistorySection';
import { SearchPage } from '@/ui/search/SearchPage';
import { useAfterTyping } from '@/ui/search/use-after-typing';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { PartyRoomCard } from '../feed/PartyRoomCard';
import { usePartySurfaceHidden } from '../screen/party-surface';
import { normalizeSearchText } from './match';
import { type SearchTab, useSearch } from './use-search';

const SEARCH_BAR = {
  input: 'party.party_search.input',
  clear: 'party.party_search.clear_input',
  cancel: 'party.party_search.cancel',
};
/**
 * The order in which the tabs stand on the screen.
 */
const TABS: SearchTab[] = ['master', 'party'];

const history = searchHistory({ key: 'party.search-history', maxTerms: 6 });

export function PartySearchScreen() {
  const { t } = useTranslation('party');
  const asked = firstParam(useLocalSearchParams().tab);
  // The parameter sets only the first tab. Anything other than 'master' starts with the rooms, and
  // later the tab changes by hand alone.
  const [tab, setTab] = useState<SearchTab>(asked === 'master' ? 'master' : 'party');
  const [input, setInput] = useState('');
  // Follows the input after a pause, and is set directly on submitting and clearing.
  const [text, setText] = useState('');
  // The function itself is passed, so the history is read on mount and not on each render.
  const [terms, setTerms] = useState(history.get);
  // The terms are read again whenever the screen regains focus. useCallback is needed, since a new
  // function on each render would run the effect again each time.
  useFocusEffect(useCallback(() => setTerms(history.get()), []));
  useAfterTyping(input, setText);

  // Skips the wait for a pause by setting both states together. ' Tea ' stays in the field with
  // its spaces, while the search gets 'Tea'. Both normalise to 'tea', so it doesn't count as
  // typing.
  function searchNow(next: string) {
    Keyboard.dismiss();
    setInput(next);
    setText(next.trim());
  }
  // The store answers with the updated terms, which keeps the shown list in step without another
  // read.
  const remember = (term: string) => setTerms(history.add(term));

  return (
    <SearchPage
      title={t('search.screenTitle')}
      parent="/party"
      gap={12}
      analytics={SEARCH_BAR}
      value={input}
      placeholder={t('search.placeholder')}
      clearLabel={t('search.clearInput')}
      cancelLabel={t('search.cancel')}
      // Without earlier terms there is nothing else to do here.
      autoFocus={terms.length === 0}
      onChange={setInput}
      onSubmit={(submitted) => {
        searchNow(submitted);
        remember(submitted);
      }}
      onClear={() => {
        // The text is emptied as well, so the history returns at once and not after the next
        // pause.
        setInput('');
        setText('');
      }}
    >
      {text ? (
        <SearchResults
          input={input}
          text={text}
          chosenTab={tab}
          onTabChange={setTab}
          onOpen={() => remember(input)}
        />
      ) : (
        <SearchHistorySection
          analytics="party.party_search"
          title={t('search.historyTitle')}
          clearLabel={t('search.clearHistory')}
          terms={terms}
          onClear={() => {
            // The store and the state are emptied separately, as the screen otherwise reads the
            // store only on mount and on focus.
            history.clear();
            setTerms([]);
          }}
          onPressTerm={searchNow}
        />
      )}
    </SearchPage>
  );
}

interface SearchResultsProps {
  input: string;
  /** The input of the last pause. */
  text: string;
  chosenTab: SearchTab;
  onTabChange: (tab: SearchTab) => void;
  /** A result is being opened. */
  onOpen: () => void;
}

function SearchResults({ input, text, chosenTab, onTabChange, onOpen }: SearchResultsProps) {
  const { t } = useTranslation('party');
  const { t: common } = useTranslation('common');
  const navigateOnce = useNavigationSingleFlight();
  const isHidden = usePartySurfaceHidden();
  // While the rooms are hidden the chosen tab is ignored but not changed in the parent.
  const tab = isHidden ? 'master' : chosenTab;

  const query = normalizeSearchText(text);
  // Both sides are normalised first, so a trailing space or another capital starts nothing new:
  // 'Tea' against 'tea ' is no typing, 'tea' against 'tea l' is.
  const results = useSearch({ tab, query, isTyping: query !== normalizeSearchText(input) });
  // Looks at the shown tab only. The empty notice also waits for the state 'done', because a match
  // may still come with a later page; matches found so far are shown meanwhile.
  const isEmpty = (tab === 'party' ? results.rooms : results.masters).length === 0;

  // Shared by both kinds of result: the keyboard goes away and the term is remembered before the
  // screen is left. For masters all of this runs inside navigateOnce, so nothing is remembered
  // unless it runs its callback.
  const open = (go: () => void) => {
    Keyboard.dismiss();
    onOpen();
    go();
  };

  return (
    <>
      <CurvedUnderlineTabs
        analytics="party.party_search.select_tab"
        items={TABS.filter((each) => each === 'master' || !isHidden).map((value) => ({
          value,
          label: t(`search.tabs.${value}`),
          testID: `party-search-tab-${value}`,
        }))}
        activeValue={tab}
        onValueChange={onTabChange}
        inactiveIndicator="none"
      />
      {tab === 'party' ? (
        <View style={styles.rooms}>
          {results.rooms.map((room) => (
            <PartyRoomCard key={room.key} snapshot={room} onPress={() => open(room.open)} />
          ))}
        </View>
      ) : (
        results.masters.map((master) => (
          <PartyMasterAstrologerCard
            key={master.id}
            consultant={master}
            onConsultPress={({ id }) =>
              navigateOnce(() =>
                open(() => router.navigate({ pathname: '/master-detail', params: { masterId: id } })),
              )
            }
          />
        ))
      )}
      {results.state === 'done' && isEmpty && (
        <Empty
          title={t(tab === 'party' ? 'search.emptyPartyTitle' : 'search.emptyMasterTitle')}
          message={t('search.emptySubtitle')}
        />
      )}
      {results.state === 'failed' && (
        <LoadFailed
          compact
          analytics="party.party_search.retry"
          error={results.error}
          message={common('unhandledApiError.server')}
          onRetry={results.retry}
        />
      )}
      {results.state === 'searching' && <Loading compact message={t('masters.loadingMore')} />}
    </>
  );
}

const styles = StyleSheet.create({
  rooms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
});
