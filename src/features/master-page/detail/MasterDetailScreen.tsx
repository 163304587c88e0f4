/*
 * Runs the detail page of one master, from the id in the route to the profile on screen. The id is
 * checked first, then the query may give a placeholder before the full master. The profile accepts
 * either, but the task report and the menu wait for the full one. Without a master, the body shows
 * loading, missing or failed.
 */
import type { MasterDetail } from '@orlavo/shared-types/master';
import { useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { z } from 'zod';
import { getErrorStatus } from '@/core/failure';
import { useMasterDetail } from '@/features/master/public/queries';
import { usePointsCenterTaskAutoReport } from '@/features/points/public/auto-report';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { AppBackground } from '@/ui/look/AppBackground';
import { PALETTE } from '@/ui/look/colors';
import { goBackOr } from '@/ui/page/go-back';
import { InsetPageHeader } from '@/ui/page/headers';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { MasterProfile } from './MasterProfile';
import { MasterReportModal } from './MasterReportModal';
import { useMasterSafety } from './use-master-safety';

// Dots alone can't stand in a path.
const masterIdSchema = z.string().trim().regex(/[^.]/).nullable().catch(null);

export function MasterDetailScreen() {
  const { t, i18n } = useTranslation('party');
  // Trims the id and turns whatever doesn't fit into null instead of throwing: " 12 " becomes
  // "12", while "..", an empty value or a repeated parameter becomes null.
  const masterId = masterIdSchema.parse(useLocalSearchParams().masterId);
  const { master, error, isLoading, isPlaceholder, refetch } = useMasterDetail({ masterId });
  const userId = useUserId();
  // Null while the data is a placeholder, so what depends on it can't act on partial data.
  const loaded = isPlaceholder ? null : master;
  const loadedId = loaded?.id;

  const { reportTaskOnDetailReady } = usePointsCenterTaskAutoReport(i18n.language);
  // Depends on the id and not on the object, so a refetch of the same master doesn't report again.
  // A failed report is dropped silently and leaves the page as it is.
  useEffect(() => {
    if (!loadedId) return;
    reportTaskOnDetailReady({
      sourceId: loadedId,
      sourceType: 'master',
      targetDomain: 'master_detail',
    }).catch(() => {});
  }, [loadedId, reportTaskOnDetailReady]);

  function renderBody() {
    // Comes first, so a master already there stays on screen through a reload or a later error.
    // The key remounts the profile for another id, so no state carries over.
    if (master) {
      return (
        <MasterProfile
          key={master.id}
          master={master}
          isPlaceholder={isPlaceholder}
          onFollowChanged={() => void refetch()}
        />
      );
    }
    if (isLoading) return <Loading />;
    // An unusable id or a 404 can't be mended by trying again, so there is no retry here, unlike
    // for other failures.
    if (!masterId || getErrorStatus(error) === 404) return <Empty title={t('detail.states.missing')} />;
    return (
      <LoadFailed
        analytics="master.master_detail.retry"
        message={t('detail.states.error')}
        onRetry={refetch}
      />
    );
  }

  return (
    <AppBackground>
      <InsetPageHeader
        title={t('detail.fallbackTitle')}
        accessibilityLabel={t('detail.a11y.back')}
        backButtonAnalytics="master.master_detail.back"
        onBackPress={() => goBackOr('/')}
        rightSlot={loaded && loaded.userId !== userId && <MoreButton key={loaded.id} master={loaded} />}
      />
      {renderBody()}
    </AppBackground>
  );
}

/**
 * A component of its own because `useMasterSafety` needs a loaded master and a hook can't be
 * called conditionally. The screen mounts it only for a full master who isn't the user, and the
 * modal lives beside the button that leads to it.
 */
function MoreButton({ master }: { master: MasterDetail }) {
  const { t } = useTranslation('party');
  const { openMenu, reportModal } = useMasterSafety(master);
  return (
    <>
      <GlassIconButton
        accessibilityRole="button"
        accessibilityLabel={t('detail.a11y.more')}
        analytics="master.master_detail.more"
        hitSlop={4}
        onPress={openMenu}
      >
        <Glyph of={ellipsisHorizontal} size={20} color={PALETTE.ink} />
      </GlassIconButton>
      <MasterReportModal {...reportModal} />
    </>
  );
}
