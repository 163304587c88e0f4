/*
 * Shows a master's reviews, with a link to see more of them and another to write one. It starts
 * with a short query and, once asked for more, adds a longer one whose results replace the first
 * when they arrive. Loading, failure and emptiness are reported for the query that is currently
 * wanted, while the cards may still come from the earlier one. The review form keeps its state in
 * its own hook and is always mounted here; mayWrite decides only on the link that opens it.
 */
import type { MasterReviewListItem } from '@orlavo/shared-types/review';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { STARS, Star } from '@/features/master/public/review-form';
import { useTranslation } from '@/i18n';
import { Section } from '@/ui/form/Section';
import { TextLink } from '@/ui/form/TextLink';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { resolveOrlavoAvatarUrl } from '../detail/detail-formats';
import { MasterReviewModal } from './MasterReviewModal';
import { useMasterReviews } from './use-master-reviews';
import { useReviewForm } from './use-review-form';

/**
 * Also the sign that there may be more: the link appears when the first query comes back full,
 * with exactly this many.
 */
const FIRST_REVIEWS = 2;
/**
 * The longer list ends here, as no further page is requested.
 */
const ALL_REVIEWS = 20;

export function ReviewsSection({ masterId, mayWrite }: { masterId: string; mayWrite: boolean }) {
  const { t } = useTranslation('party');
  const [showsAll, setShowsAll] = useState(false);
  const first = useMasterReviews(masterId, { limit: FIRST_REVIEWS });
  // Passing null holds the request back until the link is pressed.
  const all = useMasterReviews(showsAll ? masterId : null, { limit: ALL_REVIEWS });
  const form = useReviewForm(masterId);
  // Decides which query's state is shown below the cards.
  const wanted = showsAll ? all : first;
  // Keeps the first cards in place while the longer list loads. After the press all is still
  // empty, so the two known reviews stay with the loading sign below them; if it fails, they stay
  // with the retry.
  const { reviews } = all.reviews.length > 0 ? all : first;

  return (
    <Section
      title={t('detail.sections.reviews')}
      link={
        !showsAll &&
        reviews.length === FIRST_REVIEWS && (
          <TextLink
            analytics="master.master_detail.view_all_reviews"
            label={t('detail.actions.viewAll')}
            onPress={() => setShowsAll(true)}
          />
        )
      }
    >
      {reviews.map((review) => (
        <ReviewCard key={review.id} review={review} />
      ))}
      {wanted.reviews.length === 0 && <NoReviews query={wanted} />}
      {mayWrite && (
        <TextLink
          analytics="master.master_detail.write_review"
          label={t('detail.actions.writeReview')}
          onPress={() => void form.open()}
          style={styles.write}
        />
      )}
      <MasterReviewModal {...form.modal} />
    </Section>
  );
}

/**
 * Stands in for a query without reviews. Loading is checked first, then the error, and only what
 * is left means that there really are none. The retry repeats just the query passed in.
 */
function NoReviews({ query: { isLoading, error, refetch } }: { query: ReturnType<typeof useMasterReviews> }) {
  const { t } = useTranslation('party');
  if (isLoading) return <Loading compact />;
  if (error)
    return (
      <LoadFailed compact analytics="master.master_detail.retry_reviews" error={error} onRetry={refetch} />
    );
  return (
    <Text variant="footnote" weight="regular" style={styles.comment}>
      {t('detail.states.noReviews')}
    </Text>
  );
}

/**
 * A missing name is replaced by the anonymous label. The rating is drawn as stars and also written
 * with one decimal, so 4 reads as 4.0.
 */
function ReviewCard({ review }: { review: MasterReviewListItem }) {
  const { t } = useTranslation('party');
  return (
    <View style={styles.review}>
      <RemotePicture
        url={resolveOrlavoAvatarUrl(review.reviewerAvatarUrl)}
        fallback={sharedAssets.avatar}
        style={styles.picture}
      />
      <View style={styles.words}>
        <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
          {review.reviewerDisplayName ?? t('detail.review.anonymous')}
        </Text>
        <View style={styles.stars}>
          {STARS.map((place) => (
            <Star key={place} place={place} value={review.rating} size={14} />
          ))}
          <Text variant="caption1" weight="medium" style={styles.rating}>
            {review.rating.toFixed(1)}
          </Text>
        </View>
        <Text variant="footnote" weight="regular" style={styles.comment}>
          {review.comment}
        </Text>
      </View>
    </View>
  );
}

/**
 * The picture's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  review: { flexDirection: 'row', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1, gap: 2 },
  name: { color: PALETTE.ink },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  rating: { marginLeft: 4, color: PALETTE.inkMuted },
  comment: { color: PALETTE.inkSoft },
  write: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
  },
});
