/*
 * Draws one master as a card: avatar with availability dot, name, rating, level, a sideways list
 * of specialties, two figures and a consult button. The master comes in as a prop, while the texts
 * and the specialties catalog come from hooks. Avatar, name and button all lead to the same
 * handler, which hands the consultant to the parent; the card starts no consultation itself and
 * keeps no state of its own.
 */
import type { AvailableMasterSummary } from '@orlavo/shared-types/master';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatBoundedRating } from '@/core/text/bounded-rating';
import { formatProfessionalExperience } from '@/features/master/public/formats';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { FreeNowLabel } from '@/features/newcomer-consultation/public/free-now-label';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { ProfileMasterLevelBadge } from '@/ui/text/ProfileMasterLevelBadge';
import { Text } from '@/ui/text/Text';
import { resolveOrlavoAvatarUrl } from '../detail/detail-formats';
import { formatDisplayName, formatOrdersCount } from './card-formats';

/**
 * There is no entry for 'offline', because the card draws no dot then; that check also narrows the
 * status to the keys found here. A further status would need its own colour.
 */
const DOT_COLORS = { online: '#14D143', busy: '#FF9B32' };
const STAR_GOLD = '#F0A42C';

interface PartyMasterAstrologerCardProps {
  consultant: AvailableMasterSummary;
  /**
   * Puts a spinner in place of the button's label and turns off the presses, so a second tap does
   * not reach the parent while the first is being handled.
   */
  isConsulting?: boolean;
  /**
   * Turns off the same presses and dims the button, but leaves its label in place.
   */
  isDisabled?: boolean;
  /**
   * Only adds the free label by the button; the press and its handler stay the same.
   */
  newcomerBenefitAvailable?: boolean;
  /**
   * Without a handler a press does nothing, and the card does not count as disabled for that
   * reason.
   */
  onConsultPress?: (consultant: AvailableMasterSummary) => void;
}

export function PartyMasterAstrologerCard({
  consultant,
  isConsulting = false,
  isDisabled = false,
  newcomerBenefitAvailable = false,
  onConsultPress,
}: PartyMasterAstrologerCardProps) {
  const { t } = useTranslation('party');
  const { catalog } = useMasterSpecialtiesCatalog();
  const { availabilityStatus } = consultant;
  // The accessibility labels use this name as it is, while the visible text passes through
  // formatDisplayName. A missing name becomes an empty string for both.
  const name = consultant.displayName ?? '';
  // While there is no catalog the list stays empty, since the chips take their ids and labels from
  // the resolved items.
  const specialties = catalog ? resolveMasterSpecialties(consultant.specialties, catalog).items : [];
  // Spread into avatar, name and button, so all three are switched off together. The const
  // assertion keeps the role as the literal 'button' instead of a plain string.
  const press = {
    role: 'button',
    disabled: isDisabled || isConsulting,
    // The wrapper passes the consultant on instead of the press event.
    onPress: () => onConsultPress?.(consultant),
  } as const;
  // Avatar and name are two targets for one action and so share a label and an analytics name. The
  // consult button spreads only press and sets its own, which keeps the two ways in apart.
  const open = {
    ...press,
    analytics: 'party.party_master_astrologer_card.open_consultant',
    'aria-label': t('a11y.card', { name }),
  };

  return (
    <View style={styles.card} testID={`master-card-${consultant.id}`}>
      <Pressable {...open} style={styles.avatar}>
        <RemotePicture
          url={resolveOrlavoAvatarUrl(consultant.avatarUrl)}
          fallback={sharedAssets.avatar}
          style={styles.avatar}
        />
        {availabilityStatus !== 'offline' && (
          <View style={[styles.dot, { backgroundColor: DOT_COLORS[availabilityStatus] }]} />
        )}
      </Pressable>
      <View style={styles.facts}>
        <View style={styles.row}>
          <Pressable {...open} hitSlop={10} style={styles.nameFrame}>
            <Text variant="callout" weight="semiBold" numberOfLines={1} style={styles.name}>
              {formatDisplayName(name)}
            </Text>
          </Pressable>
          <Glyph of={star} size={14} color={STAR_GOLD} style={styles.star} />
          <Text variant="caption1" weight="medium">
            {formatBoundedRating(consultant.ratingAvg)}
          </Text>
          <ProfileMasterLevelBadge level={consultant.badgeLevel} />
        </View>
        <ScrollView
          horizontal
          tabIndex={0}
          showsHorizontalScrollIndicator={false}
          style={styles.chips}
          contentContainerStyle={styles.row}
        >
          {specialties.map(({ id, label }) => (
            <Text key={id} variant="caption2" style={styles.chip}>
              {label}
            </Text>
          ))}
        </ScrollView>
        <View style={[styles.row, styles.bottom]}>
          <View style={styles.counts}>
            <Text
              variant="caption1"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.75}
              style={styles.count}
            >
              {`${t('stats.users')} ${formatOrdersCount(consultant.ordersCount)}`}
            </Text>
            <Text
              variant="caption1"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.75}
              style={styles.count}
            >
              {`${t('stats.experience')} ${formatProfessionalExperience(consultant.professionalExperience, t)}`}
            </Text>
          </View>
          <Pressable
            {...press}
            analytics="party.party_master_astrologer_card.start_consult"
            aria-label={t('a11y.consult', { name })}
            hitSlop={8}
          >
            <Gradient
              colors={[PALETTE.brandLight, PALETTE.brandVivid]}
              style={[styles.button, press.disabled && styles.dimmed]}
            >
              {isConsulting ? (
                <ActivityIndicator color={PALETTE.white} size="small" />
              ) : (
                <Text variant="caption1" weight="semiBold" style={styles.buttonLabel}>
                  {t('actions.consult')}
                </Text>
              )}
            </Gradient>
          </Pressable>
          {newcomerBenefitAvailable && <FreeNowLabel mirrored style={styles.free} />}
        </View>
      </View>
    </View>
  );
}

/**
 * The card's height is fixed: 129 less 12 of padding at top and bottom leaves 105 for the content.
 * The minWidth of 0 on facts, nameFrame and counts lets them shrink below their text's width, so
 * that long text is cut or scaled instead of pushing its neighbours out. The free label is placed
 * from the bottom row's edge: at 25 up, against a button 29 high, it overlaps the button's top by
 * 4.
 */
const styles = StyleSheet.create({
  card: {
    height: 129,
    paddingVertical: 12,
    paddingHorizontal: 14,
    flexDirection: 'row',
    gap: 12,
    borderRadius: 24,
    backgroundColor: PALETTE.white,
  },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  dot: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 2,
    borderColor: PALETTE.white,
  },
  facts: { flex: 1, minWidth: 0, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  nameFrame: { flexShrink: 1, minWidth: 0 },
  name: { color: PALETTE.ink },
  star: { flexShrink: 0 },
  chips: { flexGrow: 0 },
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 10,
    color: PALETTE.brandDeep,
    backgroundColor: PALETTE.brandTint,
  },
  bottom: { flex: 1, alignItems: 'flex-end' },
  counts: { flex: 1, minWidth: 0 },
  count: { color: PALETTE.inkMuted },
  button: {
    minWidth: 70,
    height: 29,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
  },
  dimmed: { opacity: 0.7 },
  buttonLabel: { color: PALETTE.white },
  free: { position: 'absolute', bottom: 25, right: 36 },
});
