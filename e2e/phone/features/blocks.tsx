import { expect, onPhone } from '@orlavo/phone';
import { useInfiniteQuery } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, StyleSheet, type ViewInstance } from 'react-native';
import { Blur } from '@/platform/blur';
import { PagedList } from '@/ui/lists/PagedList';
import { Text } from '@/ui/text/Text';
import { viewsOfType } from '../harness/views';

function Pages({ load }: { load: (page: number) => Promise<string> }) {
  const query = useInfiniteQuery({
    queryKey: ['pages'],
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: 1,
    getNextPageParam: (_last, _all, page) => (page < 2 ? page + 1 : undefined),
  });
  return (
    <PagedList
      query={query}
      items={query.data?.pages}
      analytics="common.pages"
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
}

onPhone('loads a list to its end, and keeps its rows when a pull fails', {}, async (phone) => {
  let isDown = false;
  const load = (page: number) =>
    isDown ? Promise.reject(new Error('down')) : Promise.resolve(`Page ${page}`);
  await phone.show(<Pages load={load} />);
  await fireEvent(await phone.see('Page 1'), 'endReached');
  await phone.see("That's all");

  isDown = true;
  await fireEvent(await phone.until('a list to pull', () => viewsOfType('RCTRefreshControl')[0]), 'refresh');
  await phone.see('Something went wrong. Please try again shortly.');
  expect(screen.queryByText('Page 2')).not.toBeNull();
});

onPhone('hides the page behind words where the phone blurs nothing', {}, async ({ show, see }) => {
  const behind = createRef<ViewInstance>();
  const { Version } = Platform.constants as { Version?: number };
  for (const [version, isHidden] of [
    [30, Platform.OS === 'android'],
    [31, false],
  ] as const) {
    Object.assign(Platform.constants, { Version: version });
    await show(<Blur key={version} isUnderWords blurTarget={behind} testID="under words" />);
    const { backgroundColor } = StyleSheet.flatten((await see('under words')).props.style);
    expect(backgroundColor !== 'transparent').toBe(isHidden);
  }
  Object.assign(Platform.constants, { Version });
});
