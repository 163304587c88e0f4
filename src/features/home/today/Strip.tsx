import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

export const PAGE_MARGIN = 16;

/** A row of cards that scrolls sideways, out to the edges of the screen. */
export const Strip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.cards}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -PAGE_MARGIN },
  cards: { gap: 12, paddingHorizontal: PAGE_MARGIN, paddingVertical: 4 },
});
