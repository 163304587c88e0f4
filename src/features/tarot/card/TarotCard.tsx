import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Picture } from '@/platform/picture';
import { PALETTE } from '@/ui/look/colors';
import { CARD_SIZE } from './card-size';
import { getTarotCardBackSource } from './tarot-card-back.service';

interface TarotCardProps {
  side: 'front' | 'back';
  /** What the face shows. */
  children?: ReactNode;
  /** The back has been drawn. */
  onDisplay?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const TarotCard = ({ side, children, onDisplay, style, testID }: TarotCardProps) => (
  <View style={[styles.card, style]} testID={testID}>
    {side === 'front' ? (
      <Gradient
        colors={[PALETTE.white, PALETTE.brandTint]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.face}
      >
        {children}
      </Gradient>
    ) : (
      <Picture onDisplay={onDisplay} priority="high" source={getTarotCardBackSource()} style={CARD_SIZE} />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...CARD_SIZE,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: PALETTE.brandDeep,
    boxShadow: '0 2px 6px rgba(43, 12, 85, 0.28)',
  },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: '#FFE2AB',
  },
});
