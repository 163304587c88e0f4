/*
 * Holds the current user's onboarding draft and report resume, and saves both in a session record.
 * Values read from the record stay aside until a call names their owner, and then move into the
 * live state. A profile is drafted, frozen into a command for sending, and resolved with the
 * outcome; edits made in between are kept apart from the frozen content. Most writes are skipped
 * when nothing has changed, which spares subscribers and the record.
 */
import {
  type OnboardingBusinessError,
  type OnboardingInterest,
  onboardingInterestSchema,
  onboardingPersonalProfileRequestSchema,
} from '@orlavo/shared-types/onboarding';
import { create } from 'zustand';
import { fieldsOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import {
  canonicalizeProfileDraft,
  emptyDraft,
  isSameDraft,
  type OnboardingDraft,
  type PersonalProfileCommand,
  parseReportPreviewResume,
  parseStoredDraft,
  type ReportPreviewResume,
} from './onboarding-draft-record';

/**
 * The outcome 'unknown' means it is not settled whether the command took effect, so the draft is
 * kept.
 */
export type ProfileCommandResult =
  { outcome: 'confirmed' | 'unknown' } | { outcome: 'refused'; error: OnboardingBusinessError };

interface LiveState {
  draft: OnboardingDraft | null;
  reportPreviewResume: ReportPreviewResume | null;
}

interface OnboardingDraftState extends LiveState {
  synchronizeOwner: (userId: string | null) => void;
  setReportPreviewResume: (ownerUserId: string, reportType: string) => void;
  clearReportPreviewResume: (ownerUserId: string) => void;
  setInterest: (ownerUserId: string, interest: OnboardingInterest) => void;
  setProfileDraft: (ownerUserId: string, input: object) => void;
  freezeProfileCommand: (
    ownerUserId: string,
    envelope: Pick<PersonalProfileCommand, 'commandId' | 'expectedRevision'>,
  ) => PersonalProfileCommand;
  resolveProfileCommand: (ownerUserId: string, result: ProfileCommandResult) => void;
  clearForUser: (ownerUserId: string) => void;
  clearAll: () => void;
}

const record = storedRecord({
  key: 'onboarding-draft.store',
  lifetime: 'session',
  version: 0,
  read: fieldsOf<LiveState>({ draft: parseStoredDraft, reportPreviewResume: parseReportPreviewResume }),
});

const RETAINED_CONFLICT_STAGES = ['interest_selection', 'profile_entry'];
const CLEARING_CODES = ['ONBOARDING_PROFILE_PAYLOAD_CONFLICT', 'ONBOARDING_NOT_ELIGIBLE'];

/**
 * Tells whether a result ends the draft. A confirmed one does and an unknown one doesn't. A state
 * conflict keeps the draft while the server is still at one of the two early stages; other
 * refusals clear it only for the listed codes.
 */
function clearsDraft(result: ProfileCommandResult): boolean {
  if (result.outcome !== 'refused') return result.outcome === 'confirmed';
  const { error } = result;
  if (error.code === 'ONBOARDING_STATE_CONFLICT') {
    return !RETAINED_CONFLICT_STAGES.includes(error.details.state.stage);
  }
  return CLEARING_CODES.includes(error.code);
}

// What onboarding has gathered before the server holds it. Stored records wait aside until
// the user they belong to shows up.
export const useOnboardingDraftStore = create<OnboardingDraftState>((set, get) => {
  let aside = record.get();
  record.subscribe(() => {
    aside = record.get();
  });
  // Undefined means that no owner has been set yet. It differs from null, so even a first
  // synchronizeOwner(null) runs.
  let synchronizedOwner: string | null | undefined;

  // Saves both live fields even if the change names one, because the record holds them as a pair.
  function write(change: Partial<LiveState>) {
    set(change);
    const { draft, reportPreviewResume } = get();
    record.set({ draft, reportPreviewResume });
  }

  // Prefers the live draft over the one aside, and otherwise makes a new empty one. The live draft
  // comes back as the same object, so callers can detect an adopted or new draft by reference.
  function resolveDraft(userId: string): OnboardingDraft {
    const ownerUserId = userId.trim();
    if (!ownerUserId) throw new Error('Onboarding draft owner is required');
    const owned = [get().draft, aside.draft].find((draft) => draft?.ownerUserId === ownerUserId);
    return owned ?? emptyDraft(ownerUserId);
  }

  const resolveResume = (userId: string) =>
    [get().reportPreviewResume, aside.reportPreviewResume].find(
      (resume) => resume?.ownerUserId === userId.trim(),
    ) ?? null;

  // Takes the draft out of aside without writing it. The caller must write it if it isn't the live
  // object already, or it would be lost.
  function adoptDraft(ownerUserId: string): OnboardingDraft {
    const draft = resolveDraft(ownerUserId);
    aside = { ...aside, draft: null };
    synchronizedOwner = draft.ownerUserId;
    return draft;
  }

  return {
    draft: null,
    reportPreviewResume: null,

    synchronizeOwner: (userId) => {
      if (userId === synchronizedOwner) return;
      // Both values are resolved before aside is emptied, since they may come from there. A blank
      // user id throws here, before any state has changed.
      const draft = userId === null ? null : resolveDraft(userId);
      const reportPreviewResume = userId === null ? null : resolveResume(userId);
      synchronizedOwner = userId;
      aside = { draft: null, reportPreviewResume: null };
      if (draft !== get().draft || reportPreviewResume !== get().reportPreviewResume) {
        write({ draft, reportPreviewResume });
      }
    },

    setReportPreviewResume: (ownerUserId, reportType) => {
      const resume = parseReportPreviewResume({ ownerUserId, reportType });
      if (!resume) throw new Error('Onboarding report preview resume is invalid');
      const live = get().reportPreviewResume;
      // Setting the same resume again neither notifies subscribers nor touches the record.
      if (live?.ownerUserId === resume.ownerUserId && live.reportType === resume.reportType) return;
      synchronizedOwner = resume.ownerUserId;
      aside = { ...aside, reportPreviewResume: null };
      write({ reportPreviewResume: resume });
    },

    clearReportPreviewResume: (ownerUserId) => {
      if (!resolveResume(ownerUserId)) return;
      aside = { ...aside, reportPreviewResume: null };
      if (get().reportPreviewResume?.ownerUserId === ownerUserId.trim()) write({ reportPreviewResume: null });
    },

    setInterest: (ownerUserId, value) => {
      // Parsed first, so an invalid interest throws before the draft is adopted.
      const interest = onboardingInterestSchema.parse(value);
      const draft = adoptDraft(ownerUserId);
      if (draft !== get().draft || draft.interest !== interest) write({ draft: { ...draft, interest } });
    },

    setProfileDraft: (ownerUserId, input) => {
      const profile = canonicalizeProfileDraft(input);
      const draft = adoptDraft(ownerUserId);
      // A frozen command may already be on its way, so its profile stays as it is and new input
      // becomes pending. If the user edits A to B and then back to A, the pending edits return to
      // null.
      const next = draft.frozenProfileCommand
        ? { ...draft, pendingProfileEdits: isSameDraft(draft.profile, profile) ? null : profile }
        : { ...draft, profile };
      const isUnchanged =
        draft === get().draft &&
        isSameDraft(draft.profile, next.profile) &&
        isSameDraft(draft.pendingProfileEdits, next.pendingProfileEdits);
      if (!isUnchanged) write({ draft: next });
    },

    // Returns the existing frozen command if there is one, ignoring the new envelope: freezing
    // with id 'a' and then 'b' gives 'a' both times. A retry thus repeats the same command.
    freezeProfileCommand: (ownerUserId, { commandId, expectedRevision }) => {
      const draft = adoptDraft(ownerUserId);
      // adoptDraft has already emptied aside, so the draft must be live before the early return or
      // the throw below.
      if (draft !== get().draft) write({ draft });
      if (draft.frozenProfileCommand) return draft.frozenProfileCommand;
      if (!draft.profile) throw new Error('Onboarding profile draft is required');
      const frozenProfileCommand = onboardingPersonalProfileRequestSchema.parse({
        ...draft.profile,
        commandId,
        expectedRevision,
      });
      write({ draft: { ...draft, frozenProfileCommand } });
      return frozenProfileCommand;
    },

    resolveProfileCommand: (ownerUserId, result) => {
      const { draft } = get();
      // A late result for another user, or for a draft without a frozen command, changes nothing.
      if (draft?.ownerUserId !== ownerUserId.trim() || !draft.frozenProfileCommand) return;
      if (clearsDraft(result)) write({ draft: null });
    },

    clearForUser: (userId) => {
      const ownerUserId = userId.trim();
      const { draft, reportPreviewResume } = get();
      const records = [draft, reportPreviewResume, aside.draft, aside.reportPreviewResume];
      // Without a record of this user nothing is touched, so a late call cannot wipe what belongs
      // to somebody else alone.
      if (!records.some((held) => held?.ownerUserId === ownerUserId)) return;
      aside = { draft: null, reportPreviewResume: null };
      // Forgetting the owner lets the next synchronizeOwner for the same user run in full instead
      // of returning early.
      synchronizedOwner = null;
      write({
        draft: null,
        reportPreviewResume: reportPreviewResume?.ownerUserId === ownerUserId ? null : reportPreviewResume,
      });
    },

    clearAll: () => {
      const { draft, reportPreviewResume } = get();
      if (!draft && !reportPreviewResume && !aside.draft && !aside.reportPreviewResume) return;
      aside = { draft: null, reportPreviewResume: null };
      synchronizedOwner = null;
      write({ draft: null, reportPreviewResume: null });
    },
  };
});
