import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import sparkles from '@/assets/chat/ai-talk/start-sparkles.webp';
import { Gradient } from '@/platform/gradient';
import { Path, Svg } from '@/platform/vector';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { StartButtonEdge } from './StartButtonEdge';
import { START_BUTTON_PALETTES } from './start-button-palettes';

const TILE = 307.2;
const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

interface AiTalkStartButtonProps {
  /** Whose colours it takes. */
  roleId: ChatRoleId;
  label: string;
  busy: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function AiTalkStartButton({
  roleId,
  label,
  busy,
  disabled = false,
  onPress,
}: AiTalkStartButtonProps) {
  const palette = START_BUTTON_PALETTES[roleId];
  const [size, setSize] = useState({ width: 343, height: 50 });
  const isOff = busy || disabled;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setSize((known) => (known.width === width && known.height === height ? known : { width, height }));
  };

  return (
    <Pressable
      analytics="chat.talk.home.start"
      testID="talk-home-start"
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled: isOff, busy }}
      disabled={isOff}
      onPress={onPress}
      onLayout={measure}
      pressedScale={0.98}
    >
      <Gradient colors={palette.surface} start={TOP} end={BOTTOM} style={[styles.pill, isOff && styles.off]}>
        <View style={styles.sparkles}>
          {Array.from({ length: Math.ceil(size.width / TILE) }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the tiles are all alike
            <Image key={index} source={sparkles} style={styles.tile} />
          ))}
        </View>
        {busy ? (
          <ActivityIndicator size="small" color={palette.text} />
        ) : (
          <>
            <Sparkle color={palette.text} />
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={[styles.label, { color: palette.text }]}
            >
              {label}
            </Text>
          </>
        )}
        <View style={[styles.glow, { boxShadow: `inset 0px 1px 4px 2px ${palette.glow}` }]} />
        <StartButtonEdge {...size} palette={palette} />
      </Gradient>
    </Pressable>
  );
}

const Sparkle = ({ color }: { color: string }) => (
  <Svg width={28} height={28} viewBox="0 0 28 28">
    <Path
      fill={color}
      d="M12.5 5.5c.9 5.6 2.9 7.6 8.5 8.5-5.6.9-7.6 2.9-8.5 8.5-.9-5.6-2.9-7.6-8.5-8.5 5.6-.9 7.6-2.9 8.5-8.5ZM21 3.8c.4 2.3 1.2 3.1 3.5 3.5-2.3.4-3.1 1.2-3.5 3.5-.4-2.3-1.2-3.1-3.5-3.5 2.3-.4 3.1-1.2 3.5-3.5Z"
    />
  </Svg>
);

const styles = StyleSheet.create({
  off: { opacity: 0.4 },
  pill: {
    minHeight: 50,
    borderRadius: 100,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 9,
    paddingHorizontal: 11,
  },
  sparkles: { ...StyleSheet.absoluteFill, flexDirection: 'row', opacity: 0.4, pointerEvents: 'none' },
  tile: { width: TILE, height: TILE, flexShrink: 0 },
  label: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  glow: { ...StyleSheet.absoluteFill, borderRadius: 100, pointerEvents: 'none' },
});
