/*
 * Keeps the edits of the profile form apart from the record and saves the two together. Each
 * render lays the held changes over formOf's result; save sends that as an update and leaves the
 * page when nothing was changed meanwhile. Upload and save failures are kept separately, and the
 * next edit clears both.
 */
import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { ApiError } from '@/services/api';
import { captureAuthGeneration } from '@/services/auth';
import type { Me } from '@/services/me';
import { useAuthStore } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { useLeaveWhenDone } from '@/ui/page/go-back';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { useMeIdentityStore } from '../switch-identity/me-identity.store';
import { formOf, type MyInfoForm, toProfileUpdate } from './my-info-form';
import { saveMyInfo } from './save-my-info';
import { useAvatarChoice } from './use-avatar-choice';

export function useMyInfoEditor(me: Me) {
  const { t } = useTranslation('profile');
  const navigation = useNavigation();
  const leave = useLeaveWhenDone('/(tabs)/profile');
  const sessionAvatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl);
  const prefersMasterView = useMeIdentityStore((state) => state.preferredMeViewForMaster === 'master');
  // An approved master who views the page as a user doesn't get the field; toProfileUpdate then
  // sends the record's expertise.
  const canEditExpertise = me.masterStatus === 'approved' && prefersMasterView;

  // Only what was changed here is held: a record that arrives later fills in the rest.
  const [changes, setChanges] = useState<Partial<MyInfoForm>>({});
  const form = { ...formOf(me, sessionAvatarUrl), ...changes };
  // A running save still sees the changes of the render that started it. The ref shows it the
  // newest, and since each edit makes a new object, comparing the two tells whether anything was
  // edited.
  const latestChanges = useRef(changes);
  latestChanges.current = changes;
  const [saveError, setSaveError] = useState<string | null>(null);

  // The picture's address goes through change like a typed edit, so an upload that ends during a
  // save also keeps the page open.
  const avatar = useAvatarChoice((avatarUrl) => change({ avatarUrl }));

  function change(values: Partial<MyInfoForm>) {
    setSaveError(null);
    avatar.forgetFailure();
    setChanges((held) => ({ ...held, ...values }));
  }

  const save = useAsyncSingleFlight(async () => {
    // Taken before the wait, so that a failure that comes after signing out raises no toast.
    const { isCurrent } = captureAuthGeneration();
    setSaveError(null);
    try {
      const isSaved = await saveMyInfo(toProfileUpdate(form, me, canEditExpertise), me);
      // Whoever has gone on writing meanwhile isn't done.
      if (isSaved && latestChanges.current === changes) leave();
    } catch (error) {
      const message = messageFromServer(error) ?? t('editMyInfo.errors.saveFailed');
      setSaveError(message);
      // Whoever has left the page while it saved would take the change for done.
      if (isCurrent() && !navigation.isFocused()) showErrorToast(message);
    }
  });

  return {
    form,
    change,
    canEditExpertise,
    avatar,
    save: save.run,
    isSaving: save.isRunning,
    errors: [avatar.failure && t(`editMyInfo.errors.${avatar.failure}`), saveError].filter(
      (error) => typeof error === 'string',
    ),
  };
}

// What else an error says is for developers.
function messageFromServer(error: unknown): string | undefined {
  const body = error instanceof ApiError ? (error.data as { message?: unknown } | undefined) : undefined;
  // A blank message counts as none, and the translated one is shown instead.
  return typeof body?.message === 'string' && body.message.trim() ? body.message : undefined;
}
