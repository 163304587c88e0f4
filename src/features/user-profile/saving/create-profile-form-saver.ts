/*
 * Turns the contents of a profile form into a stored profile. A save captures the session, checks
 * the form and looks up typed places, and then takes one of two roads: a completion writes
 * straight to the server through saveOwnProfile, anything else goes through the store's queue. The
 * saver keeps the last intent and the id of an added profile between calls, which is how a
 * repeated save updates instead of adding again. Since the user can change during any wait, the
 * session is checked again before results are applied.
 */
import type { UpdateAuthProfileRequest } from '@orlavo/shared-types/auth';
import {
  createUserProfileRequestSchema,
  type UserProfile,
  type UserProfileLocation,
  type UserProfileLocationSearchItem,
} from '@orlavo/shared-types/profile';
import { hasVisibleText } from '@/core/text/visible-text';
import type { AuthGeneration } from '@/services/auth';
import { stripAvatarSignature } from '../avatar/avatar-url';
import type { ProfileEditing } from '../editor/editor-purpose';
import { buildManualLocation, toProfileLocation, type UserProfileForm } from '../editor/profile-form';
import { formatBirthTime } from '../labels/birth-date-time';
import { computeZodiacSignFromBirthDate } from '../labels/zodiac-sign';
import { findServerConfirmedPersonalProfile } from '../store/own-and-sorted';
import { toUserProfileInput, type UserProfileInput } from '../store/profile-mutations';
import type { UserProfileState } from '../store/user-profile-state';
import type { saveServerConfirmedPersonalProfileForSession } from './save-own-profile';
import type { ProfileSubmissionIntent } from './submission-attribution';

/**
 * Everything the saver needs from outside, so that it can run without the real store, network or
 * sign-in. The functions that read state are called anew when needed; a value read once would hide
 * a change of user.
 */
export interface ProfileFormSaverDependencies {
  store: () => UserProfileState;
  searchPlaces: (text: string, count: number) => Promise<UserProfileLocationSearchItem[]>;
  saveOwnProfile: typeof saveServerConfirmedPersonalProfileForSession;
  captureSession: () => AuthGeneration;
  /**
   * Given a previous intent, it may hand the same one back, which keeps repeated sends countable
   * as one. Undefined means that the save goes on without attribution.
   */
  createIntent: (previous?: ProfileSubmissionIntent) => ProfileSubmissionIntent | undefined;
  confirmSubmission: (
    intent: ProfileSubmissionIntent | undefined,
    profile: UserProfile,
    session: AuthGeneration,
  ) => void;
  signedIn: () => { userId?: string; accessToken?: string };
  updateAccount: (account: UpdateAuthProfileRequest) => Promise<unknown>;
  refreshMe: () => Promise<void>;
  reportCreated: () => void;
  forgetReadings: (profileId: string) => void;
}

export type ProfileFormProblem =
  | 'nameRequired'
  | 'nameTooLong'
  | 'genderRequired'
  | 'birthTimeRequired'
  | 'birthPlaceRequired'
  | 'currentResidenceRequired'
  | 'saveFailed';

// Nothing was saved: the user has to change something first, or to try again.
export class ProfileFormError extends Error {
  constructor(readonly problem: ProfileFormProblem) {
    // The code doubles as the message; callers should read the problem field, which is typed.
    super(problem);
  }
}

// Saves what one editor holds, as often as it takes. A repeated save continues the one before.
export function createProfileFormSaver(dependencies: ProfileFormSaverDependencies) {
  const { store } = dependencies;
  // The intent of the last own submission together with its session, so that it can be dropped
  // once that session is over.
  let attempt: { intent?: ProfileSubmissionIntent; session: AuthGeneration } | undefined;
  // The id that a save without an edited profile got from the store. While it is set, the next
  // save updates that profile.
  let addedProfileId: string | undefined;

  // A picked place wins over the text, and blank text without a place stays undefined for the
  // caller to report. Otherwise the first hit is taken, and without hits the text itself becomes
  // the address: ' Ulu Tiram ' ends up as 'Ulu Tiram'.
  async function findPlace(place: UserProfileLocation | undefined, text: string) {
    if (place || !text.trim()) return place;
    // A failed search must not stop the save, so it is treated like an empty result.
    const found = await dependencies.searchPlaces(text.trim(), 1).catch(() => []);
    return found[0] ? toProfileLocation(found[0]) : buildManualLocation(text);
  }

  // Throws a ProfileFormError at the first problem, in the order of the checks. The checks that
  // need no network come first, so a form without a name or a birth time causes no place search.
  async function toInput(form: UserProfileForm, isOwn: boolean): Promise<UserProfileInput> {
    const name = form.name.trim();
    const birthDate = form.birthDate.trim();
    const birthTime = form.birthTime.trim();
    if (!hasVisibleText(name)) throw new ProfileFormError('nameRequired');
    if (!form.gender) throw new ProfileFormError('genderRequired');
    if (!birthDate || !birthTime) throw new ProfileFormError('birthTimeRequired');
    const birthPlace = await findPlace(form.birthPlace, form.birthPlaceQuery);
    const currentResidence = await findPlace(form.currentResidence, form.currentResidenceQuery);
    if (!birthPlace) throw new ProfileFormError('birthPlaceRequired');
    if (!currentResidence) throw new ProfileFormError('currentResidenceRequired');

    // An own profile is forced to relationship 'self' and no birthday reminder, whatever the form
    // holds. For others a blank relationship becomes null. The date 1990-05-12 and the time 08:00
    // give 1990-05-12T08:00+00:00: the wall clock is kept, not converted from a time zone.
    const input: UserProfileInput = {
      name,
      relationship: isOwn ? 'self' : form.relationship.trim() || null,
      gender: form.gender,
      birthTime: formatBirthTime(birthDate, birthTime),
      birthPlace,
      currentResidence,
      specialAttention: form.specialAttention,
      birthdayReminder: !isOwn && form.birthdayReminder,
      avatarUrl: stripAvatarSignature(form.avatarUrl) ?? null,
    };
    // What the contract refuses would be refused on every road to the server.
    const { error } = createUserProfileRequestSchema.safeParse(input);
    // Only the first issue decides. An empty name was stopped above, so a refused name is reported
    // as too long, for example one of 21 letters; other refusals have no message of their own.
    if (error) {
      throw new ProfileFormError(error.issues[0]?.path[0] === 'name' ? 'nameTooLong' : 'saveFailed');
    }
    return input;
  }

  // Finds the intent that this submission continues, so that sending it again isn't counted as
  // another one. An intent still waiting in the queue for this owner goes before the one
  // remembered here, because the queue may hold a submission that this saver didn't make.
  function continueIntent(session: AuthGeneration): ProfileSubmissionIntent | undefined {
    const queued = store().pendingMutations.find(
      (mutation) =>
        mutation.type !== 'delete' &&
        mutation.ownerUserId === session.ownerUserId &&
        mutation.analysisIntent?.ownerUserId === session.ownerUserId,
    );
    const earlier = attempt?.session.isCurrent() ? attempt.intent : undefined;
    const intent = dependencies.createIntent(queued?.analysisIntent ?? earlier);
    // Remembered before anything is sent, so a save that fails later still leaves its intent to
    // the next one.
    attempt = { intent, session };
    return intent;
  }

  // Saves the own profile directly, without queueing it, and throws when the owner is missing or
  // changes on the way. The list goes into the store before the profile is selected.
  async function complete(
    input: UserProfileInput,
    session: AuthGeneration,
    intent: ProfileSubmissionIntent | undefined,
  ): Promise<boolean> {
    const { userId: ownerUserId, accessToken } = dependencies.signedIn();
    if (!ownerUserId || !accessToken) {
      throw new Error('Personal profile completion requires an authenticated owner');
    }
    // Checks both the captured session and the signed-in user. saveOwnProfile gets the same test
    // and applies it around its requests.
    const isCurrent = () => session.isCurrent() && dependencies.signedIn().userId === ownerUserId;
    const assertCurrent = () => {
      if (!isCurrent()) throw new Error('Personal profile owner changed before completion');
    };
    const { profile, profiles, submissionConfirmed, replacedProfile } = await dependencies.saveOwnProfile(
      { ownerUserId, accessToken, isCurrent },
      input,
      dependencies.reportCreated,
    );
    assertCurrent();
    // Confirmed only if this call's own write made the profile; one that was found on the server
    // doesn't count as a submission.
    if (submissionConfirmed) dependencies.confirmSubmission(intent, profile, session);
    store().convergeServerConfirmedPersonalProfile(ownerUserId, profiles);
    // The record of somebody else has become the own one: that person gets a new record.
    if (replacedProfile) void store().saveDraftToQueue({ input: toUserProfileInput(replacedProfile) });
    await dependencies.refreshMe();
    // The refresh was another wait, so the owner is checked again before the selection changes.
    assertCurrent();
    store().selectProfile(profile.id);
    dependencies.forgetReadings(profile.id);
    return true;
  }

  // Stores the change through the queue and answers false if the server refused a new profile or
  // the session ended. A failing account update or refresh throws, although the draft is stored by
  // then; the next save picks up its id.
  async function queue(
    input: UserProfileInput,
    editing: ProfileEditing,
    session: AuthGeneration,
    intent: ProfileSubmissionIntent | undefined,
  ): Promise<boolean> {
    const editedId = getEditedId(editing);
    // The order matters: the edited profile first, then the one this saver added, then an own
    // profile that has turned up in the store. Undefined asks for a new record, and only then is a
    // creation reported.
    const profileId = editedId ?? addedProfileId ?? findNewcomersId(editing, session);
    let isRefused = false;
    const profile = await store().saveDraftToQueue({
      profileId,
      input,
      analysisIntent: intent,
      onServerCreated: profileId ? undefined : dependencies.reportCreated,
      onCreateRefused: () => {
        isRefused = true;
      },
    });
    // Set before the steps that can fail, so that a retry after a failed account update sends the
    // same id. A refused profile is forgotten, for the next save has to create it again.
    if (!editedId) addedProfileId = isRefused ? undefined : profile.id;
    if (!session.isCurrent() || isRefused) return false;
    // Read before further waits, so it tells how this draft fared and not what a later sync left
    // behind.
    const isOffline = store().syncError !== null;

    if (editing.kind === 'onboarding' && editing.isNewAccount) {
      // The first ten characters are the date: 1990-05-12T08:00+00:00 gives 1990-05-12.
      const birthDate = input.birthTime.slice(0, 10);
      await dependencies.updateAccount({
        name: input.name,
        avatarUrl: input.avatarUrl ?? null,
        birthDate,
        birthTime: input.birthTime,
        gender: input.gender,
        zodiacSign: computeZodiacSignFromBirthDate(birthDate) ?? null,
        bio: null,
        nationality: null,
        language: null,
        expertise: null,
      });
    }
    store().selectProfile(profile.id);
    // Readings were computed from the birth data as it was before this save.
    dependencies.forgetReadings(profile.id);
    // The change stays queued until the next save or load; the user needn't wait for that.
    if (!isOffline) {
      await dependencies.refreshMe();
      await store().syncFromRemote();
    }
    return true;
  }

  // The list may have come, or another window saved, while a newcomer filled in the form: nobody owns two.
  function findNewcomersId({ kind }: ProfileEditing, { ownerUserId }: AuthGeneration): string | undefined {
    if (kind !== 'onboarding' || !ownerUserId) return;
    return findServerConfirmedPersonalProfile(store().profiles, ownerUserId)?.id;
  }

  // Answers whether the profile is saved. It isn't if somebody else has signed in meanwhile, or if the server
  // has refused the new profile, which the store says itself.
  return async function saveProfileForm(form: UserProfileForm, editing: ProfileEditing): Promise<boolean> {
    // Captured before the first wait, so that a change of user during the place search is noticed.
    const session = dependencies.captureSession();
    const input = await toInput(form, editing.isOwn);
    // Nothing has been sent yet, so this throws, whereas a change after the queueing is answered
    // with false.
    if (!session.isCurrent()) throw new Error('Personal profile owner changed before submission');
    // Only the first submission of an own profile carries an intent; changing an existing one, or
    // saving somebody else, does not.
    const intent = editing.isOwn && !getEditedId(editing) ? continueIntent(session) : undefined;
    return editing.kind === 'completion'
      ? complete(input, session, intent)
      : queue(input, editing, session, intent);
  };
}

/**
 * Adding and completing have no profile to start from. Onboarding may have one, and then the save
 * updates it.
 */
const getEditedId = (editing: ProfileEditing): string | undefined =>
  editing.kind === 'edit' || editing.kind === 'onboarding' ? editing.profile?.id : undefined;
