import { StyleSheet } from 'react-native';
import { PALETTE } from './colors';

/** The colours of live rooms and party rooms. They lie over any picture, so every surface under a text is dark by itself. */
export const ROOM_COLORS = {
  /** Where there is no picture yet. */
  night: '#150A2B',
  glass: 'rgba(18, 8, 40, 0.56)',
  /** Over video, which may be white. */
  videoGlass: 'rgba(18, 8, 40, 0.68)',
  deepGlass: 'rgba(18, 8, 40, 0.82)',
  disc: 'rgba(255, 255, 255, 0.18)',
  edge: 'rgba(255, 255, 255, 0.2)',
  soft: '#E2D9F2',
  gold: '#FAE9A5',
  name: '#FFDA97',
};

/** From top to bottom, under the sheets that rise over a room. */
export const ROOM_SHEET = ['#2B1D4A', '#170E2C'];

export const roomTextStyles = StyleSheet.create({
  plain: { color: PALETTE.white },
  /** For the few words that stand on the picture itself. */
  overPicture: {
    color: PALETTE.white,
    textShadowColor: 'rgba(18, 8, 40, 0.9)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
});
