/*
 * A card for one identity, with picture, label, description and selection badge, on a blurred,
 * half-transparent ground. It keeps no state: the parent says whether it is selected or disabled
 * and gets the press.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { SelectionBadge } from '@/features/user-profile/public/form-fields';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface IdentityCardProps {
  label: string;
  description: string;
  image: ImageSourcePropType;
  isSelected: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/**
 * The blur comes before the Pressable, so it is painted behind the contents. A disabled card is
 * dimmed, takes no presses and shows its badge as unselected even when isSelected is true.
 */
export const IdentityCard = ({
  label,
  description,
  image,
  isSelected,
  disabled = false,
  onPress,
}: IdentityCardProps) => (
  <View style={[styles.card, isSelected && styles.selected, disabled && styles.dimmed]}>
    <Blur intensity={15} tint="light" style={styles.blur} />
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled, selected: isSelected }}
      analytics="profile.switch_identity.select_identity"
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      <Image source={image} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <SelectionBadge selected={isSelected && !disabled} />
    </Pressable>
  </View>
);

/**
 * `selected` overrides only the border colour of `card`, so the size doesn't jump on selection.
 * Hiding the overflow clips the blur to the rounded corners, and minWidth 0 lets long texts shrink
 * within the row instead of pushing the badge out.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.white,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  selected: { borderColor: PALETTE.brand },
  dimmed: { opacity: 0.55 },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  picture: { width: 60, height: 60, borderRadius: 16 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  label: {
    color: PALETTE.ink,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '600',
    textTransform: 'capitalize',
  },
  description: { color: PALETTE.inkMuted, fontSize: 13, lineHeight: 19 },
});
