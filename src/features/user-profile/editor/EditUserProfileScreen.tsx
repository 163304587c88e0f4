/*
 * Shows the profile editor once it is known what is to be edited. useEditing first asks
 * findProfileEditing with the route params; if the answer is 'unknown', it syncs the store from
 * the server and asks again. The screen follows from the result: the editor, a page with a retry
 * if the sync settled nothing, or a loading state in between.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { firstParam } from '@/core/route-params';
import { useTranslation } from '@/i18n';
import { AppBackground } from '@/ui/look/AppBackground';
import { InsetPageHeader } from '@/ui/page/headers';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { leavePage } from '../leave-page';
import { useUserProfileStore } from '../store/user-profile.store';
import { findProfileEditing, type ProfileEditing } from './editor-purpose';
import { ProfileEditor } from './ProfileEditor';

export function EditUserProfileScreen() {
  const { t } = useTranslation('profile');
  const { editing, retry } = useEditing();
  const syncError = useUserProfileStore((store) => store.syncError);
  // isOwn is tested first, so it outweighs the kind. While editing is null this yields 'addTitle',
  // but the header shows no title then.
  const title = editing?.isOwn ? 'ownTitle' : editing?.kind === 'edit' ? 'editTitle' : 'addTitle';

  return (
    <AppBackground>
      <InsetPageHeader
        accessibilityLabel={t('editProfile.actions.back')}
        backButtonAnalytics="user-profile.edit_user_profile.round_icon_action"
        onBackPress={leavePage}
        title={editing && t(`editProfile.${title}`)}
      />
      {editing && <ProfileEditor editing={editing} />}
      {!editing && retry && (
        <LoadFailed error={syncError} analytics="user-profile.edit_user_profile.retry" onRetry={retry} />
      )}
      {!editing && !retry && <Loading />}
    </AppBackground>
  );
}

// Decided once, for saving changes the list that it is decided by.
function useEditing(): { editing: ProfileEditing | null; retry: (() => void) | null } {
  const params = useLocalSearchParams();
  const profileId = firstParam(params.profileId);
  const flow = firstParam(params.flow);
  const [editing, setEditing] = useState(() => findProfileEditing({ profileId, flow }));
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    // hasFailed stops a failed sync from starting over by itself. Setting it back to false runs
    // this effect again, which is how a retry works.
    if (editing !== 'unknown' || hasFailed) return;
    let isOpen = true;
    void useUserProfileStore
      .getState()
      .syncFromRemote()
      .then(() => {
        // The page was left while the sync ran, or the params changed. A late answer must not
        // navigate away from whatever is open by then.
        if (!isOpen) return;
        // The outcome is read from the store, where a null syncError counts as the server having
        // answered.
        const hasServerTold = useUserProfileStore.getState().syncError === null;
        const found = findProfileEditing({ profileId, flow }, hasServerTold);
        if (found === 'unknown') setFailed(true);
        else if (found === 'gone') leavePage();
        else setEditing(found);
      });
    return () => {
      isOpen = false;
    };
  }, [editing, hasFailed, profileId, flow]);

  // Listens only after a failure, and then does the same as the retry button. What
  // whenNetworkIsBack returns becomes the effect's cleanup.
  useEffect(() => (hasFailed ? whenNetworkIsBack(() => setFailed(false)) : undefined), [hasFailed]);

  // The answers that are strings, such as 'unknown', become null here, so the screen only ever
  // sees an editing that it can open.
  return {
    editing: typeof editing === 'string' ? null : editing,
    retry: hasFailed ? () => setFailed(false) : null,
  };
}
