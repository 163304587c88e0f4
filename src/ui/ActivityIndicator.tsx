/*
 * Gives React Native's spinner the primary colour; props come last, so callers can override it.
 */
import { type ActivityIndicatorProps, ActivityIndicator as NativeActivityIndicator } from 'react-native';
import { COLORS } from './colors';

export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <NativeActivityIndicator color={COLORS.light.primary} {...props} />
);
