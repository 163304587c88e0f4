import { Platform, StyleSheet, type TextProps, type TextStyle, type ViewStyle } from 'react-native';
import { faceForLetters } from '../fonts/face-for-letters';
import { roomForMarks } from './room-for-marks';

// The names of the app's own faces say how heavy and how slanted they are, such as Poppins_700Bold_Italic.
const OWN_FACE = /_\d00/;

function faceOf(letters: string, style: TextStyle, isPart: boolean): TextStyle {
  const { fontFamily, fontWeight, fontVariant } = style;
  // Poppins has no figures of one width: a clock in it would jitter.
  if (fontFamily?.startsWith('Poppins') && fontVariant?.includes('tabular-nums'))
    return { fontFamily: undefined, fontWeight: fontFamily.match(/\d00/)?.[0] as TextStyle['fontWeight'] };
  if (fontFamily && OWN_FACE.test(fontFamily)) {
    // Asked for a weight or a slant besides, phones take another face: Android its own, iPhones the boldest.
    const isSlanted = Platform.OS === 'ios' && fontFamily.endsWith('Italic');
    return {
      fontFamily: faceForLetters(fontFamily, letters),
      fontWeight: 'normal',
      fontStyle: isSlanted ? 'italic' : 'normal',
    };
  }
  // Where somebody has chosen bold letters, Android measures such a text by thinner ones than it draws, and cuts it.
  const isUnweighted = !isPart && !fontFamily && !fontWeight;
  return isUnweighted && Platform.OS === 'android' ? { fontWeight: 'normal' } : {};
}

/** What a phone needs to draw a text as it is meant. Parts of another text have no view of their own. */
export function phoneStyle(
  letters: string,
  { style: given, adjustsFontSizeToFit }: TextProps,
  isPart: boolean,
): { style: TextStyle; ground?: ViewStyle } {
  const own = StyleSheet.flatten(given) ?? {};
  const style = { ...own, ...faceOf(letters, own, isPart) };
  if (isPart) return { style };
  const shown = roomForMarks(letters, style);
  // An iPhone's view may be a trace lower than its line. The text would then shrink until it can't be read.
  if (adjustsFontSizeToFit && Platform.OS === 'ios' && style.lineHeight)
    return { ...shown, style: { ...shown.style, lineHeight: style.lineHeight - 0.01 } };
  return shown;
}
