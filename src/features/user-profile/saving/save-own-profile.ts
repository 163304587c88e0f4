/*
 * Makes sure that the signed-in user has exactly one suitable own profile on the server. It loads
 * the list and returns an own profile if there is one; otherwise it turns the user's default
 * profile into the own one, or creates one when the list is empty. A write is confirmed by its
 * answer or, failing that, by loading the list again. The session is checked around each request,
 * so an answer for one user isn't used for the next.
 */
import type { CreateUserProfileRequest, UserProfile } from '@orlavo/shared-types/profile';
import type { ApiRequestOptions } from '@/services/api';
import { findServerConfirmedPersonalProfile, isLocalProfileId } from '../store/own-and-sorted';
import { createUserProfile, loadUserProfiles, updateUserProfile } from '../store/user-profile-service';

/**
 * The owner and token stay fixed for the whole completion, while isCurrent is asked again and
 * again.
 */
export interface ProfileCompletionSession {
  ownerUserId: string;
  accessToken: string;
  isCurrent: () => boolean;
}

export interface ServerConfirmedPersonalProfileResult {
  profile: UserProfile;
  profiles: UserProfile[];
  // Whether this call's own write made the own profile.
  submissionConfirmed: boolean;
  // Somebody else's record that stood as the default profile and has become the own one.
  replacedProfile?: UserProfile;
}

/**
 * The three requests used here, replaceable so that the completion can run against another server.
 */
interface ProfileCompletionService {
  loadUserProfiles: typeof loadUserProfiles;
  createUserProfile: typeof createUserProfile;
  updateUserProfile: typeof updateUserProfile;
}

const NOT_CONFIRMED = 'Personal profile completion was not confirmed';

/**
 * A blank owner or token counts as an ended session, like a change of user.
 */
function assertProfileCompletionSessionCurrent(session: ProfileCompletionSession): void {
  if (!session.ownerUserId.trim() || !session.accessToken.trim() || !session.isCurrent()) {
    throw new Error('Profile completion session changed');
  }
}

// Writes the signed-in user's own profile and answers only when the server's list shows it.
export async function saveServerConfirmedPersonalProfileForSession(
  session: ProfileCompletionSession,
  input: CreateUserProfileRequest,
  onCreated?: (profile: UserProfile) => void,
  service: ProfileCompletionService = { loadUserProfiles, createUserProfile, updateUserProfile },
): Promise<ServerConfirmedPersonalProfileResult> {
  // Sends the token of this session with each request, not one that another sign-in may have
  // stored meanwhile.
  const options: ApiRequestOptions = {
    headers: { Authorization: `Bearer ${session.accessToken}` },
    skipAuthRefresh: true,
  };

  // Checked before, so nothing is sent for a user who has left, and after, so a late answer isn't
  // used.
  async function inSession<T>(request: () => Promise<T>): Promise<T> {
    assertProfileCompletionSessionCurrent(session);
    const answer = await request();
    assertProfileCompletionSessionCurrent(session);
    return answer;
  }

  const findOwn = (profiles: UserProfile[]) =>
    findServerConfirmedPersonalProfile(profiles, session.ownerUserId);

  // Undefined if the list shows no own profile. What it finds is not marked as confirmed, since
  // the list can't tell whose write made it.
  async function reloadOwn(): Promise<ServerConfirmedPersonalProfileResult | undefined> {
    const profiles = await inSession(() => service.loadUserProfiles(options));
    const profile = findOwn(profiles);
    return profile && { profile, profiles, submissionConfirmed: false };
  }

  // The write may have reached the server although its answer was lost.
  async function write(
    send: () => Promise<UserProfile>,
  ): Promise<UserProfile | ServerConfirmedPersonalProfileResult> {
    try {
      return await inSession(send);
    } catch (error) {
      // An ended session takes precedence over the request's error, here and again after the
      // reload.
      assertProfileCompletionSessionCurrent(session);
      // If the reload fails too, the caller gets the error of the write, which is the one that
      // explains the failure.
      const recovered = await reloadOwn().catch(() => undefined);
      assertProfileCompletionSessionCurrent(session);
      if (recovered) return recovered;
      throw error;
    }
  }

  async function confirm(
    written: UserProfile | ServerConfirmedPersonalProfileResult,
    describe: (profile: UserProfile) => Omit<ServerConfirmedPersonalProfileResult, 'submissionConfirmed'>,
  ): Promise<ServerConfirmedPersonalProfileResult> {
    // A result recovered by write already comes from the server's list and passes through
    // unchanged.
    if ('submissionConfirmed' in written) return written;
    // The written profile is judged by the same rule as the list, by passing it as a list of one.
    if (findOwn([written])) return { ...describe(written), submissionConfirmed: true };
    const reloaded = await reloadOwn();
    if (!reloaded) throw new Error(NOT_CONFIRMED);
    return reloaded;
  }

  const profiles = await inSession(() => service.loadUserProfiles(options));
  const own = findOwn(profiles);
  // Returned without writing, so the input is not applied to a profile that exists already.
  if (own) return { profile: own, profiles, submissionConfirmed: false };

  // Reached only when no own profile was found, so this default record describes somebody else.
  // Local ids are left out because the update needs a record on the server.
  const defaultProfile = profiles.find(
    (profile) =>
      profile.defaultUserProfile && profile.userId === session.ownerUserId && !isLocalProfileId(profile.id),
  );
  if (defaultProfile) {
    const written = await write(() => service.updateUserProfile(defaultProfile.id, input, options));
    const result = await confirm(written, (profile) => ({
      profile,
      profiles: profiles.map((listed) => (listed.id === defaultProfile.id ? profile : listed)),
    }));
    // Hands back the record as it was before the update, so the caller can store that person anew.
    // It is left out if the confirmed profile has a different id, for then the default record
    // isn't the one that was returned.
    return result.profile.id === defaultProfile.id ? { ...result, replacedProfile: defaultProfile } : result;
  }
  // There are profiles, but none can be identified as the own or default one. Creating another
  // might give the user a second own profile.
  if (profiles.length > 0) throw new Error(NOT_CONFIRMED);

  const written = await write(() => service.createUserProfile(input, options));
  // The list was empty before, so the created profile is the whole list.
  const result = await confirm(written, (profile) => ({ profile, profiles: [profile] }));
  // A profile recovered after a lost answer is not reported as created.
  if (result.submissionConfirmed) notifyCreated(result.profile, onCreated);
  return result;
}

function notifyCreated(profile: UserProfile, onCreated?: (profile: UserProfile) => void): void {
  try {
    onCreated?.(profile);
  } catch {
    // The profile is saved whatever its observer makes of it.
  }
}
