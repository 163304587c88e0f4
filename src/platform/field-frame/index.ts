import type { ViewProps } from 'react-native';

// For the view around a text input: says when the input gets the focus and loses it.
export const frameEvents = (onFocusChange: (hasFocus: boolean) => void): ViewProps => ({
  onFocus: () => onFocusChange(true),
  onBlur: () => onFocusChange(false),
});
