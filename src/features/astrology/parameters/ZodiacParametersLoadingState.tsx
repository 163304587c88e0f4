/*
 * Shows the parameters frame with three placeholder cards, under the same heading that the loaded
 * screen gets.
 */
import { StyleSheet, View } from 'react-native';
import { surfaces } from '@/features/charts/public/surfaces';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { ParametersFrame, type ParametersHeading } from './ParametersFrame';

/**
 * titleWidth is also the React key of its card, so no two cards may share one. lastRowWidth
 * applies to the final row alone: the first card has three rows at 100% and a fourth at 83%.
 */
const CARDS = [
  { titleWidth: 140, rowHeight: 16, rows: 4, lastRowWidth: '83%' },
  { titleWidth: 116, rowHeight: 48, rows: 2, lastRowWidth: '100%' },
  { titleWidth: 92, rowHeight: 28, rows: 3, lastRowWidth: '80%' },
] as const;

export const ZodiacParametersLoadingState = (heading: ParametersHeading) => (
  <ParametersFrame {...heading} testID="zodiac-parameters-loading">
    <Skeleton style={styles.cards}>
      {CARDS.map(({ titleWidth, rowHeight, rows, lastRowWidth }) => (
        <View key={titleWidth} style={[surfaces.card, styles.card]}>
          <Bone height={20} radius={8} width={titleWidth} />
          {[...Array(rows).keys()].map((row) => (
            <Bone height={rowHeight} key={row} radius={8} width={row === rows - 1 ? lastRowWidth : '100%'} />
          ))}
        </View>
      ))}
    </Skeleton>
  </ParametersFrame>
);

const styles = StyleSheet.create({
  cards: { gap: 20 },
  card: { gap: 12 },
});
