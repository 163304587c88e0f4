/*
 * Shows one recommended master on a card with two separate press targets: the body calls
 * `onOpenPress` and the status badge calls `onConsultPress`. The badge is a sibling of the body,
 * not a child, and lies over it by absolute position. Nothing is stored here: the parent passes
 * the master and the flags, and gets the same `consultant` object back from either press.
 */
import type { AvailableMasterSummary } from '@orlavo/shared-types/master';
import { StyleSheet, View } from 'react-native';
import { formatBoundedRating } from '@/core/text/bounded-rating';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { FreeNowLabel } from '@/features/newcomer-consultation/public/free-now-label';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { star } from '@/ui/pictures/glyphs/star';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import {
  ProfileRecommendationCardContent,
  profileRecommendationCardStyles as shared,
} from './ProfileRecommendationCardContent';

interface PartyMasterRecommendationCardProps {
  consultant: AvailableMasterSummary;
  /**
   * Puts a spinner in place of the badge text and blocks both press targets. For an offline master
   * there is no badge, so only the blocking remains.
   */
  isConsulting?: boolean;
  isDisabled?: boolean;
  /**
   * Shown as given, without a check against `consultant`, so the parent decides whether the
   * benefit holds for this master.
   */
  newcomerBenefitAvailable?: boolean;
  /** The card itself, which tells about the master. */
  onOpenPress: (consultant: AvailableMasterSummary) => void;
  /**
   * Called for a busy master as well as an online one; only `offline` removes the badge.
   */
  onConsultPress: (consultant: AvailableMasterSummary) => void;
}

/** Two stand side by side. */
export function PartyMasterRecommendationCard({
  consultant,
  isConsulting = false,
  isDisabled = false,
  newcomerBenefitAvailable = false,
  onOpenPress,
  onConsultPress,
}: PartyMasterRecommendationCardProps) {
  const { t } = useTranslation('party');
  const { catalog } = useMasterSpecialtiesCatalog();
  const { availabilityStatus } = consultant;
  // A missing name becomes an empty string, which also goes into both accessibility labels.
  const name = consultant.displayName?.trim() ?? '';
  // Spread into both targets so that they are blocked together. `as const` keeps the role a
  // literal type instead of a plain string.
  const press = {
    accessibilityRole: 'button',
    disabled: isDisabled || isConsulting,
  } as const;

  // Until the catalog arrives, specialties are resolved against an empty one. A missing
  // `ordersCount` shows as 0.
  return (
    <View style={[shared.card, styles.card]} testID={`master-recommendation-${consultant.id}`}>
      <Pressable
        {...press}
        analytics="party.party_master_recommendation_card.open_consultant"
        accessibilityLabel={t('a11y.card', { name })}
        onPress={() => onOpenPress(consultant)}
      >
        <ProfileRecommendationCardContent
          name={name}
          specialties={resolveMasterSpecialties(consultant.specialties, catalog ?? { items: [] }).items.map(
            ({ label }) => label,
          )}
          metricValue={consultant.ordersCount ?? 0}
          metricLabel={t('stats.users')}
          rating={formatBoundedRating(consultant.ratingAvg)}
          ratingIcon={<Glyph of={star} size={14} color="#FFD868" />}
          imageUrl={consultant.avatarUrl ?? null}
        >
          {newcomerBenefitAvailable && (
            <View style={styles.picture}>
              <FreeNowLabel mirrored style={styles.free} />
            </View>
          )}
        </ProfileRecommendationCardContent>
      </Pressable>
      {availabilityStatus !== 'offline' && (
        <Pressable
          {...press}
          analytics="party.party_master_recommendation_card.start_consult"
          accessibilityLabel={t('a11y.consult', { name })}
          onPress={() => onConsultPress(consultant)}
          hitSlop={12}
          style={[
            shared.availabilityBadge,
            styles.availability,
            availabilityStatus === 'busy' && shared.busyBadge,
          ]}
        >
          {isConsulting ? (
            <ActivityIndicator color={PALETTE.white} size="small" />
          ) : (
            <Text variant="caption2" weight="semiBold" style={[shared.availabilityText, styles.status]}>
              {t(availabilityStatus === 'busy' ? 'badges.busy' : 'badges.online')}
            </Text>
          )}
        </Pressable>
      )}
    </View>
  );
}

/**
 * Two cards of 48.5% take 97% of a row and leave 3% for the gap. `picture` is a square as wide as
 * the card, like the image below it, so `free` hangs from the bottom of the image and not of the
 * card. It takes no pointer events, so presses there still reach the body.
 */
const styles = StyleSheet.create({
  card: { width: '48.5%' },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 1, pointerEvents: 'none' },
  free: { position: 'absolute', left: 8, bottom: 12 },
  availability: { minWidth: 49, minHeight: 20, justifyContent: 'center' },
  status: { textTransform: 'capitalize' },
});
