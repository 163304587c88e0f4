/*
 * Shows one user profile as a row that can be selected, with its avatar, name, gender,
 * relationship and birth date. It keeps no state: the parent says whether the row is selected and
 * decides what a press does. The name, relationship and birth date are also joined into the label
 * for screen readers.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { UserProfileAvatar } from '@/features/user-profile/public/avatar';
import {
  formatBirthDate,
  getUserProfileDisplayName,
  getUserProfileInitials,
  translateProfileRelationship,
} from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { GenderMark, SelectionRadio, sheetStyles } from './sheet-parts';

interface ProfileOptionProps {
  profile: UserProfile;
  /**
   * Changes only the role that is announced. The parent has to see to it that no second profile
   * stays selected.
   */
  isSingleChoice: boolean;
  selected: boolean;
  onPress: () => void;
}

export function ProfileOption({ profile, isSingleChoice, selected, onPress }: ProfileOptionProps) {
  const { t } = useTranslation('profile');
  const { id, avatarUrl, gender, birthTime } = profile;
  const name = getUserProfileDisplayName(profile);
  // A stated relationship wins. The default profile without one is taken as 'self', and any other
  // is passed on as null.
  const relationship = translateProfileRelationship(
    profile.relationship ?? (profile.defaultUserProfile ? 'self' : null),
    t,
  );
  const birthDate = formatBirthDate(birthTime);
  // Empty parts are left out of the spoken label, so a profile without a relationship reads as
  // name and birth date, with no stray comma.
  return (
    <Pressable
      accessibilityLabel={[name, relationship, birthDate].filter(Boolean).join(', ')}
      accessibilityRole={isSingleChoice ? 'radio' : 'checkbox'}
      accessibilityState={{ checked: selected }}
      analytics={{ name: 'reports.profile_selector.toggle_profile', params: { profile_id: id } }}
      onPress={onPress}
      style={[sheetStyles.row, styles.option]}
      testID={`report-profile-option-${id}`}
    >
      <UserProfileAvatar
        avatarUrl={avatarUrl}
        initials={getUserProfileInitials(name)}
        size={50}
        testID={`report-profile-avatar-${id}`}
      />
      <View style={sheetStyles.texts}>
        <View style={sheetStyles.line}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={sheetStyles.name}>
            {name}
          </Text>
          <GenderMark gender={gender} />
        </View>
        <View style={sheetStyles.line}>
          {relationship ? (
            <Text variant="caption2" numberOfLines={1} style={styles.pill}>
              {relationship}
            </Text>
          ) : null}
          <Text variant="caption1" weight="regular" style={sheetStyles.note}>
            {birthDate}
          </Text>
        </View>
      </View>
      <SelectionRadio selected={selected} />
    </Pressable>
  );
}

/**
 * The width limit cuts a long relationship short on its single line, which leaves room for the
 * birth date. Hidden overflow lets the rounded corners clip the background of the text.
 */
const styles = StyleSheet.create({
  option: { minHeight: 50 },
  pill: {
    maxWidth: 92,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    color: PALETTE.brandDeep,
    backgroundColor: PALETTE.brandTint,
  },
});
