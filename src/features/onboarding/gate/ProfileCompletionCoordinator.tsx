/*
 * Watches the profile requirement store and shows a prompt when the signed-in user lacks an own
 * profile. If the profile list isn't known yet, the server is asked first and the prompt waits for
 * the answer. Confirming opens the editor with a flow param, by which this component later
 * recognizes its own flow and stays quiet.
 */
import { router, useGlobalSearchParams, usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { hasOwnedDefaultSelfProfile } from '@/features/user-profile/public/requirement';
import { useProfileRequirementStore } from '@/features/user-profile/public/requirement-store';
import { getListState, useUserProfileStore } from '@/features/user-profile/public/store';
import { useTranslation } from '@/i18n';
import { getUserId, useUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { useFailureText } from '@/ui/states/use-failure-text';

const COMPLETION_PATHS = ['/user-profile-edit', '/location-search'];

// Asks a signed-in user for the own birth profile when a feature needs it.
export function ProfileCompletionCoordinator() {
  const { t } = useTranslation('profile');
  const path = usePathname();
  const { flow } = useGlobalSearchParams();
  const userId = useUserId() ?? null;
  const ownsProfile = useUserProfileStore((store) => hasOwnedDefaultSelfProfile(store.profiles, userId));
  // A request left by another account doesn't count, since its owner must match the current user.
  const isRequested = useProfileRequirementStore(
    (store) => store.promptRequested && store.activeOwnerUserId === userId,
  );
  // An empty list proves a missing profile only once its state is 'known'.
  const isUnknown = useUserProfileStore(
    (store) => store.profiles.length === 0 && getListState(store) !== 'known',
  );
  const describeFailure = useFailureText();
  const isInFlow = COMPLETION_PATHS.includes(path) && flow === 'profile-completion';
  // Holds the user for whom the editor was opened, so a second press can't navigate twice. It is
  // cleared whenever isInFlow turns false, which lets a later request open the editor again.
  const openedFor = useRef<string | null>(null);

  useEffect(() => {
    if (!isInFlow) openedFor.current = null;
  }, [isInFlow]);

  const dismiss = () => useProfileRequirementStore.getState().dismissPrompt(userId);

  async function askServer() {
    await useUserProfileStore.getState().syncFromRemote();
    const { syncError } = useUserProfileStore.getState();
    // The account may have changed during the await; the failure then concerns somebody else.
    // Success needs no step here, because the prompt follows from the store.
    if (syncError === null || getUserId() !== userId) return;
    dismiss();
    showErrorToast(describeFailure(syncError));
  }
  const isAsked = userId !== null && isRequested && !ownsProfile && !isInFlow;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each request
  useEffect(() => {
    if (isAsked && isUnknown) void askServer();
  }, [isAsked]);

  function openEditor() {
    if (!userId || openedFor.current === userId) return;
    try {
      router.navigate({ pathname: '/user-profile-edit', params: { flow: 'profile-completion' } });
    } catch {
      return;
    }
    // Set after navigation has succeeded. If navigate throws, the prompt stays open and can be
    // confirmed again.
    openedFor.current = userId;
    dismiss();
  }

  return (
    <ConfirmationModal
      visible={isAsked && !isUnknown}
      body={t('profileCompletionPrompt.body')}
      cancelLabel={t('profileCompletionPrompt.actions.later')}
      confirmLabel={t('profileCompletionPrompt.actions.completeNow')}
      confirmTestID="profile-completion-prompt-confirm"
      onCancel={dismiss}
      onConfirm={openEditor}
    />
  );
}
