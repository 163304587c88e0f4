import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { profileImages } from '@/ui/images/profile-images';

interface AccountAvatarProps {
  url?: string | null;
  accessibilityLabel?: string;
  style: StyleProp<ImageStyle>;
}

// The picture of an account, or the default one while there is none that loads.
export function AccountAvatar({ url, accessibilityLabel, style }: AccountAvatarProps) {
  const [brokenUrl, setBrokenUrl] = useState<string | null>(null);
  return (
    <Image
      accessibilityLabel={accessibilityLabel}
      source={url && url !== brokenUrl ? { uri: url } : profileImages.avatar}
      onError={() => setBrokenUrl(url ?? null)}
      resizeMode="cover"
      style={style}
    />
  );
}
