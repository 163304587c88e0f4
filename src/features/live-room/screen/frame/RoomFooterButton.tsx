/*
 * Makes a `LiveRoomFooterIcon` pressable and gives it a spoken label.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { LiveRoomFooterIcon } from './LiveRoomFooterIcon';

interface RoomFooterButtonProps extends Pick<PressableProps, 'analytics' | 'onPress' | 'tapGroup'> {
  icon: ComponentProps<typeof LiveRoomFooterIcon>['of'];
  color?: string;
  label: string;
  /**
   * Goes two ways: within `press` to the `Pressable`, and to the icon, which fades. The `hitSlop`
   * of 4 widens the touch area from 36 to 44 points.
   */
  disabled?: boolean;
  /** On its corner. */
  children?: ReactNode;
}

/** A round button at a live room's lower edge. */
export const RoomFooterButton = ({ icon, color, label, children, ...press }: RoomFooterButtonProps) => (
  <Pressable {...press} accessibilityRole="button" accessibilityLabel={label} hitSlop={4}>
    <LiveRoomFooterIcon of={icon} color={color} disabled={press.disabled} />
    {children}
  </Pressable>
);
