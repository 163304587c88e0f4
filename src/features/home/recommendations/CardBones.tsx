import { StyleSheet } from 'react-native';
import { Bone, Skeleton } from '@/ui/states/Skeleton';

/** As long as a page, like the cards that follow: above shorter ones, a swift swipe would be thrown back. */
export const CardBones = () => (
  <Skeleton style={styles.cards}>
    {[0, 1, 2, 3, 4, 5, 6, 7].map((card) => (
      <Bone key={card} width="48.3%" radius={20} style={styles.card} />
    ))}
  </Skeleton>
);

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    paddingTop: 4,
  },
  card: { height: 'auto', aspectRatio: 1 },
});
