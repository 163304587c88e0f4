/*
 * Shows the chosen profile as a wide button with name, gender sign and avatar, or an invitation to
 * choose one when there is none. The avatar is a sibling laid over the button, not a child, so the
 * spoken label is made up of the name and gender alone. What a tap opens is up to the parent.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { StyleSheet, View } from 'react-native';
import { UserProfileAvatar } from '@/features/user-profile/public/avatar';
import { getUserProfileDisplayName, getUserProfileInitials } from '@/features/user-profile/public/labels';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { createOutline } from '@/ui/pictures/glyphs/create-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { GENDERS } from './SoulmateGenderSelector';

export function ProfileButton({ profile, onPress }: { profile?: UserProfile; onPress: () => void }) {
  const { t } = useTranslation('reports');
  // `||` also catches an empty name, so the button always has the translated prompt to fall back
  // on.
  const name = getUserProfileDisplayName(profile) || t('soulmate.selectProfile');
  // Undefined without a profile or for a gender that `GENDERS` doesn't list; the sign and the
  // spoken gender are then left out.
  const gender = profile && GENDERS[profile.gender];
  return (
    <View>
      <Pressable
        analytics="soulmate.preview.profile"
        accessibilityRole="button"
        accessibilityLabel={gender ? `${name}, ${t(gender.label)}` : name}
        onPress={onPress}
        style={styles.button}
      >
        <View style={styles.person}>
          <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {gender && <Glyph of={gender.glyph} size={15} color={gender.color} />}
        </View>
        <Glyph of={createOutline} size={20} color={PALETTE.brand} />
      </Pressable>
      {/* Outside the button, whose name the initials are no part of. */}
      <View aria-hidden style={styles.avatar}>
        <UserProfileAvatar
          size={40}
          avatarUrl={profile?.avatarUrl}
          initials={getUserProfileInitials(name)}
          fallbackVariant={profile ? 'initials' : 'person'}
        />
      </View>
    </View>
  );
}

/**
 * The numbers depend on each other: the avatar of 40 sits 8 from the top of a height of 56, which
 * centres it, and the left padding of 58 is 8 + 40 plus a gap of 10. The avatar takes no touches,
 * so a tap on it reaches the button below.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 56,
    paddingLeft: 58,
    paddingRight: 18,
    borderRadius: 28,
    backgroundColor: PALETTE.white,
    boxShadow: '0 2px 10px rgba(91, 42, 154, 0.12)',
  },
  avatar: { position: 'absolute', left: 8, top: 8, pointerEvents: 'none' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: PALETTE.ink },
});
