/*
 * Renders a list of messages with a day heading wherever the calendar day changes. The caller
 * supplies the timestamp reader, the item renderer and the words for today and yesterday, so the
 * items can have any shape with an id.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { formatMessageDay, isSameDay } from './time-labels';

/**
 * Items must already be in time order, because each is compared only with the one before it.
 */
export function renderMessageTimeline<Item extends { id: string }>(
  items: Item[],
  timestampOf: (item: Item) => number,
  renderItem: (item: Item) => ReactNode,
  today: string,
  yesterday: string,
) {
  return items.map((item, index) => {
    const before = items[index - 1];
    // The first item always gets a heading. Items from Monday, Monday and Tuesday give headings
    // above the first and third.
    const startsDay = !before || !isSameDay(timestampOf(before), timestampOf(item));
    return (
      <Fragment key={item.id}>
        {startsDay && (
          <Text variant="caption1" style={styles.day}>
            {formatMessageDay(timestampOf(item), today, yesterday)}
          </Text>
        )}
        {renderItem(item)}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  day: { marginVertical: 4, color: PALETTE.inkMuted, textAlign: 'center' },
});
