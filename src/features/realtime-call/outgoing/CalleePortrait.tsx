import { View } from 'react-native';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';

/** Who is called. Undefined until that is known, and null where it can't be found out. */
export type Callee = { displayName: string; avatarUrl: string | null } | null | undefined;

export function CalleePortrait({ callee, size }: { callee: Callee; size: number }) {
  const portrait = { width: size, height: size, borderRadius: size / 2 };
  if (callee === undefined) return <View style={portrait} />;
  return <RemotePicture url={callee?.avatarUrl} fallback={sharedAssets.avatar} style={portrait} />;
}
