/*
 * Shows who an account belongs to: the picture on the left, and on the right the name, the ID and
 * a line of flag, tags and rating. One set of edit props is built once and spread on whichever
 * controls the variant calls for. The card holds no state; what it shows and what editing does
 * come from the caller.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { commonIcons } from '@/ui/pictures/images/common-icons';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { AccountAvatar } from './AccountAvatar';
import { UNKNOWN_NUMBER } from './number-formats';

type SizedIcon = ComponentType<{ width?: number; height?: number }>;

export const ZODIAC_TAG_COLORS = ['#FF9DCD', PALETTE.pink];

interface ProfileTag {
  /**
   * Doubles as the React key, so no two tags of a card may have the same label.
   */
  label: string;
  colors: readonly string[];
}

interface ProfileIdentityCardProps {
  avatarUrl?: string | null;
  displayName: string;
  /**
   * When empty, UNKNOWN_NUMBER stands in its place after the prefix.
   */
  displayUserId: string;
  /**
   * Joined to the ID without a space, so the default with "123" reads "ID：123".
   */
  idLabelPrefix?: string;
  /**
   * In the "pill" variant this is also the text written on the pill.
   */
  editAccessibilityLabel: string;
  editAnalytics: AnalyticsId;
  /**
   * Goes to the pill or to the small corner button. The pressable picture of the "pill" variant
   * has a fixed test ID instead.
   */
  editTestID?: string;
  // "pill": the picture and a labelled pill edit; "avatar": a small button on the picture does.
  editVariant?: 'avatar' | 'pill';
  /**
   * Without it the edit controls are still drawn, but disabled.
   */
  onEditPress?: () => void;
  genderIcon?: SizedIcon;
  nationalityFlag?: SizedIcon;
  tags: readonly ProfileTag[];
  /**
   * An empty string hides the star line just as a missing value does.
   */
  rating?: string;
  /**
   * Null or undefined falls back to a plain "1". Any other value is used as it is, so false shows
   * no badge at all.
   */
  levelBadge?: ReactNode;
  /**
   * Governs the fallback "1" alone; a given levelBadge is shown even when this is false.
   */
  showLevelBadge?: boolean;
}

export function ProfileIdentityCard({
  avatarUrl,
  displayName,
  displayUserId,
  idLabelPrefix = 'ID：',
  editAccessibilityLabel,
  editAnalytics,
  editTestID,
  editVariant = 'avatar',
  onEditPress,
  genderIcon: GenderIcon,
  nationalityFlag: Flag,
  tags,
  rating,
  levelBadge,
  showLevelBadge = true,
}: ProfileIdentityCardProps) {
  const hasPill = editVariant === 'pill';
  // Spread ahead of the other props, so a later one wins: that is how the picture's own test ID
  // replaces editTestID. In the "pill" variant two controls share these props and therefore the
  // same label, analytics and handler.
  const edit = {
    accessibilityRole: 'button',
    accessibilityLabel: editAccessibilityLabel,
    analytics: editAnalytics,
    disabled: !onEditPress,
    onPress: onEditPress,
    testID: editTestID,
  } as const;
  // Made once for both variants, which differ in whether the ring around it is pressable.
  const picture = <AccountAvatar url={avatarUrl} accessibilityLabel={displayName} style={styles.picture} />;

  return (
    <View style={styles.card}>
      {hasPill ? (
        <Pressable {...edit} style={styles.ring} testID="profile.identity.avatar">
          {picture}
        </Pressable>
      ) : (
        <View style={styles.ring}>
          {picture}
          <Pressable {...edit} hitSlop={10} style={styles.corner}>
            <commonIcons.edit width={16} height={16} color={PALETTE.brand} />
          </Pressable>
        </View>
      )}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
            {displayName}
          </Text>
          {GenderIcon && <GenderIcon width={14} height={14} />}
          {levelBadge ?? (showLevelBadge && <Text style={styles.level}>1</Text>)}
        </View>
        <Text numberOfLines={1} style={styles.id}>
          {idLabelPrefix + (displayUserId || UNKNOWN_NUMBER)}
        </Text>
        <View style={styles.line}>
          {Flag && (
            <View style={styles.flag}>
              <Flag width={24} height={16} />
            </View>
          )}
          {tags.map(({ label, colors }) => (
            <Gradient key={label} colors={colors} style={styles.tag}>
              <Text numberOfLines={1} style={styles.tagLabel}>
                {label}
              </Text>
            </Gradient>
          ))}
          {rating ? (
            <View style={styles.line}>
              <profileIcons.favorite width={12} height={12} />
              <Text style={styles.id}>{rating}</Text>
            </View>
          ) : null}
          {hasPill && (
            <Pressable {...edit} hitSlop={10} style={styles.pill}>
              <Text numberOfLines={1} style={styles.pillLabel}>
                {editAccessibilityLabel}
              </Text>
            </Pressable>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The ring is 82 wide with a border of 1 on both sides, which leaves exactly the 80 of the
 * picture. The text column may shrink below its content, thanks to a minimum width of 0, so a long
 * name is cut with an ellipsis instead of pushing past the card. The pill's automatic left margin
 * moves it to the right end of its line.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  ring: {
    width: 82,
    height: 82,
    borderRadius: 41,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: PALETTE.white,
  },
  picture: { width: 80, height: 80, borderRadius: 40 },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 20,
    lineHeight: 28,
  },
  level: {
    minWidth: 18,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: '#7FE3C4',
    color: PALETTE.white,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
  },
  id: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
  flag: { borderRadius: 3, overflow: 'hidden' },
  tag: { flexShrink: 1, borderRadius: 11, paddingHorizontal: 10 },
  tagLabel: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 12, lineHeight: 22 },
  pill: {
    marginLeft: 'auto',
    borderRadius: 15,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
    paddingHorizontal: 14,
  },
  pillLabel: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 13, lineHeight: 28 },
});
