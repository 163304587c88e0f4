import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet } from 'react-native';
import { DOWNWARDS, Gradient } from '../gradient';
import type { FadingTopProps } from './types';

// Its content fades away towards the top edge.
export const FadingTop = ({ fadeHeight, ...props }: FadingTopProps) => (
  <MaskedView
    {...props}
    androidRenderingMode="hardware"
    maskElement={
      <Gradient
        colors={['transparent', '#000000', '#000000']}
        locations={[0, fadeHeight, 1]}
        {...DOWNWARDS}
        style={StyleSheet.absoluteFill}
      />
    }
  />
);
