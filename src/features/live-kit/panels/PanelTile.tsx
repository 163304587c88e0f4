import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/picture';
import { useSheetColors } from '@/ui/look/sheet-colors';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

const SIZE = 52;

interface PanelTileProps {
  label: string;
  /** What is read out, where the label says too little. */
  accessibilityLabel?: string;
  /** A round one fills the tile. A line icon stands on a disc. */
  image?: ImageSourcePropType;
  icon?: ReactNode;
  /** The sheet's own, unless the icon needs another. */
  discColor?: string;
  analytics: AnalyticsId;
  testID?: string;
  /** Of several that exclude each other. */
  isChosen?: boolean;
  /** Of a switch. */
  isOn?: boolean;
  accessibilityHint?: string;
  isBusy?: boolean;
  disabled?: boolean;
  /** Looks disabled, and says why when it is pressed. */
  isBarred?: boolean;
  onPress: () => void;
}

/** A thing to choose or to do in a panel: its picture over its name. */
export function PanelTile({
  label,
  accessibilityLabel = label,
  image,
  icon,
  discColor,
  isOn,
  isChosen = isOn,
  isBusy,
  disabled = false,
  isBarred = false,
  ...press
}: PanelTileProps) {
  const colors = useSheetColors();
  return (
    <Pressable
      {...press}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{
        ...(isOn === undefined ? { selected: isChosen } : { checked: isOn }),
        disabled,
        busy: isBusy,
      }}
      disabled={disabled}
      style={styles.tile}
    >
      <View style={[styles.face, (disabled || isBarred) && styles.disabled]}>
        <View style={[styles.ring, isChosen && { borderColor: colors.accent }]}>
          {image ? (
            <Picture source={image} style={styles.image} />
          ) : (
            <View style={[styles.image, styles.disc, { backgroundColor: discColor ?? colors.raised }]}>
              {icon}
            </View>
          )}
        </View>
        <Text
          variant="caption1"
          weight={isChosen ? 'semiBold' : 'medium'}
          numberOfLines={3}
          adjustsFontSizeToFit
          minimumFontScale={0.75}
          style={[styles.label, { color: isChosen ? colors.accent : colors.text }]}
        >
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

export const PanelTiles = ({ children }: { children: ReactNode }) => (
  <View style={styles.tiles}>{children}</View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'space-around', gap: 4 },
  tile: { flex: 1, minWidth: 0, maxWidth: 96 },
  face: { alignItems: 'center', gap: 6 },
  disabled: { opacity: 0.5 },
  ring: { padding: 2, borderRadius: SIZE, borderWidth: 2, borderColor: 'transparent' },
  image: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  disc: { alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' },
});
