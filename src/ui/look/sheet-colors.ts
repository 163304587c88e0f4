import { createContext, useContext } from 'react';
import { PALETTE } from './colors';
import { ROOM_COLORS } from './room-look';

export const LIGHT_SHEET = {
  text: PALETTE.ink,
  soft: PALETTE.inkMuted,
  /** What is pressed or chosen. */
  accent: PALETTE.brand,
  danger: PALETTE.danger,
  /** Under an icon, in a field and on a card. */
  raised: PALETTE.white,
  /** The same under what is chosen. */
  chosen: PALETTE.brandTint,
  /** Around a field, and what is left of a slider's track. */
  edge: PALETTE.edge,
  /** Around a card, and between rows. */
  hairline: '#E4DAF2',
};

/** Over a dark room. */
export const DARK_SHEET: typeof LIGHT_SHEET = {
  text: PALETTE.white,
  soft: ROOM_COLORS.soft,
  accent: '#D9B8FF',
  danger: '#FF9A9E',
  raised: 'rgba(255, 255, 255, 0.12)',
  chosen: 'rgba(141, 53, 255, 0.32)',
  edge: 'rgba(255, 255, 255, 0.3)',
  hairline: 'rgba(255, 255, 255, 0.14)',
};

export const SheetColors = createContext(LIGHT_SHEET);

/** Those of the sheet around a control that stands on light ones as well as on dark ones. */
export const useSheetColors = () => useContext(SheetColors);
