/*
 * Holds the pictures and colours of the boards, one constant entry for each kind. Podium, rows and
 * panel look their entry up by `kind`, so the parts of a board agree.
 */
import bronzeCrown from '@/assets/live/rankings/bronze-crown.webp';
import bronzeDiamond from '@/assets/live/rankings/bronze-diamond.webp';
import bronzeFlame from '@/assets/live/rankings/bronze-flame.webp';
import goldCrown from '@/assets/live/rankings/gold-crown.webp';
import goldDiamond from '@/assets/live/rankings/gold-diamond.webp';
import goldFlame from '@/assets/live/rankings/gold-flame.webp';
import silverCrown from '@/assets/live/rankings/silver-crown.webp';
import silverDiamond from '@/assets/live/rankings/silver-diamond.webp';
import silverFlame from '@/assets/live/rankings/silver-flame.webp';
import type { GlyphShapes } from '@/ui/pictures/Glyph';
import { flame } from '@/ui/pictures/glyphs/flame';
import { heart } from '@/ui/pictures/glyphs/heart';
import { sparkles } from '@/ui/pictures/glyphs/sparkles';
import type { RankingKind } from './rankings.service';

type Colours = readonly [string, string];

/**
 * Frames are numbers because React Native's bundler turns an imported image into an asset id.
 */
interface BoardLook {
  /** Before every value. */
  icon: { of: GlyphShapes; color: string };
  /** Round the faces of the first three. */
  frames: Record<1 | 2 | 3, number>;
  surface: Colours;
  /** Of the steps that the first three stand on. */
  step: Colours;
  /**
   * Behind each listed row; the viewer's own line takes `ownLine` instead.
   */
  row: string;
  ownLine: Colours;
  /**
   * The thin border along the top of the viewer's own line.
   */
  ownEdge: string;
}

/**
 * The Record type makes a new RankingKind fail to compile until it has a look here. Each step uses
 * one colour twice, the second time with 00 for alpha, so '#7B45C9' fades out without changing its
 * hue. Rows have an alpha of 0.4, which lets the ground behind them show through.
 */
export const BOARD_LOOKS: Record<RankingKind, BoardLook> = {
  contribution: {
    icon: { of: flame, color: '#FF8AC4' },
    frames: { 1: goldCrown, 2: silverCrown, 3: bronzeCrown },
    surface: ['#26055D', '#0D0121'],
    step: ['#7B45C9', '#7B45C900'],
    row: 'rgba(33, 13, 60, 0.4)',
    ownLine: ['#503477', '#251B3D'],
    ownEdge: 'rgba(149, 102, 204, 0.65)',
  },
  fans: {
    icon: { of: heart, color: '#FF9A8A' },
    frames: { 1: goldFlame, 2: silverFlame, 3: bronzeFlame },
    surface: ['#401E36', '#190E1D'],
    step: ['#B04E7C', '#B04E7C00'],
    row: 'rgba(33, 13, 60, 0.4)',
    ownLine: ['#8C4566', '#35182F'],
    ownEdge: '#A6537A',
  },
  charm: {
    icon: { of: sparkles, color: '#FFDF8A' },
    frames: { 1: goldDiamond, 2: silverDiamond, 3: bronzeDiamond },
    surface: ['#171338', '#293878'],
    step: ['#5B74D6', '#5B74D600'],
    row: 'rgba(2, 18, 76, 0.4)',
    ownLine: ['#4559A0', '#292051'],
    ownEdge: '#8794D5',
  },
};
