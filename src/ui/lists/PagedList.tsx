import { type ReactElement, type Ref, useEffect, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { Empty } from '../states/Empty';
import { LoadFailed } from '../states/LoadFailed';
import { Loading } from '../states/Loading';
import { ListFooter } from './ListFooter';
import { RefreshControl } from './RefreshControl';

/** The result of useInfiniteQuery fits, and that of useQuery as a list of one page. */
export interface ListQuery {
  error: unknown;
  isFetching: boolean;
  refetch(options?: { throwOnError: boolean }): unknown;
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?(): unknown;
}

type Own = 'data' | 'ListEmptyComponent' | 'ListFooterComponent' | 'onEndReached' | 'refreshControl';

interface PagedListProps<Item> extends Omit<FlatListProps<Item>, Own> {
  query: ListQuery;
  // Undefined until the server has answered.
  items: readonly Item[] | undefined;
  // Area and screen: the list's buttons are "<analytics>.retry" and "<analytics>.retry_more".
  analytics: string;
  // Where the second has another name.
  retryMoreAnalytics?: string;
  // In the place of the usual looks: a skeleton, or the screen's own words.
  loading?: ReactElement;
  failed?: ReactElement;
  empty?: ReactElement;
  // Below the rows, where the next page doesn't come by itself.
  footer?: ReactElement;
  endLabel?: string | null;
  onDark?: boolean;
  ref?: Ref<FlatList<Item>>;
}

/** A lower window has no room for the large looks under a header. */
export const LARGE_LOOKS_FROM = 680;

// In heights of the list: what is in sight, and a little more on either side.
const DRAWN_HEIGHTS = 5;

/**
 * A list that is loading, failed, empty or there, fetches its next page near its end, and refreshes when pulled.
 */
export function PagedList<Item>({
  query,
  items,
  analytics,
  retryMoreAnalytics = `${analytics}.retry_more`,
  loading,
  failed,
  empty,
  footer,
  endLabel,
  onDark,
  contentContainerStyle,
  onEndReachedThreshold = 0.5,
  onScroll,
  ...list
}: PagedListProps<Item>) {
  const { height } = useWindowDimensions();
  const look = { onDark, compact: height < LARGE_LOOKS_FROM && Boolean(list.ListHeaderComponent) };
  const hasRows = Boolean(items?.length);
  const askForMore = useNextPage(query);

  // Scrolled to its end right after it has appeared, the list doesn't tell.
  function followScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    onScroll?.(event);
    const { contentSize, contentOffset, layoutMeasurement } = event.nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    const isNearEnd = left <= (onEndReachedThreshold ?? 0) * layoutMeasurement.height;
    if (hasRows && isNearEnd && footerState(query) === 'more') askForMore();
  }

  function withoutRows(): ReactElement {
    if (query.error && !query.isFetching) {
      return (
        failed ?? (
          <LoadFailed
            {...look}
            error={query.error}
            analytics={`${analytics}.retry`}
            onRetry={() => query.refetch()}
          />
        )
      );
    }
    if (!items || query.error) return loading ?? <Loading {...look} />;
    return empty ?? <Empty {...look} />;
  }

  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      windowSize={DRAWN_HEIGHTS}
      {...list}
      onEndReachedThreshold={onEndReachedThreshold}
      onScroll={followScroll}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={items}
      ListEmptyComponent={hasRows ? undefined : withoutRows()}
      ListFooterComponent={
        hasRows && query.fetchNextPage ? (
          <ListFooter
            error={query.error}
            onDark={onDark}
            analytics={retryMoreAnalytics}
            endLabel={endLabel}
            onRetry={() => query.fetchNextPage?.()}
            state={footerState(query)}
          />
        ) : (
          footer
        )
      }
      onEndReached={hasRows ? askForMore : undefined}
      // Without rows the list itself shows the failure.
      refreshControl={<RefreshControl onRefresh={() => query.refetch({ throwOnError: hasRows })} />}
    />
  );
}

function footerState(query: ListQuery) {
  if (query.isFetchingNextPage) return 'loading';
  if (query.isFetchNextPageError) return 'failed';
  return query.hasNextPage ? 'more' : 'end';
}

// The list tells only once that its end is near: if a refresh is under way just then, the next page waits for it.
function useNextPage(query: ListQuery): () => void {
  const [isWanted, setWanted] = useState(false);
  useEffect(() => {
    if (!isWanted || (query.isFetching && !query.isFetchingNextPage)) return;
    setWanted(false);
    if (footerState(query) === 'more') query.fetchNextPage?.();
  }, [isWanted, query]);
  return () => setWanted(true);
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
