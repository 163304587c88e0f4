/*
 * Draws a small square button around an icon, with an optional disc behind it and a faded look
 * when disabled.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';

interface LiveRoomActionButtonProps {
  accessibilityLabel: string;
  analytics: AnalyticsId;
  /** The icon. */
  children: ReactNode;
  disabled?: boolean;
  /**
   * Extra touch area on each side. The default of 5 makes the 34 wide button 44 wide to the
   * finger.
   */
  hitSlop?: number;
  onPress: () => void;
  testID?: string;
  variant: 'round' | 'icon-only';
}

export const LiveRoomActionButton = ({
  disabled = false,
  hitSlop = 5,
  variant,
  ...props
}: LiveRoomActionButtonProps) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={hitSlop}
    style={[styles.button, variant === 'round' && styles.round, disabled && styles.disabled]}
  />
);

/**
 * The radius is half of the button's side, so a change of size needs both to keep the disc round.
 */
const styles = StyleSheet.create({
  button: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: 17, backgroundColor: 'rgba(255,255,255,0.18)' },
  disabled: { opacity: 0.46 },
});
