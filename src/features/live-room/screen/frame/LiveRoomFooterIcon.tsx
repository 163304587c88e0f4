/*
 * Draws a line icon on a bordered, round disc, white unless a colour is given.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';

interface LiveRoomFooterIconProps {
  of: GlyphShapes;
  color?: string;
  /**
   * Only fades the disc to 0.45. Whoever makes it pressable has to stop the presses too, as
   * `RoomFooterButton` does.
   */
  disabled?: boolean;
}

/** On a round control at a live room's lower edge, readable over any picture. */
export const LiveRoomFooterIcon = ({ of, color = PALETTE.white, disabled }: LiveRoomFooterIconProps) => (
  <View style={[styles.disc, disabled && styles.disabled]}>
    <Glyph of={of} size={20} color={color} />
  </View>
);

/**
 * The radius is half of the 36 points of each side, which makes the disc a circle; change them
 * together.
 */
const styles = StyleSheet.create({
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    borderWidth: 1,
    borderColor: ROOM_COLORS.edge,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  disabled: { opacity: 0.45 },
});
