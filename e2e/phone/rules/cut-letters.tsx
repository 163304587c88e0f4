import { Text, type TextStyle } from 'react-native';
import { reportFault } from '../harness/faults';
import { type Page, textsOf } from '../harness/texts';

/**
 * What the tallest faces give their line (ascent, descent), and how far their letters reach above and below the ground
 * line. All in letter sizes.
 */
const SCRIPTS = [
  { letters: /[\u0E00-\u0E7F]/, ascent: 1.116, descent: 0.534, up: 1.15, down: 0.36 }, // Thai
  { letters: /[\u1780-\u17FF]/, ascent: 1.069, descent: 0.293, up: 1.0, down: 0.58 }, // Khmer
  { letters: /[\u1EA0-\u1EF9]/, ascent: 0.968, descent: 0.251, up: 1.04, down: 0.28 }, // Vietnamese
];
/** In points. */
const UNSEEN = 0.5;

function cutOf(letters: string, style: TextStyle): number {
  const { fontSize = 14, lineHeight } = style;
  const script = SCRIPTS.find((each) => each.letters.test(letters));
  if (!script || !lineHeight) return 0;
  const paddingOf = (edge: 'paddingTop' | 'paddingBottom') =>
    Number(style[edge] ?? style.paddingVertical ?? style.padding ?? 0);
  const lacking = (script.ascent + script.descent) * fontSize - lineHeight;
  const onAndroid = script.ascent * fontSize - lacking / 2;
  // An iPhone takes all that a low line lacks from its top.
  const onIPhone = lacking > 0 ? lineHeight - script.descent * fontSize : onAndroid;
  return Math.max(
    script.up * fontSize - Math.min(onAndroid, onIPhone) - paddingOf('paddingTop'),
    script.down * fontSize - (lineHeight - Math.max(onAndroid, onIPhone)) - paddingOf('paddingBottom'),
  );
}

/** A phone draws nothing of a text outside its own view. */
export function look(page: Page) {
  for (const { isField, letters, style } of textsOf(page)) {
    const cut = isField ? 0 : cutOf(letters, style);
    if (cut > UNSEEN)
      reportFault('Letters that a phone cuts off', `${cut.toFixed(1)} points of "${letters}"`);
  }
}

const low = { fontSize: 17, lineHeight: 24 };
export const breaches = {
  'marks that are cut off': [
    <Text key="" allowFontScaling={false} style={low}>
      ที่นี่
    </Text>,
    /cuts off: 4\.6 points of "ที่นี่"/,
  ],
  'feet that are cut off': [
    <Text key="" allowFontScaling={false} style={{ ...low, paddingTop: 5 }}>
      ខ្ញុំ
    </Text>,
    /cuts off: .* of "ខ្ញុំ"/,
  ],
};
