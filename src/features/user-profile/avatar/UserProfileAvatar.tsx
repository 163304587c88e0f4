import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg, SvgText } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY, getScriptAwareFontFamily } from '@/ui/look/fonts';
import { RemotePicture } from '@/ui/pictures/RemotePicture';

interface UserProfileAvatarProps {
  avatarUrl?: string | null;
  // What stands in for a missing picture: the initials, or a silhouette.
  fallbackVariant?: 'initials' | 'person' | 'formPerson';
  initials: string;
  size: number;
  testID?: string;
}

// The size at which the measures below were drawn.
const DRAWN_SIZE = 56;

export function UserProfileAvatar({
  avatarUrl,
  fallbackVariant = 'initials',
  initials,
  size,
  testID,
}: UserProfileAvatarProps) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const standIn =
    fallbackVariant === 'initials' ? (
      <View style={[styles.circle, circle, styles.initials]} testID={testID}>
        <Initials text={initials} size={size} />
      </View>
    ) : (
      <View style={[styles.circle, circle, styles.person]} testID={testID}>
        <Silhouette width={(size / DRAWN_SIZE) * 45} height={(size / DRAWN_SIZE) * 42} />
      </View>
    );
  return <RemotePicture url={avatarUrl} fallback={standIn} style={circle} testID={testID} />;
}

const MIN_FONT_SIZE = 10;
// From the middle of a line to the foot of its letters, as a share of the font size.
const MIDDLE_TO_BASELINE = 0.36;

function Initials({ text, size }: { text: string; size: number }) {
  // Two avatars on one page must not share a gradient. React's own id isn't safe in an address.
  const id = `initials-${useId().replace(/\W/g, '')}`;
  const fontSize = Math.max(MIN_FONT_SIZE, Math.round((size / DRAWN_SIZE) * 18));
  return (
    <Svg width={size} height={size}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2={size} y2={size} gradientUnits="userSpaceOnUse">
          <Stop offset={0.25} stopColor={PALETTE.brandLight} />
          <Stop offset={0.75} stopColor={PALETTE.brandVivid} />
        </LinearGradient>
      </Defs>
      <SvgText
        x={size / 2}
        y={size / 2 + fontSize * MIDDLE_TO_BASELINE}
        textAnchor="middle"
        fontFamily={getScriptAwareFontFamily(text, FONT_FAMILY.poppinsMedium) ?? FONT_FAMILY.poppinsMedium}
        fontSize={fontSize}
        fill={`url(#${id})`}
      >
        {text}
      </SvgText>
    </Svg>
  );
}

const Silhouette = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox="0 0 45 42">
    <Path
      d="M22.5 0a10.5 10.5 0 0 1 10.5 10.5c0 6.4-4.7 12-10.5 12S12 16.9 12 10.5A10.5 10.5 0 0 1 22.5 0ZM22.5 25.5C34 25.5 43 31.5 45 42H0c2-10.5 11-16.5 22.5-16.5Z"
      fill={PALETTE.white}
      fillOpacity={0.85}
    />
  </Svg>
);

const styles = StyleSheet.create({
  circle: { borderCurve: 'continuous', overflow: 'hidden', alignItems: 'center' },
  initials: { backgroundColor: 'rgba(160, 71, 255, 0.2)' },
  person: { justifyContent: 'flex-end', backgroundColor: '#CCD6DD' },
});
