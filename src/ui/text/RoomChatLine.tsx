import { StyleSheet, View, type ViewProps } from 'react-native';
import { isolateText, LEFT_TO_RIGHT } from '@/core/text/isolate-text';
import { PALETTE } from '../look/colors';
import { ROOM_COLORS } from '../look/room-look';
import { RemotePicture } from '../pictures/RemotePicture';
import { sharedAssets } from '../pictures/shared-assets';
import { Text } from './Text';

interface RoomChatLineProps {
  text: string;
  // Missing where the room itself speaks.
  sender?: { name: string; avatarUrl: string | null | undefined };
}

// Leaves room for the avatar in the first line. Set in one face, for blanks are narrower in some scripts'.
const AVATAR_SPACE = LEFT_TO_RIGHT + '\u00A0'.repeat(7);

/** What somebody says in a room's chat, over the room's picture. */
export const RoomChatLine = ({ text, sender }: RoomChatLineProps) => (
  <>
    {sender && (
      <RemotePicture url={sender.avatarUrl?.trim()} fallback={sharedAssets.avatar} style={styles.avatar} />
    )}
    <Text variant="footnote" style={sender ? styles.text : styles.notice}>
      {sender && (
        <>
          <Text variant="footnote" weight="regular">
            {AVATAR_SPACE}
          </Text>
          <Text variant="footnote" weight="medium" style={styles.name}>
            {isolateText(sender.name)}
          </Text>{' '}
        </>
      )}
      {text}
    </Text>
  </>
);

export const RoomChatBubble = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.bubble, style]} />
);

const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 30,
    marginBottom: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 15,
    backgroundColor: ROOM_COLORS.glass,
  },
  avatar: { position: 'absolute', left: 0, top: 0, width: 20, height: 20, borderRadius: 10 },
  text: { color: PALETTE.white },
  name: { color: ROOM_COLORS.name },
  notice: { color: ROOM_COLORS.gold },
});
