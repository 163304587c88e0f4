import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clip } from '@/platform/clip';
import { Circle, Defs, LinearGradient, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { CharacterPortrait } from './CharacterPortrait';

interface CharacterAvatarStackProps {
  sourceRoleId: ChatRoleId;
  /** Who took the conversation over. */
  targetRoleId?: ChatRoleId | null;
  size?: number;
}

/** Who leads a conversation: one face, or two when it was handed over. */
export const CharacterAvatarStack = ({
  sourceRoleId,
  targetRoleId,
  size = 100,
}: CharacterAvatarStackProps) =>
  targetRoleId ? (
    <HandedOver sourceRoleId={sourceRoleId} targetRoleId={targetRoleId} scale={size / 100} />
  ) : (
    <CharacterPortrait roleId={sourceRoleId} variant="conversationAvatar" size={size} />
  );

interface HandedOverProps {
  sourceRoleId: ChatRoleId;
  targetRoleId: ChatRoleId;
  scale: number;
}

// All places are those of a picture 126 wide and 102 high, in which the first face has a width of 100.
function HandedOver({ sourceRoleId, targetRoleId, scale }: HandedOverProps) {
  const face = 56 * scale;
  return (
    <View style={[styles.stack, { width: 126 * scale, height: 102 * scale }]}>
      <Clip outline={bittenDisc(scale)} style={{ width: 100 * scale, height: 100 * scale }}>
        <CharacterPortrait roleId={sourceRoleId} variant="conversationAvatar" size={100 * scale} />
      </Clip>
      <Frame scale={scale} />
      <View
        style={[
          styles.face,
          { left: 67 * scale, top: 39 * scale, width: face, height: face, borderRadius: face / 2 },
        ]}
      >
        <CharacterPortrait roleId={targetRoleId} variant="conversationAvatar" size={56.76 * scale} />
      </View>
      <Badge scale={scale} />
    </View>
  );
}

// A disc that leaves room for the second face at its lower right.
function bittenDisc(scale: number): string {
  const at = (...values: number[]) => values.map((value) => value * scale).join(' ');
  return `M${at(96.673, 32.067)}A${at(50, 50)} 0 1 0 ${at(71.955, 94.921)}A${at(35.5, 35.5)} 0 0 1 ${at(96.673, 32.067)}Z`;
}

function Frame({ scale }: { scale: number }) {
  const gradientId = `ring-${useId().replace(/\W/g, '')}`;
  return (
    <Svg
      width={62 * scale}
      height={62 * scale}
      viewBox="0 0 62 62"
      style={[styles.part, { left: 64 * scale, top: 36 * scale }]}
    >
      <Violet id={gradientId} />
      <Circle
        cx={31}
        cy={31}
        r={30.5}
        fill={PALETTE.white}
        fillOpacity={0.4}
        stroke={`url(#${gradientId})`}
        strokeWidth={1}
      />
    </Svg>
  );
}

function Badge({ scale }: { scale: number }) {
  const gradientId = `badge-${useId().replace(/\W/g, '')}`;
  return (
    <Svg
      width={11.786 * scale}
      height={11.786 * scale}
      viewBox="0 0 11.786 11.786"
      style={[styles.part, { left: 88.75 * scale, top: 90.214 * scale }]}
    >
      <Violet id={gradientId} />
      <Circle cx={5.893} cy={5.893} r={5.893} fill="#DAD5FC" />
      <Circle cx={5.893} cy={5.893} r={3.536} fill={`url(#${gradientId})`} />
    </Svg>
  );
}

const Violet = ({ id }: { id: string }) => (
  <Defs>
    <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
      <Stop offset={0} stopColor={PALETTE.brandLight} />
      <Stop offset={1} stopColor={PALETTE.brandVivid} />
    </LinearGradient>
  </Defs>
);

const styles = StyleSheet.create({
  stack: { pointerEvents: 'none' },
  part: { position: 'absolute' },
  face: { position: 'absolute', overflow: 'hidden' },
});
