import MaskedView from '@react-native-masked-view/masked-view';
import type { ViewStyle } from 'react-native';
import { Path, Svg } from '../vector';
import type { ClipProps } from './types';

// Shows only what lies inside the outline.
export const Clip = ({ outline, ...props }: ClipProps) => (
  <MaskedView
    {...props}
    maskElement={
      <Svg width="100%" height="100%">
        <Path d={outline} />
      </Svg>
    }
  />
);

// Cuts children off at the view's box.
export const CLIPPED: ViewStyle = { overflow: 'hidden' };
