import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthStore } from '@/store/auth.store';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { CALL_COLORS } from './look';
import { type CaptionStore, SpeakingRing } from './SpeakingRing';

interface CallPortraitsProps {
  captions: CaptionStore;
  counterpartAvatarUrl?: string | null;
}

const TOP = 16;
const SELF_SIZE = 52;
/** The largest that fits is shown, so that a caption's next line doesn't make it shrink. */
const SIZES = [144, 104, 76];

/** Both who talk, with a ring around the one who is speaking. They give way where there is no room for them. */
export function CallPortraits({ captions, counterpartAvatarUrl }: CallPortraitsProps) {
  const [height, setHeight] = useState(0);
  const avatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl);
  const size = SIZES.find((each) => each + TOP <= height);

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.space}
    >
      {size && (
        <View>
          <SpeakingRing captions={captions} of="remote" size={size} />
          <RemotePicture
            url={counterpartAvatarUrl}
            fallback={sharedAssets.avatar}
            style={[styles.portrait, { width: size, height: size }]}
          />
          <View style={styles.self}>
            <SpeakingRing captions={captions} of="local" size={SELF_SIZE} />
            <RemotePicture url={avatarUrl} fallback={sharedAssets.avatar} style={styles.selfPortrait} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, alignItems: 'center', marginTop: -8, paddingTop: TOP, pointerEvents: 'none' },
  portrait: { borderRadius: 80, borderWidth: 3, borderColor: CALL_COLORS.gold },
  self: { position: 'absolute', right: -SELF_SIZE / 2, bottom: 0 },
  selfPortrait: { width: SELF_SIZE, height: SELF_SIZE, borderRadius: SELF_SIZE / 2 },
});
