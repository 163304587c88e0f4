import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { inertProps } from '../inert';

// The system's own doesn't know `aria-hidden`.
export const Spinner = ({ 'aria-hidden': isHidden, ...props }: ActivityIndicatorProps) => (
  <ActivityIndicator {...props} {...(isHidden && inertProps(true))} />
);
