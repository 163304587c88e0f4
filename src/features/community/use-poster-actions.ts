/*
 * Gives a poster view its ref plus one run function that saves or shares a picture of it. The
 * single-flight wrapper calls the matching function in community-image, which calls capturePoster
 * back when it is ready for the picture. Outcomes reach the user as toasts rather than as errors
 * thrown to the caller.
 */
import type { CommunityDisplay } from '@orlavo/shared-types/community';
import { useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { snapshotView } from '@/platform/view-snapshot';
import { showInfoToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { PERMISSION_DENIED, saveCommunityImage, shareCommunityImage } from './community-image';

type Action = 'save' | 'share';

/** Saves or shares the view that has `posterRef`, one of the two at a time. */
export function usePosterActions(item: CommunityDisplay) {
  const { t } = useTranslation('profile');
  const posterRef = useRef<ViewInstance>(null);
  // Names the action under way, so that a caller can mark the right button; null means neither is
  // running.
  const [running, setRunning] = useState<Action | null>(null);

  async function capturePoster() {
    // The ref must be attached to a mounted view by now. An empty result is turned into an error
    // here, before a file is written from it.
    const picture = await snapshotView(posterRef);
    if (!picture) throw new Error('COMMUNITY_POSTER_CAPTURE_FAILED');
    return picture;
  }

  const { run } = useAsyncSingleFlight(async (action: Action) => {
    setRunning(action);
    try {
      if (action === 'share') {
        await shareCommunityImage(item, t('community.actions.shareDialogTitle'), capturePoster);
      } else {
        await saveCommunityImage(item, capturePoster);
        showInfoToast(t('community.toasts.saved'));
      }
    } catch (error) {
      // Only the save path asks for permission, so a refusal gets its own text. Other errors build
      // the key from the action: a failed share uses community.toasts.shareFailed.
      const isDenied = error instanceof Error && error.message === PERMISSION_DENIED;
      showInfoToast(t(isDenied ? 'community.toasts.permissionDenied' : `community.toasts.${action}Failed`));
    }
    // Reached after success and after a handled failure alike, since the catch does not rethrow.
    setRunning(null);
  });

  return { posterRef, running, run };
}
