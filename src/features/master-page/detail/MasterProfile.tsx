/*
 * Builds the scrolling body of a master's page out of the hero, follow button, figures,
 * consultation cards, texts and reviews. It combines the master it is given with order statistics
 * and a specialties catalog that load on their own, so each part has to cope with its data being
 * late. What the user may do is settled once, before rendering, and passed down.
 */
import type { MasterDetail } from '@orlavo/shared-types/master';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { describeBlock, formatProfessionalExperience } from '@/features/master/public/formats';
import { useMasterOrderReviewStats } from '@/features/master/public/queries';
import { resolveMasterSpecialties, useMasterSpecialtiesCatalog } from '@/features/master/public/specialties';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { Chips } from '@/ui/form/Chip';
import { Card, Section } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { AboutParagraph } from '../markdown/AboutParagraph';
import { MarkdownText } from '../markdown/MarkdownText';
import { markdownStyles } from '../markdown/markdown-styles';
import { ReviewsSection } from '../reviews/ReviewsSection';
import { ConsultationMethods } from './ConsultationMethods';
import { formatConsultationCount } from './detail-formats';
import { FollowButton } from './FollowButton';
import { MasterHero } from './MasterHero';
import { StatCards } from './StatCards';

interface MasterProfileProps {
  master: MasterDetail;
  // Only what a list has told is known yet.
  isPlaceholder: boolean;
  /**
   * Called after a follow or unfollow succeeds, so that the owner of `master` can fetch it again;
   * the follower count shown here comes from that object.
   */
  onFollowChanged: () => void;
}

export function MasterProfile({ master, isPlaceholder, onFollowChanged }: MasterProfileProps) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  const { stats } = useMasterOrderReviewStats(master.id);
  const { catalog } = useMasterSpecialtiesCatalog();
  // Gives the whole list, without the limit of two that the recommendation cards have. With no
  // catalog yet it resolves against an empty one, and the section is left out if nothing results.
  const specialties = resolveMasterSpecialties(master.specialties, catalog ?? { items: [] }).items;
  const isOwn = useUserId() === master.userId;
  // Serves both as the text of the notice and as the condition: an empty result means no notice
  // and no bar to interaction.
  const block = describeBlock(master, t);
  // Governs following and writing a review. The consultation cards aren't under it: they make
  // their own checks and also appear on the user's own page, switched off.
  const mayInteract = !isOwn && !block && !isPlaceholder;
  // The master's own value wins, even a 0, and the statistics fill in only for null or undefined.
  // The card stays empty until there is a truthy value or the statistics have arrived; after that
  // even a missing value is formatted.
  const experience = master.professionalExperience ?? stats?.professionalExperience;

  // Figures not known yet are passed as null or undefined rather than 0, so a follower count of
  // "0" is a real zero.
  return (
    <ScrollView
      // Asked before the list in the window for a review.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      showsVerticalScrollIndicator={false}
    >
      <MasterHero master={master} isPlaceholder={isPlaceholder} orderCount={stats?.orderCount} />
      {mayInteract && <FollowButton master={master} onChanged={onFollowChanged} />}
      <StatCards
        stats={[
          {
            label: t('detail.stats.consultations'),
            value: stats && formatConsultationCount(stats.orderCount),
          },
          {
            label: t('detail.stats.professionalExperience'),
            value: experience || stats ? formatProfessionalExperience(experience, t) : null,
          },
          {
            label: t('detail.profilePopup.followers'),
            value: isPlaceholder ? null : String(master.followerCount),
          },
        ]}
      />
      {block && (
        <Card testID="master-detail-blocked">
          <Text variant="subhead" weight="medium" style={styles.blocked}>
            {block}
          </Text>
        </Card>
      )}
      {isPlaceholder ? <Loading compact /> : <ConsultationMethods master={master} />}
      {master.introduction ? (
        <Section title={t('detail.sections.about')}>
          <AboutParagraph text={master.introduction} readMoreLabel={t('detail.actions.readMore')} />
        </Section>
      ) : null}
      {specialties.length > 0 && (
        <Section title={t('detail.sections.specialties')}>
          <Chips>
            {specialties.map(({ id, label }) => (
              <View key={id} style={styles.specialty}>
                <Text variant="footnote" weight="medium" style={styles.specialtyLabel}>
                  {label}
                </Text>
              </View>
            ))}
          </Chips>
        </Section>
      )}
      {master.serviceIntroduction ? (
        <Section title={t('detail.sections.services')}>
          <MarkdownText styles={markdownStyles}>{master.serviceIntroduction}</MarkdownText>
        </Section>
      ) : null}
      <ReviewsSection masterId={master.id} mayWrite={mayInteract} />
    </ScrollView>
  );
}

/**
 * `content` has no bottom padding because that depends on the device: an inset of 34 gives 34 + 24
 * = 58, set where the view is rendered.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  blocked: { color: PALETTE.danger, textAlign: 'center' },
  specialty: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: PALETTE.brandTint,
  },
  specialtyLabel: { color: PALETTE.brandDeep },
});
