/*
 * Draws the card that invites the user to become a master or tells that the application is
 * pending. The status prop decides everything: which label is shown, whether the card can be
 * pressed, and where the mascot sits. The component keeps no state, and the parent decides what a
 * press does.
 */
import { Image, StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Both labels are always required, but only one is rendered: statusLabel when pending, actionLabel
 * otherwise.
 */
interface MasterApplicationBadgeProps {
  title: string;
  subtitle: string;
  actionLabel: string;
  statusLabel: string;
  // While it is unknown, the card keeps its place and says nothing.
  status: 'pending' | 'actionable' | 'unknown';
  analytics: AnalyticsId;
  onPress: () => void;
}

export function MasterApplicationBadge({
  title,
  subtitle,
  actionLabel,
  statusLabel,
  status,
  analytics,
  onPress,
}: MasterApplicationBadgeProps) {
  const isPending = status === 'pending';
  const isUnknown = status === 'unknown';
  // In the unknown state the texts and the button are laid out at zero opacity, so the card
  // already takes up their room. Since they are only invisible, the card must also be disabled and
  // hidden from assistive technology. A pending card remains pressable.
  return (
    <Pressable
      accessibilityRole="button"
      analytics={analytics}
      aria-hidden={isUnknown}
      disabled={isUnknown}
      onPress={onPress}
      style={styles.badge}
    >
      <Gradient colors={[PALETTE.white, '#EFE3FF']} {...DOWNWARDS} style={styles.card}>
        <View style={[styles.texts, isUnknown && styles.unsaid]}>
          <View style={styles.titleRow}>
            <profileIcons.masterIcon width={20} height={20} color={PALETTE.brand} />
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          </View>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
        {isPending ? (
          <Text numberOfLines={1} style={[styles.label, styles.status]}>
            {statusLabel}
          </Text>
        ) : (
          <Gradient
            colors={[PALETTE.brand, PALETTE.brandSoft]}
            style={[styles.button, isUnknown && styles.unsaid]}
          >
            <Text numberOfLines={1} style={[styles.label, styles.action]}>
              {actionLabel}
            </Text>
          </Gradient>
        )}
      </Gradient>
      <View style={[styles.mascot, isPending && styles.pendingMascot]}>
        <Image source={profileImages.masterBadgeMascot} style={styles.picture} />
      </View>
    </Pressable>
  );
}

/**
 * The mascot rises 26 above the badge, of which the badge's own top margin covers 14, so 12 reach
 * into whatever lies above. The pending variant comes later in the style array and replaces only
 * top and right; the size stays 68. With pointerEvents 'none', touches on the mascot fall through
 * to the badge. The status pill clips its overflow because iOS doesn't otherwise round a Text
 * background.
 */
const styles = StyleSheet.create({
  badge: { marginTop: 14 },
  unsaid: { opacity: 0 },
  card: {
    minHeight: 92,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.white,
    padding: 16,
  },
  texts: { flex: 1, minWidth: 0, gap: 4, alignSelf: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 16,
    lineHeight: 24,
  },
  subtitle: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
  button: { borderRadius: 15 },
  label: {
    minWidth: 76,
    paddingHorizontal: 14,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 30,
    textAlign: 'center',
  },
  action: { color: PALETTE.white },
  status: {
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: 'rgba(141, 53, 255, 0.12)',
    color: PALETTE.brand,
  },
  mascot: { position: 'absolute', top: -26, right: 18, width: 68, height: 68, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  pendingMascot: { top: -22, right: 12 },
});
