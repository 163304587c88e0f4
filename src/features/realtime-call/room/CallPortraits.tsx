import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VoiceRoomAvatar } from '@/features/rooms/public/avatar';
import { SeatFace } from '@/features/rooms/public/seats';
import { useAuthStore } from '@/store/auth.store';
import { ROOM_COLORS } from './look';
import { type CaptionStore, SpeakingRing, useSpeakerRole } from './SpeakingRing';

interface CallPortraitsProps {
  captions: CaptionStore;
  counterpartAvatarUrl?: string | null;
  isMuted: boolean;
}

const TOP = 16;
const SELF_SIZE = 52;
/** The largest that fits is shown, so that a caption's next line doesn't make it shrink. */
const SIZES = [144, 104, 76];

/** Both who talk, with a ring around the one who is speaking. They give way where there is no room for them. */
export function CallPortraits({ captions, counterpartAvatarUrl, isMuted }: CallPortraitsProps) {
  const [height, setHeight] = useState(0);
  const isSelfSpeaking = useSpeakerRole(captions) === 'local';
  const avatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl);
  const size = SIZES.find((each) => each + TOP <= height);

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.space}
    >
      {size && (
        <View style={{ width: size, height: size }}>
          <SpeakingRing captions={captions} size={size} />
          <VoiceRoomAvatar avatarUrl={counterpartAvatarUrl} size={size} style={styles.portrait} />
          <View style={styles.self}>
            <SeatFace
              size={SELF_SIZE}
              occupied
              avatarUrl={avatarUrl}
              muted={isMuted}
              speaking={isSelfSpeaking}
              locked={false}
              reserved={false}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, alignItems: 'center', marginTop: -8, paddingTop: TOP, pointerEvents: 'none' },
  portrait: { borderWidth: 3, borderColor: ROOM_COLORS.gold },
  self: { position: 'absolute', right: -SELF_SIZE / 2, bottom: 0 },
});
