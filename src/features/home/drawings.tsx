/*
 * Holds the small decorative shapes of the home screens as vector components. One factory takes a
 * shape's own size, path and colour, and returns a component that can be stretched through its
 * props.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

/**
 * Without a width or height the drawing takes its own size. The two stretch independently, so
 * changing one alone distorts the shape.
 */
interface DrawingProps {
  width?: number | '100%';
  height?: number | '100%';
  style?: StyleProp<ViewStyle>;
}

/** One shape in a box of its own size, stretched to the size that it is given. */
const drawing =
  (ownWidth: number, ownHeight: number, d: string, colour: string) =>
  ({ width = ownWidth, height = ownHeight, style }: DrawingProps) => (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${ownWidth} ${ownHeight}`}
      preserveAspectRatio="none"
      style={style}
    >
      <Path d={d} fill={colour} />
    </Svg>
  );

const GOLD = '#FFB938';
/**
 * The curve runs slightly past its 100 by 12 box on the left and at the top, where the view box
 * ends.
 */
const BRUSH = 'M5 3Q50 -1 96 2Q101 6 95 10Q50 8 4 12Q-2 8 5 3Z';

export const sectionTitleBars = {
  topics: drawing(100, 12, BRUSH, '#DCC2FF'),
  reports: drawing(100, 12, BRUSH, '#FFC9DE'),
  recommendations: drawing(100, 12, BRUSH, '#FFDDA6'),
};
/**
 * The three numbers that matter together are the box and the path: path coordinates are in box
 * units, so a new box size needs a new path.
 */
export const SectionTitleSmile = drawing(12, 7, 'M0 1Q6 6 12 0Q11 7 6 7T0 1Z', PALETTE.brand);
export const ScoreUnderline = drawing(48, 11, 'M0 7Q22 -2 48 3Q26 3 14 7L36 7Q20 11 0 7Z', GOLD);
export const PeriodUnderline = drawing(37, 2, 'M1 0H36a1 1 0 0 1 0 2H1a1 1 0 0 1 0-2Z', PALETTE.brand);
// A bubble 230 wide with its tip, and room around it: 30 at each side, 20 above and 40 below.
const FROST = '#FFFFFFF5';
/**
 * The three parts stack into one bubble and must be given the same width. All run from x 30 to
 * 260, which is the 230, so their edges meet. The middle is 1 high and can be stretched to fit the
 * text, while top and bottom keep their corners when left at their own height.
 */
export const scoreHelpSurface = {
  top: drawing(
    290,
    43,
    'M30 43v-.8a16.7 16.7 0 0 1 16.7-16.7H180l5.5-5q1.5-1 3 0l5.5 5h49.3A16.7 16.7 0 0 1 260 42.2V43Z',
    FROST,
  ),
  middle: drawing(290, 1, 'M30 0H260V1H30Z', FROST),
  bottom: drawing(290, 60, 'M30 0H260V3.3A16.7 16.7 0 0 1 243.3 20H46.7A16.7 16.7 0 0 1 30 3.3Z', FROST),
};
export const Sparkles = drawing(
  24,
  24,
  'M9 5Q10 13 18 14Q10 15 9 23Q8 15 0 14Q8 13 9 5ZM19 0Q19.6 4.4 24 5Q19.6 5.6 19 10Q18.4 5.6 14 5Q18.4 4.4 19 0Z',
  GOLD,
);
