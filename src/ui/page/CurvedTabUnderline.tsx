/*
 * Draws the short curved line that marks an active tab, in the brand colour unless another is
 * given.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '../look/colors';

export const DEFAULT_CURVED_TAB_UNDERLINE_COLOR = PALETTE.brandBright;
/**
 * Runs from 1 to 37 because the round caps of the stroke, 2 wide, add 1 at each end and so just
 * fill the viewBox of 38.
 */
export const CURVED_TAB_UNDERLINE_PATH = 'M1 1C10.4 2.15 27.6 2.15 37 1';

interface CurvedTabUnderlineProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const CurvedTabUnderline = ({
  color = DEFAULT_CURVED_TAB_UNDERLINE_COLOR,
  style,
  testID,
}: CurvedTabUnderlineProps) => (
  <Svg width={38} height={3} viewBox="0 0 38 3" fill="none" style={style} testID={testID}>
    <Path
      d={CURVED_TAB_UNDERLINE_PATH}
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      testID={testID && `${testID}-path`}
    />
  </Svg>
);
