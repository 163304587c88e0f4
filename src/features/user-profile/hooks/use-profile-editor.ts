/*
 * Holds the form of the profile editor, saves it and then leaves the page by itself. What the
 * target says decides the starting form, the wording of errors and whether the input is kept for a
 * newcomer. The save answers with where to go next, and that is followed only while the editor is
 * still mounted.
 */
import { router } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { ApiError } from '@/services/api';
import { useAuthStore } from '@/store/auth.store';
import { onSignOut } from '@/store/sign-out-steps';
import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';
import {
  type AfterSave,
  ProfileFormError,
  type ProfileFormProblem,
} from '../services/create-profile-form-saver';
import type { ProfileEditorTarget } from '../services/profile-editor-target';
import { openProfileFormSaver } from '../services/profile-form-saver';
import { leavePage } from '../utils/leave-page';
import { createEmptyForm, profileToForm, type UserProfileForm } from '../utils/profile-form';
import { isOfferedRelationship } from '../utils/relationship-options';

// A newcomer may go back to the first step, and finds here what they had filled in.
let newcomersForm: UserProfileForm | null = null;
// Kept outside the component, the form would otherwise pass from one account to the next.
onSignOut(() => {
  newcomersForm = null;
});

interface Refusal {
  text: string;
  problem?: ProfileFormProblem;
}

export function useProfileEditor(target: ProfileEditorTarget) {
  const { t } = useTranslation('profile');
  const [form, setForm] = useState(() => startForm(target));
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  // The saver is opened once, through the state's initialiser, and the same one serves every
  // attempt of this editor.
  const [saveForm] = useState(openProfileFormSaver);
  // A ref, because the save reads it after waiting, when a value from its own render would be out
  // of date.
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again here and not only at the start, since React's strict mode runs the cleanup once
    // and then the effect anew in development.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function describe(error: unknown): Refusal {
    if (error instanceof ProfileFormError) {
      return { text: t(`editProfile.errors.${error.problem}`), problem: error.problem };
    }
    // A server that answers says in its own words what is wrong.
    const hasWords = error instanceof Error && error.message && target.flow !== 'profile-completion';
    // Without a status there was no answer, so the message isn't the server's and the general text
    // is shown. An error with status 409 and a message shows that message.
    const hasNoAnswer = error instanceof ApiError && error.status === undefined;
    return { text: hasWords && !hasNoAnswer ? error.message : t('editProfile.errors.saveFailed') };
  }

  // Runs after each change, so the kept form is current whenever the newcomer steps back.
  useEffect(() => {
    if (target.flow === 'onboarding') newcomersForm = form;
  }, [target, form]);

  const saving = useAsyncSingleFlight(async () => {
    setRefusal(null);
    try {
      const next = await saveForm(form, target);
      // An empty answer leaves the user on the page with the form as it is.
      if (next && isOpen.current) leave(next, target.reportType);
    } catch (error) {
      // The form isn't touched, so the user can correct it and save again.
      setRefusal(describe(error));
    }
  });

  return {
    form,
    refusal,
    change: (change: Partial<UserProfileForm>) => {
      setForm((current) => {
        const next = { ...current, ...change };
        // Only a new date can make the relationship unfit, so other changes skip the check.
        return change.birthDate ? withFittingRelationship(next) : next;
      });
      // The refusal was about the form before this change.
      setRefusal(null);
    },
    save: saving.run,
    isSaving: saving.isRunning,
  };
}

/**
 * Gives back the same object when nothing has to be cleared.
 */
const withFittingRelationship = (form: UserProfileForm): UserProfileForm =>
  isOfferedRelationship(form.relationship, form.birthDate) ? form : { ...form, relationship: '' };

/**
 * Tries the sources in order: the profile, the newcomer's kept form, the account. For somebody
 * else's profile the account isn't asked, so name and picture start empty.
 */
function startForm({ profile, isOwnProfile, flow }: ProfileEditorTarget): UserProfileForm {
  if (profile) return profileToForm(profile);
  if (flow === 'onboarding' && newcomersForm) return newcomersForm;
  const user = isOwnProfile ? useAuthStore.getState().authSession?.user : undefined;
  // Who signed in by phone has never told a name: the account's own is made up.
  return createEmptyForm({ name: user?.provider === 'phone' ? '' : user?.name, avatarUrl: user?.avatarUrl });
}

/**
 * Replacing takes the editor out of the history, so going back from the next page doesn't reopen
 * it. Any answer but the two named here goes to `leavePage`.
 */
function leave(next: AfterSave, reportType: string | undefined): void {
  if (next === 'report-preview') {
    router.replace({ pathname: '/report-preview', params: { flow: 'onboarding', reportType } });
  } else if (next === 'home') router.replace('/(tabs)');
  else leavePage();
}
