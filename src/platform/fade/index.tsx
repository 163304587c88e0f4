import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet, type ViewProps } from 'react-native';
import { DOWNWARDS, Gradient } from '../gradient';
import type { FadingLeftProps, FadingTopProps } from './types';

const RIGHTWARDS = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

const Fading = ({ along, share, ...props }: ViewProps & { along: typeof RIGHTWARDS; share: number }) => (
  <MaskedView
    {...props}
    androidRenderingMode="hardware"
    maskElement={
      <Gradient
        {...along}
        colors={['transparent', '#000000', '#000000']}
        locations={[0, share, 1]}
        style={StyleSheet.absoluteFill}
      />
    }
  />
);

// Its content fades away towards the top edge.
export const FadingTop = ({ fadeHeight, ...props }: FadingTopProps) => (
  <Fading {...props} along={DOWNWARDS} share={fadeHeight} />
);

// And here towards the left one.
export const FadingLeft = ({ fadeWidth, ...props }: FadingLeftProps) => (
  <Fading {...props} along={RIGHTWARDS} share={fadeWidth} />
);
