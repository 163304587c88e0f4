import { Platform, Text } from 'react-native';
import { reportFault } from '../harness/faults';
import { type Page, textsOf } from '../harness/texts';

/** An iPhone's view may be a trace lower than a whole line, and the text then shrinks until it can't be read. */
export function look(page: Page) {
  if (Platform.OS !== 'ios') return;
  for (const { letters, props, style } of textsOf(page))
    if (props.adjustsFontSizeToFit && Number.isInteger(style.lineHeight))
      reportFault('A text that may shrink to nothing', `"${letters}"`);
}

export const breaches =
  Platform.OS === 'ios'
    ? {
        'a text that shrinks to nothing': [
          <Text key="" adjustsFontSizeToFit allowFontScaling={false} style={{ lineHeight: 20 }}>
            12.50
          </Text>,
          /shrink to nothing: "12.50"/,
        ],
      }
    : {};
