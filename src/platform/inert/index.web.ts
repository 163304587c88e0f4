import type { ViewProps } from 'react-native';

// Hidden from screen readers, a view would still be reached with the Tab key.
export const inertProps = (isInert: boolean): ViewProps =>
  (isInert ? { 'aria-hidden': true, inert: true } : {}) as ViewProps;
