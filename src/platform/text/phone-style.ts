import { Platform, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { faceForLetters } from '../fonts/face-for-letters';
import { roomForMarks } from './room-for-marks';

// The names of the app's own faces say how heavy and how slanted they are, such as Poppins_700Bold_Italic.
const OWN_FACE = /_\d00/;

function faceOf(letters: string, { fontFamily, fontWeight }: TextStyle, isPart: boolean): TextStyle {
  if (fontFamily && OWN_FACE.test(fontFamily)) {
    // Asked for a weight or a slant besides, phones look elsewhere: Android in its own face, iPhones in the family.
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
): TextStyle {
  const style = StyleSheet.flatten(given) ?? {};
  const shown = { ...style, ...faceOf(letters, style, isPart) };
  if (isPart) return shown;
  Object.assign(shown, roomForMarks(letters, shown));
  // An iPhone's view may be a trace lower than its line. The text would then shrink until it can't be read.
  if (adjustsFontSizeToFit && Platform.OS === 'ios' && shown.lineHeight) shown.lineHeight -= 0.01;
  return shown;
}
