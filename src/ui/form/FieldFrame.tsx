import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { frameEvents } from '@/platform/field-frame';
import { PALETTE } from '../look/colors';

/** For a view around an input that shows its focus itself: the browser leaves out its own ring. */
export const OWN_FOCUS = { dataSet: { showsFocus: '' } };

/**
 * Stands around a text input: gives it an edge, and lights up while it has the focus. Its shape is the caller's.
 */
export function FieldFrame({ style, ...props }: ViewProps) {
  const [hasFocus, setFocus] = useState(false);
  return (
    <View
      {...props}
      {...OWN_FOCUS}
      {...frameEvents(setFocus)}
      style={[styles.frame, style, hasFocus && styles.focused]}
    />
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: PALETTE.fieldEdge },
  focused: { borderColor: PALETTE.brand, boxShadow: '0 0 0 3px rgba(141, 53, 255, 0.18)' },
});
