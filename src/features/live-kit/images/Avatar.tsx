import avatar from '@/assets/avatar.webp';
import { RemotePicture } from '@/ui/pictures/RemotePicture';

/** Shown wherever somebody has no picture. */
export const DEFAULT_AVATAR_SOURCE = avatar;

interface AvatarProps {
  url: string | null | undefined;
  size: number;
}

/** Somebody in a live room. */
export const Avatar = ({ url, size }: AvatarProps) => (
  <RemotePicture
    url={url}
    fallback={DEFAULT_AVATAR_SOURCE}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
