import { Platform, Text, TextInput } from 'react-native';
import { reportFault } from '../harness/faults';
import { type Page, textsOf } from '../harness/texts';

/** Larger or bolder letters, as somebody may have chosen them for the whole phone, don't fit into the app's pages. */
export function look(page: Page) {
  for (const { isField, letters, props, style } of textsOf(page)) {
    if (props.allowFontScaling !== false) reportFault("Letters that grow with the system's", `"${letters}"`);
    // Android measures them by thinner ones than it draws.
    const isUnweighted = !isField && !style.fontFamily && !style.fontWeight;
    if (isUnweighted && Platform.OS === 'android')
      reportFault('Bold letters that are cut off', `"${letters}"`);
  }
}

export const breaches = {
  'a field that grows': [<TextInput key="" value="12" />, /grow with the system's: "12"/],
  ...(Platform.OS === 'android' && {
    'a text without a weight': [
      <Text key="" allowFontScaling={false}>
        Confirm
      </Text>,
      /Bold letters that are cut off: "Confirm"/,
    ],
  }),
};
