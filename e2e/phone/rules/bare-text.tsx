import { View } from 'react-native';
import { reportFault } from '../harness/faults';
import type { Page } from '../harness/texts';

const TEXT_VIEWS = /Text|TSpan/;

/** On a phone a text outside a Text is an error. Here it would pass. */
export function look(node: Page, holder = 'root'): void {
  if (Array.isArray(node)) for (const child of node) look(child, holder);
  else if (typeof node === 'string') {
    if (!TEXT_VIEWS.test(holder)) reportFault('A bare text', `"${node}" in a ${holder}`);
  } else for (const child of node?.children ?? []) look(child, node?.type);
}

const count = 0;
export const breaches = {
  'a bare text': [<View key="">{count && <View />}</View>, /A bare text: "0" in a View/],
};
