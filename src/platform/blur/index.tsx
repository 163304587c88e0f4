import MaskedView from '@react-native-masked-view/masked-view';
import { BlurView } from 'expo-blur';
import { useContext } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { BlurTargetContext } from '../blur-target/context';
import { DOWNWARDS, Gradient } from '../gradient';
import type { BlurProps, FadingBlurProps } from './types';

export type { BlurProps } from './types';

// Blurs what lies behind it. On Android that is its target: the page's background, or the pages under a modal
// layer. Where there is none, it only tints, and so it does before Android 12, which would draw the whole page anew for
// each frame.
export function Blur({ blurTarget, isOnPlainGround: _isPlain, isUnderWords, style, ...props }: BlurProps) {
  const nearest = useContext(BlurTargetContext);
  const target = blurTarget ?? nearest;
  const isBlurred = Platform.OS === 'ios' || (target && Number(Platform.Version) >= FIRST_TO_BLUR);
  const ground = isUnderWords && !isBlurred && (props.tint === 'dark' ? styles.dark : styles.light);
  return (
    <BlurView
      blurMethod={target ? 'dimezisBlurViewSdk31Plus' : 'none'}
      blurTarget={target}
      {...props}
      style={[style, ground]}
    />
  );
}

// Android 12.
const FIRST_TO_BLUR = 31;

const styles = StyleSheet.create({
  light: { backgroundColor: 'rgba(255, 255, 255, 0.94)' },
  dark: { backgroundColor: 'rgba(18, 10, 34, 0.95)' },
});

export const FadingBlur = ({ fadeHeight, style, ...props }: FadingBlurProps) => (
  <MaskedView
    style={style}
    androidRenderingMode="hardware"
    maskElement={
      <Gradient
        colors={['transparent', '#000000', '#000000']}
        locations={[0, fadeHeight, 1]}
        {...DOWNWARDS}
        style={StyleSheet.absoluteFill}
      />
    }
  >
    <Blur {...props} style={StyleSheet.absoluteFill} />
  </MaskedView>
);
