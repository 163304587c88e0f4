/*
 * Puts the party tab together: the category header, the way back into consultations, and below
 * them either the masters or the rooms of one category. The chosen category is kept in state
 * beside the link parameter that it came from, and a hidden party surface overrides it while
 * rendering. One set of list props (ref, scroll handler, bottom inset) goes to whichever list is
 * shown, so scrolling to the top and the tab's rocket work the same way for both.
 */
import { router, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import { type FlatList, type NativeScrollEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstParam } from '@/core/route-params';
import {
  OngoingConsultationsEntry,
  resolveOngoingConsultationsEntryRoute,
  useOngoingConsultations,
} from '@/features/master-chat/public/ongoing';
import { openPartyCreateSheet, PartyCreation } from '@/features/party-room/public/create';
import { guardVoiceRoomCreationAgainstActiveRoom } from '@/features/party-room/public/entry';
import { openLegacyLiveRoom } from '@/features/party-room/public/open-room';
import { isScrolledPastViewport, setTabRocketVisible } from '@/store/tab-scroll-top';
import { AppBackground } from '@/ui/look/AppBackground';
import { FLOATING_TAB_BAR_HEIGHT, getFloatingTabBarTopOffset } from '@/ui/page/tab-bar-metrics';
import { useTabScrollToTopRequest } from '@/ui/page/use-tab-scroll-to-top-request';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { PartyFeedContent } from '../feed/PartyFeedContent';
import { PartyStories } from '../feed/PartyStories';
import { useFollowedHostVoiceRooms } from '../feed/use-followed-host-rooms';
import { useOpenRooms } from '../feed/use-open-rooms';
import { PartyMasters } from '../masters/PartyMasters';
import { PartyCategoryHeader } from './PartyCategoryHeader';
import { PartyLiveButton } from './PartyLiveButton';
import { MASTER, PARTY_NAVIGATION_CATEGORIES, RECOMMEND } from './party-categories';
import { usePartySurfaceHidden } from './party-surface';

/**
 * The header's list while the rooms are hidden. It is filtered from the full list, so the label of
 * the masters' tab is defined in one place.
 */
const MASTERS_ONLY = PARTY_NAVIGATION_CATEGORIES.filter(({ id }) => id === MASTER);

/** A link may ask for the masters. */
const beginWith = (surface?: string) => ({
  asked: surface,
  chosenId: surface === 'master' ? MASTER : RECOMMEND,
});

export function PartyScreen() {
  const surface = firstParam(useLocalSearchParams().surface);
  const { bottom } = useSafeAreaInsets();
  const navigateOnce = useNavigationSingleFlight();
  const isHidden = usePartySurfaceHidden();

  // The parameter is stored with the choice to tell a new link from a mere re-render. A category
  // picked by hand therefore lasts until the parameter itself changes.
  const [{ asked, chosenId }, setChoice] = useState(() => beginWith(surface));
  // Setting state while rendering makes React run the component again before its children, so the
  // old category is never drawn. If the parameter goes from undefined to 'master', the next pass
  // has asked === 'master' and the loop ends.
  if (surface !== asked) setChoice(beginWith(surface));
  // The override is not written to the state, so the earlier choice comes back if the surface
  // stops being hidden.
  const categoryId = isHidden ? MASTER : chosenId;

  // The masters and the rooms are never mounted together, so one ref serves both. It is empty
  // until a list attaches itself, hence the optional call.
  const list = useRef<FlatList>(null);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useTabScrollToTopRequest('party', scrollToTop);
  const onScroll = ({ contentOffset, layoutMeasurement }: NativeScrollEvent) =>
    setTabRocketVisible('party', isScrolledPastViewport(contentOffset.y, layoutMeasurement.height));

  const page = {
    // The Live button floats over the end of the list, too.
    bottomInset: getFloatingTabBarTopOffset('android', bottom) + FLOATING_TAB_BAR_HEIGHT + 24,
    onScroll,
    ref: list,
  };

  // The key on PartyRooms mounts it anew for each category, so neither its state nor its scroll
  // position carries over from the last one.
  return (
    <AppBackground>
      <PartyCategoryHeader
        categories={isHidden ? MASTERS_ONLY : PARTY_NAVIGATION_CATEGORIES}
        activeCategoryId={categoryId}
        onCategoryChange={(id) => {
          // The parameter must be kept as it is. Were it dropped here while the link still says
          // 'master', the check above would see a difference and jump straight back to the
          // masters.
          setChoice({ asked, chosenId: id });
          // The flag still tells how far the previous list was scrolled. Without the reset it
          // would stay until the new list sends its first scroll event.
          setTabRocketVisible('party', false);
        }}
        onSearchPress={() =>
          navigateOnce(() =>
            router.navigate({
              pathname: '/search',
              params: { tab: categoryId === MASTER ? 'master' : 'party' },
            }),
          )
        }
      />
      <OngoingConsultations />
      {categoryId === MASTER ? (
        <PartyMasters {...page} />
      ) : (
        <PartyRooms key={categoryId} categoryId={categoryId} {...page} />
      )}
      {!isHidden && <PartyLiveButton />}
      <PartyCreation />
    </AppBackground>
  );
}

type PartyRoomsProps = Pick<
  Parameters<typeof PartyFeedContent>[0],
  'categoryId' | 'bottomInset' | 'onScroll' | 'ref'
>;

function PartyRooms(props: PartyRoomsProps) {
  const { categoryId } = props;
  const isFocused = useIsFocused();
  // RECOMMEND is a tab but no category to filter by, so it becomes undefined, while 'love' is
  // passed on as 'love'. The query is enabled only while the screen has focus.
  const { query, rooms } = useOpenRooms({
    category: categoryId === RECOMMEND ? undefined : categoryId,
    enabled: isFocused,
  });
  const followed = useFollowedHostVoiceRooms();
  return (
    <PartyFeedContent
      {...props}
      query={{
        ...query,
        // Pulling to refresh renews the stories as well, and ends when both requests have settled
        // well or one has failed. The line has to follow the spread, or the query's own refetch
        // would replace it.
        refetch: (options) => Promise.all([query.refetch(options), followed.refetch()]),
      }}
      rooms={rooms}
      header={
        <PartyStories
          rooms={followed.rooms}
          onCreatePress={() => {
            // The guard is asked first, and the sheet opens only if it agrees.
            if (guardVoiceRoomCreationAgainstActiveRoom()) openPartyCreateSheet();
          }}
          onJoinRoom={openLegacyLiveRoom}
        />
      }
    />
  );
}

/** The way back into the running consultations. */
function OngoingConsultations() {
  const navigateOnce = useNavigationSingleFlight();
  // Until there is data the list is empty. The route is worked out from the items, so the two
  // always belong to the same answer.
  const items = useOngoingConsultations(useIsFocused()).data?.items ?? [];
  const route = resolveOngoingConsultationsEntryRoute(items);
  // Leaving before the padded View is drawn keeps an empty gap from staying under the header.
  if (!route) return null;
  return (
    <View style={styles.ongoing}>
      <OngoingConsultationsEntry
        count={items.length}
        onPress={() => navigateOnce(() => router.navigate(route))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ ongoing: { paddingHorizontal: 16, paddingBottom: 10 } });
