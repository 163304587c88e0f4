/*
 * Shows a person's avatar, display name, gender, relationship and birth date. It only reads the
 * profile; making it pressable is left to the parent, as ProfileRow does. The index matters just
 * for the relationship, which is filled in for a default profile at the top of the list.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { profileIcons } from '@/ui/pictures/images/profile-icons';
import { Text } from '@/ui/text/Text';
import { UserProfileAvatar } from '../avatar/UserProfileAvatar';
import { SelectionBadge } from '../form-fields/SelectionBadge';
import { formatBirthDate } from '../labels/format-birth-date';
import { getUserProfileInitials, translateProfileRelationship } from '../labels/profile-labels';
import { getUserProfileDisplayName } from '../labels/user-profile-display';

interface ProfileSummaryProps {
  profile: UserProfile;
  // Its place in the sorted list.
  index: number;
  isChosen?: boolean;
}

// Who a profile is about, at a glance.
export function ProfileSummary({ profile, index, isChosen }: ProfileSummaryProps) {
  const { t } = useTranslation('profile');
  // Being the default isn't enough: with no stored relationship, a default profile at index 0
  // reads as 'self', while one at index 3 gets null. A stored relationship comes before both.
  const isFirstDefault = profile.defaultUserProfile && index === 0;
  const relationship = translateProfileRelationship(
    profile.relationship ?? (isFirstDefault ? 'self' : null),
    t,
  );
  const GenderIcon = profile.gender === 'male' ? profileIcons.male : profileIcons.female;
  // The initials come from the plain name, while the text beside them is the display name. The
  // chip is left out when the relationship has no translation, so that no empty one stands before
  // the date.
  return (
    <View style={styles.summary}>
      <View>
        <UserProfileAvatar
          avatarUrl={profile.avatarUrl}
          initials={getUserProfileInitials(profile.name)}
          size={56}
        />
        {isChosen && (
          <View style={styles.badge} testID="chosen-profile">
            <SelectionBadge selected size={20} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
            {getUserProfileDisplayName(profile)}
          </Text>
          <GenderIcon width={14} height={14} />
        </View>
        <View style={[styles.line, styles.details]}>
          {relationship !== undefined && (
            <View style={styles.chip}>
              <Text numberOfLines={1} style={styles.relationship}>
                {relationship}
              </Text>
            </View>
          )}
          <Text style={styles.birthDate}>{formatBirthDate(profile.birthTime)}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The badge is placed against the View around the avatar. Its 20 plus a padding of 2 on each side
 * makes 24, so a radius of 12 gives a round white ring. flexShrink on the name lets a long one be
 * cut while the gender icon stays in view.
 */
const styles = StyleSheet.create({
  summary: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    padding: 2,
    borderRadius: 12,
    backgroundColor: PALETTE.white,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  details: { flexWrap: 'wrap', rowGap: 2 },
  name: {
    flexShrink: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 16,
    lineHeight: 24,
  },
  chip: {
    maxWidth: '100%',
    borderRadius: 10,
    paddingHorizontal: 8,
    backgroundColor: 'rgba(160, 71, 255, 0.12)',
  },
  relationship: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 11, lineHeight: 20 },
  birthDate: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
  },
});
