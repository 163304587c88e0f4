/*
 * Runs the profile editor: it holds the form, saves it and keeps the reason when a save fails. The
 * form starts from the profile being edited, from what a newcomer had filled in before, or from
 * the account. An edit clears the last refusal, and so does a new attempt to save. When a
 * newcomer's save got no answer, it waits for the network and then tries again if the page is
 * still in view.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { getErrorStatus, getServerMessage } from '@/core/failure';
import { whenNetworkIsBack } from '@/core/follow-network';
import { useTranslation } from '@/i18n';
import { captureAuthGeneration } from '@/services/auth';
import { useAuthStore } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { ProfileFormError, type ProfileFormProblem } from '../saving/create-profile-form-saver';
import { openProfileFormSaver } from '../saving/profile-form-saver';
import type { ProfileEditing } from './editor-purpose';
import { createEmptyForm, profileToForm, type UserProfileForm } from './profile-form';
import { isOfferedRelationship } from './relationship-options';

// A newcomer may go back to the first step, and finds here what they had filled in.
let newcomersForm: UserProfileForm | null = null;
// The variable outlives the screen, so without this the next person to sign in would find the
// previous one's details.
onSignOut(() => {
  newcomersForm = null;
});

interface Refusal {
  text: string;
  problem?: ProfileFormProblem;
  // The store sends the newcomer's profile when the network is back, and so the rest of the save follows by itself.
  endsWithNetwork?: boolean;
}

/**
 * `editing` fills the form on the first render only. A later change of it reaches the save and the
 * error texts, but not the fields.
 */
export function useProfileEditor(editing: ProfileEditing, onSaved: () => void) {
  const { t } = useTranslation('profile');
  const [form, setForm] = useState(() => startForm(editing));
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  const [saveForm] = useState(openProfileFormSaver);
  const page = useNavigation();

  // Problems of the form itself come first, since they have their own text and name the field.
  // Other errors get the server's words if there are any, and the general text if not.
  function describe(error: unknown): Refusal {
    if (error instanceof ProfileFormError) {
      return { text: t(`editProfile.errors.${error.problem}`), problem: error.problem };
    }
    // Gives false for a completion, which then falls through to the general text just as empty
    // words do.
    const words = editing.kind !== 'completion' && getServerMessage(error);
    return {
      text: words || t('editProfile.errors.saveFailed'),
      endsWithNetwork: editing.kind === 'onboarding' && getErrorStatus(error) === undefined,
    };
  }

  useEffect(() => {
    if (editing.kind === 'onboarding') newcomersForm = form;
  }, [editing, form]);

  const saving = useAsyncSingleFlight(async () => {
    setRefusal(null);
    // Taken before the wait, so that a failure can be told apart from one that belongs to a
    // session since ended.
    const session = captureAuthGeneration();
    try {
      const isSaved = await saveForm(form, editing);
      // Whoever has gone elsewhere meanwhile stays there.
      if (isSaved && page.isFocused()) onSaved();
    } catch (error) {
      const reason = describe(error);
      setRefusal(reason);
      // On the page the refusal itself tells what happened. Elsewhere a toast has to, unless the
      // user has signed out meanwhile.
      if (!page.isFocused() && session.isCurrent()) showErrorToast(reason.text);
    }
  });

  // Taken out as a plain value so that the effect depends on it alone. A new attempt clears the
  // refusal and with it the waiting, and another failure without an answer starts it again.
  const endsWithNetwork = refusal?.endsWithNetwork;
  useEffect(() => {
    if (!endsWithNetwork) return;
    return whenNetworkIsBack(() => {
      if (page.isFocused()) void saving.run();
      else setRefusal(null);
    });
  }, [endsWithNetwork, page, saving.run]);

  return {
    form,
    refusal,
    change: (change: Partial<UserProfileForm>) => {
      // The updater form lets several changes in one go build on each other instead of on the form
      // of the last render.
      setForm((current) => {
        const next = { ...current, ...change };
        // Checked on the merged form, as the new date decides. 'Partner' with a minor's date
        // becomes empty, while emptying the date leaves the relationship alone.
        return change.birthDate ? withFittingRelationship(next) : next;
      });
      setRefusal(null);
    },
    save: saving.run,
    isSaving: saving.isRunning,
  };
}

const withFittingRelationship = (form: UserProfileForm): UserProfileForm =>
  isOfferedRelationship(form.relationship, form.birthDate) ? form : { ...form, relationship: '' };

function startForm(editing: ProfileEditing): UserProfileForm {
  // A profile that exists wins over the newcomer's kept form.
  if (editing.kind !== 'add' && editing.profile) return profileToForm(editing.profile);
  if (editing.kind === 'onboarding' && newcomersForm) return newcomersForm;
  const user = editing.isOwn ? useAuthStore.getState().authSession?.user : undefined;
  // Who signed in by phone has never told a name: the account's own is made up.
  return createEmptyForm({ name: user?.provider === 'phone' ? '' : user?.name, avatarUrl: user?.avatarUrl });
}
