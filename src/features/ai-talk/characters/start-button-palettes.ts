import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { PALETTE } from '@/ui/look/colors';

type Range = readonly [top: string, bottom: string];

export interface StartButtonPalette {
  surface: Range;
  text: string;
  border: Range;
  /** Lights the middle of the lower edge. */
  highlight: string;
  glow: string;
}

const WARM_HIGHLIGHT = '#FFF6D8';

export const START_BUTTON_PALETTES: Record<ChatRoleId, StartButtonPalette> = {
  orlavo: {
    surface: ['#C079FF', '#9A4AFF'],
    text: PALETTE.white,
    border: ['rgba(104,0,215,0.3)', '#7705B4'],
    highlight: WARM_HIGHLIGHT,
    glow: 'rgba(234,213,255,0.5)',
  },
  tarot: {
    surface: ['#C995FF', '#6800D7'],
    text: PALETTE.white,
    border: ['rgba(104,0,215,0.3)', '#7705B4'],
    highlight: WARM_HIGHLIGHT,
    glow: 'rgba(255,250,217,0.5)',
  },
  vedic: {
    surface: ['#FDE8AA', '#E1C27A'],
    text: '#113C2A',
    border: ['#FCFDD7', '#AAA86C'],
    highlight: PALETTE.white,
    glow: 'rgba(255,253,243,0.5)',
  },
  zodiac: {
    surface: ['#4D8DFF', '#3658E8'],
    text: PALETTE.white,
    border: ['rgba(155,203,255,0.3)', '#B9D9FF'],
    highlight: '#C8D8FF',
    glow: 'rgba(155,188,255,0.5)',
  },
  bazi: {
    surface: ['#9AEAC0', '#32C98B'],
    text: '#073F30',
    border: ['#D5FFE7', '#BAF5D1'],
    highlight: WARM_HIGHLIGHT,
    glow: 'rgba(255,250,217,0.5)',
  },
};
