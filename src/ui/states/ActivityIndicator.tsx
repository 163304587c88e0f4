/*
 * Draws the platform's spinner in the light theme's primary colour, unless the props, spread last,
 * set another.
 */
import type { ActivityIndicatorProps } from 'react-native';
import { Spinner } from '@/platform/spinner';
import { COLORS } from '../look/colors';

export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <Spinner color={COLORS.light.primary} {...props} />
);
