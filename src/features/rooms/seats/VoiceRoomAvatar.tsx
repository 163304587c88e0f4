/*
 * Shows a person's picture as a circle, with the app's own avatar as fallback. The address is
 * trimmed first, and the caller's style comes last, so it can override the size and the radius.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';

interface VoiceRoomAvatarProps {
  avatarUrl?: string | null;
  size: number;
  style?: StyleProp<ImageStyle>;
  imageTestID?: string;
}

export const VoiceRoomAvatar = ({ avatarUrl, size, style, imageTestID }: VoiceRoomAvatarProps) => (
  <RemotePicture
    url={avatarUrl?.trim()}
    fallback={sharedAssets.avatar}
    style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    testID={imageTestID}
  />
);
