import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Defs, LinearGradient, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { CHAT_CHARACTERS, type ChatCharacter } from './characters';

interface CharacterPortraitProps {
  roleId: ChatRoleId;
  /** The cut: a close face, the one for the row of characters, or the one for the head of a conversation. */
  variant?: keyof ChatCharacter;
  size?: number;
  /** Draws a ring around it, in the row of characters. */
  selected?: boolean;
  /** A picture from the server, which takes the place of the close face. */
  avatarUri?: string | null;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CharacterPortrait({
  roleId,
  variant = 'avatar',
  size = 50,
  selected = false,
  avatarUri,
  style,
  testID = `talk-character-${variant}-${roleId}`,
}: CharacterPortraitProps) {
  return (
    <View style={[{ width: size, height: size }, styles.untouchable, style]} testID={testID}>
      <RemotePicture
        fromAnyHost
        url={variant === 'avatar' ? avatarUri : null}
        fallback={CHAT_CHARACTERS[roleId][variant]}
        fit="contain"
        style={styles.picture}
      />
      {selected && variant === 'homeAvatar' && <SelectionRing roleId={roleId} size={size + 2} />}
    </View>
  );
}

function SelectionRing({ roleId, size }: { roleId: ChatRoleId; size: number }) {
  const gradientId = `ring-${useId().replace(/\W/g, '')}`;
  return (
    <Svg width={size} height={size} style={styles.ring} testID={`talk-character-selection-${roleId}`}>
      <Defs>
        <LinearGradient id={gradientId} x1={0} y1={0} x2={size} y2={0} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor={PALETTE.brandLight} />
          <Stop offset={1} stopColor={PALETTE.brandVivid} />
        </LinearGradient>
      </Defs>
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={size / 2 - 1}
        fill="none"
        stroke={`url(#${gradientId})`}
        strokeWidth={2}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  ring: { position: 'absolute', top: -1, left: -1 },
});
