/*
 * Shows the master's profile in a sheet, with a few figures, a follow button and the way to the
 * full profile. MasterSheet provides the frame and the backdrop and mounts Profile once there is a
 * record, so Profile never has to deal with null. Order count comes from a separate stats query,
 * and figures not known yet are shown as a dash. Visibility belongs to the caller.
 */
import type { MasterDetail } from '@orlavo/shared-types/master';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatNumber } from '@/core/text/format-number';
import { formatProfessionalExperience } from '@/features/master/public/formats';
import { useMasterOrderReviewStats } from '@/features/master/public/queries';
import { useTranslation } from '@/i18n';
import { Sheet } from '@/platform/sheet';
import { useUserId } from '@/store/auth.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { female } from '@/ui/pictures/glyphs/female';
import { male } from '@/ui/pictures/glyphs/male';
import { Pressable } from '@/ui/press/Pressable';
import { ProfileMasterLevelBadge } from '@/ui/text/ProfileMasterLevelBadge';
import { Text } from '@/ui/text/Text';
import type { PartProps } from '../ConsultPage';
import { FollowMasterButton } from './FollowMasterButton';
import { formatCompactCount } from './format-compact-count';
import { MasterAvatar, Rating, Specialties } from './master-parts';
import { UNKNOWN } from './use-consulted-master';

/**
 * Each entry is spread straight into Glyph, so its fields must bear the names of Glyph's props.
 */
const GENDERS = { male: { of: male, color: '#2F7BE5' }, female: { of: female, color: PALETTE.pink } };

interface MasterSheetProps extends PartProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * The backdrop calls the close function that Sheet hands it, not onClose directly. It is kept out
 * of the accessibility tree, as it has no words of its own.
 */
export const MasterSheet = ({ visible, ...props }: MasterSheetProps) => (
  <Sheet
    visible={visible}
    onClose={props.onClose}
    testID="master-chat-consult-master-profile-modal"
    renderBackdrop={(close) => (
      <Pressable
        accessible={false}
        activeOpacity={1}
        analytics={`${props.area}.dismiss_master_profile`}
        onPress={close}
        style={styles.scrim}
      />
    )}
  >
    {props.master.record && <Profile {...props} record={props.master.record} />}
  </Sheet>
);

/**
 * A component of its own because the stats query needs record.id, and hooks can't be called
 * conditionally. A gender or nationality outside the listed values leaves its glyph or line out.
 */
function Profile({
  area,
  master,
  record,
  onClose,
}: Omit<MasterSheetProps, 'visible'> & { record: MasterDetail }) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  // Compares user ids; record.id is the master's id, which the stats query and the route take. On
  // one's own profile there is no follow button.
  const isOwn = useUserId() === record.userId;
  const { stats } = useMasterOrderReviewStats(record.id);
  const { gender, nationality } = record;
  // The record's value wins, and the stats fill in where it is null or undefined. With neither a
  // value nor stats the dash is shown; once the stats are there, even a missing value goes to the
  // formatter.
  const experience = record.professionalExperience ?? stats?.professionalExperience;

  // Closes before navigating, so the sheet isn't left open over the page or found open on the way
  // back.
  function viewProfile() {
    onClose();
    router.navigate({ pathname: '/master-detail', params: { masterId: record.id } });
  }

  // The bottom inset is added to the padding, so an inset of 34 gives 54. The follower count waits
  // for the loaded record, since a placeholder's count isn't shown as fact. A block hides the
  // follow button.
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 20 }]}>
      <View style={styles.avatar}>
        <MasterAvatar master={master} size={84} isLit />
      </View>
      <View style={styles.row}>
        <Text variant="heading" weight="semiBold" accessibilityRole="header" style={styles.name}>
          {master.name}
        </Text>
        {(gender === 'male' || gender === 'female') && <Glyph {...GENDERS[gender]} size={16} />}
        <ProfileMasterLevelBadge level={record.badgeLevel} />
      </View>
      {(nationality === 'china' || nationality === 'malaysia') && (
        <Text variant="footnote" style={styles.label}>
          {t(`detail.profilePopup.country.${nationality}`)}
        </Text>
      )}
      <Specialties master={master} style={styles.centred} />
      <View style={styles.stats}>
        <Stat
          label={`(${stats ? formatNumber(stats.orderCount) : UNKNOWN} ${t('detail.stats.consultations')})`}
        >
          <Rating master={master} />
        </Stat>
        <Stat
          label={t('detail.profilePopup.followers')}
          value={master.loaded ? formatCompactCount(record.followerCount) : UNKNOWN}
        />
        <Stat
          label={t('detail.stats.professionalExperience')}
          value={experience || stats ? formatProfessionalExperience(experience, t) : UNKNOWN}
        />
      </View>
      {!isOwn && !master.block && (
        <FollowMasterButton
          area={area}
          name={master.name}
          userId={record.userId}
          onChanged={master.refetch}
        />
      )}
      <GradientActionButton
        analytics={`${area}.view_master_profile`}
        testID="master-chat-consult-master-profile-view-button"
        label={t('detail.profilePopup.viewProfile')}
        onPress={viewProfile}
      />
    </View>
  );
}

/**
 * Children take the place of the value, as the rating does with its star; value is used when there
 * are none.
 */
const Stat = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => (
  <View style={styles.stat}>
    {children ?? (
      <Text variant="subhead" weight="semiBold" style={styles.name}>
        {value}
      </Text>
    )}
    <Text variant="caption1" style={styles.label}>
      {label}
    </Text>
  </View>
);

/**
 * The avatar is 84 wide and its ring adds 4 on each side, 92 in all. Half of that, 46, is pulled
 * up over the sheet's edge, and the sheet's own top margin of 46 leaves room for it. A new avatar
 * size means changing both margins.
 */
const styles = StyleSheet.create({
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(15, 23, 42, 0.42)' },
  sheet: {
    gap: 10,
    marginTop: 46,
    paddingHorizontal: 20,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: PALETTE.white,
  },
  avatar: { alignSelf: 'center', marginTop: -46 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  name: { flexShrink: 1, color: PALETTE.ink, textAlign: 'center' },
  label: { color: PALETTE.inkMuted, textAlign: 'center' },
  centred: { justifyContent: 'center' },
  stats: { flexDirection: 'row', gap: 8, marginVertical: 8 },
  stat: { flex: 1, alignItems: 'center', gap: 2 },
});
