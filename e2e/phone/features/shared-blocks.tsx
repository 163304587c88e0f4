/*
 * Checks two building blocks that many pages can share, a paged list and an action sheet, without
 * a page of their own. Each case collects the calls it gets in an array, so that one comparison
 * tells which came, how often and in what order.
 */
import { expect, LIN, onPhone } from '@orlavo/phone';
import { type ListQuery, PagedList } from '@/ui/lists/PagedList';
import { showActionSheet } from '@/ui/overlays/action-sheet';
import { Text } from '@/ui/text/Text';

onPhone('tells a list that loads from one that failed, is empty or is there', {}, async (phone) => {
  const asked: string[] = [];
  // Builds the list with a query at rest; what a step passes in query replaces single fields of
  // it.
  const list = (items: string[] | undefined, query: Partial<ListQuery> = {}) => (
    <PagedList
      analytics="list"
      items={items}
      query={{
        error: null,
        isFetching: false,
        refetch: () => asked.push('again'),
        fetchNextPage: () => asked.push('more'),
        ...query,
      }}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
  const error = new Error('down');

  await phone.show(list(undefined, { isFetching: true }));
  await phone.see('loading');
  // Without items the error takes the whole place, and its retry asks for the list again.
  await phone.show(list(undefined, { error }));
  await phone.press('list.retry');
  await phone.show(list([]));
  await phone.see('Nothing here yet');
  // With items the same error must leave them standing, and the retry fetches only the next page.
  await phone.show(list(['Moon'], { error, hasNextPage: true, isFetchNextPageError: true }));
  await phone.see('Moon');
  await phone.press('list.retry_more');
  expect(asked).toEqual(['again', 'more']);
});

onPhone('ends an action sheet once, with its choice', { as: LIN.phoneNumber }, async (phone) => {
  const ends: string[] = [];
  await phone.open('/settings');
  showActionSheet({
    actions: [{ label: 'Block', analytics: 'sheet.block', onPress: () => ends.push('block') }],
    onCancel: () => ends.push('cancel'),
  });
  await phone.press('sheet.block');
  // The choice closes the sheet, which must not count as a cancel as well.
  expect(ends).toEqual(['block']);
});
