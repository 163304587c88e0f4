import type { ViewProps } from 'react-native';

// Props for a view that stays alive out of sight: nothing in it is read aloud or takes the focus.
export const inertProps = (isInert: boolean): ViewProps => ({
  accessibilityElementsHidden: isInert,
  collapsable: false,
  importantForAccessibility: isInert ? 'no-hide-descendants' : 'auto',
});
