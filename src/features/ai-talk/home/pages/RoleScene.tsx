/*
 * Draws the `orlavo` scene at the proportions of a 375 by 812 frame, so a width of 750 gives a
 * height of 1624; another role gets an empty view, which never calls `onReadyChange`.
 */
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { View } from 'react-native';
import { OrlavoLightScene } from '@/features/character-scenes';

interface RoleSceneProps {
  roleId: ChatRoleId;
  width: number;
  active: boolean;
  onReadyChange: (isReady: boolean) => void;
}

export const RoleScene = ({ roleId, width, active, onReadyChange }: RoleSceneProps) =>
  roleId === 'orlavo' ? (
    <OrlavoLightScene
      active={active}
      onReady={() => onReadyChange(true)}
      style={{ width, height: (812 * width) / 375 }}
    />
  ) : (
    <View />
  );
