import type { ImageStyle, StyleProp } from 'react-native';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { RemotePicture } from '@/ui/pictures/RemotePicture';

interface AccountAvatarProps {
  url: string | null | undefined;
  accessibilityLabel?: string;
  style: StyleProp<ImageStyle>;
}

// The picture of an account, or the default one while there is none that loads.
export const AccountAvatar = (props: AccountAvatarProps) => (
  <RemotePicture {...props} fallback={profileImages.avatar} />
);
