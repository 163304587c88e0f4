import { Modal, Platform, TextInput } from 'react-native';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import { type NativeView, viewsOfType } from '../harness/views';

const standsInWindow = (view: NativeView | null): boolean =>
  view !== null && (view.type === 'Modal' || standsInWindow(view.parent));

/** A field asks for the keyboard as it appears, and Android gives none to a window that is only opening. */
export function look() {
  for (const view of viewsOfType('TextInput'))
    if (Platform.OS === 'android' && view.props.autoFocus && standsInWindow(view))
      reportFault('A keyboard that never comes', `autoFocus in a window: ${view.props.testID}`);
}

export const breaches: Rule['breaches'] =
  Platform.OS === 'android'
    ? {
        "a window's first field": [
          <Modal key="">
            <TextInput autoFocus />
          </Modal>,
          /A keyboard that never comes/,
        ],
      }
    : {};
