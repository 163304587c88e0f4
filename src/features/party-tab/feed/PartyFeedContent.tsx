/*
 * Lays the open rooms out as a paged list in two columns, under a header that scrolls with them.
 * Rooms, query and scroll handling belong to the caller; this part supplies the card, the skeleton
 * for loading and the words for an empty list.
 */
import type { ReactElement, Ref } from 'react';
import type { FlatList, NativeScrollEvent } from 'react-native';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/i18n';
import { LARGE_LOOKS_FROM, type ListQuery, PagedList } from '@/ui/lists/PagedList';
import { Empty } from '@/ui/states/Empty';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { RECOMMEND } from '../screen/party-categories';
import { PartyRoomCard } from './PartyRoomCard';
import type { OpenRoom } from './use-open-rooms';

interface PartyFeedContentProps {
  query: ListQuery;
  /** Undefined until the server has answered. */
  rooms: readonly OpenRoom[] | undefined;
  /**
   * Chooses only the words of the empty state; the rooms must already fit the category.
   */
  categoryId: string;
  header: ReactElement;
  bottomInset: number;
  onScroll: (event: NativeScrollEvent) => void;
  ref?: Ref<FlatList<OpenRoom>>;
}

/** The rooms two by two, under the stories. */
export function PartyFeedContent({
  query,
  rooms,
  categoryId,
  header,
  bottomInset,
  onScroll,
  ref,
}: PartyFeedContentProps) {
  const { t } = useTranslation('party');
  // Windows lower than LARGE_LOOKS_FROM get the compact empty state.
  const { height } = useWindowDimensions();
  // Becomes part of the translation keys: RECOMMEND leads to feedRecommendEmptyTitle, every other
  // category to feedCategoryEmptyTitle.
  const kind = categoryId === RECOMMEND ? 'feedRecommend' : 'feedCategory';
  return (
    <PagedList
      ref={ref}
      query={query}
      items={rooms}
      analytics="party.party_feed"
      keyExtractor={({ key }) => key}
      numColumns={2}
      columnWrapperStyle={styles.row}
      ListHeaderComponent={header}
      renderItem={({ item }) => <PartyRoomCard snapshot={item} onPress={item.open} />}
      loading={<FeedSkeleton />}
      empty={
        <Empty
          compact={height < LARGE_LOOKS_FROM}
          title={t(`voiceRoom.status.${kind}EmptyTitle`)}
          message={t(`voiceRoom.status.${kind}EmptySubtitle`)}
        />
      }
      endLabel={null}
      contentContainerStyle={{ paddingBottom: bottomInset }}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
    />
  );
}

/**
 * Six squares make three rows of two, with the width and radius of PartyRoomCard, so the layout
 * holds still when the rooms arrive.
 */
const FeedSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    {[0, 1, 2, 3, 4, 5].map((card) => (
      <Bone key={card} width="48.75%" radius={20} style={styles.bone} />
    ))}
  </Skeleton>
);

/**
 * At a width of 360, the padding leaves 328. Two cards of 48.75% take 319.8, and the 8.2 between
 * them nearly equals the 8 between rows.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: 8, paddingHorizontal: 16 },
  skeleton: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 8,
    paddingHorizontal: 16,
  },
  bone: { height: 'auto', aspectRatio: 1 },
});
