/*
 * Defines the shape of the onboarding draft and report resume, and turns unknown stored values
 * back into them. Profiles pass through one canonical form, which makes comparison by text
 * possible. Stored values are checked field by field and then for consistency between the profile,
 * the frozen command and the pending edits; a failure yields null rather than an exception.
 */
import {
  type OnboardingInterest,
  onboardingInterestSchema,
  onboardingPersonalProfileRequestSchema,
} from '@orlavo/shared-types/onboarding';
import { reportTypeSchema } from '@orlavo/shared-types/report';
import type { z } from 'zod';
import { isRecord } from '@/core/is-record';

export type PersonalProfileCommand = z.output<typeof onboardingPersonalProfileRequestSchema>;
type CanonicalProfileDraft = Omit<PersonalProfileCommand, 'commandId' | 'expectedRevision'>;

/**
 * While a command is frozen, profile equals what that command carries and later changes wait in
 * pendingProfileEdits. Without a frozen command, pendingProfileEdits must be null.
 */
export interface OnboardingDraft {
  ownerUserId: string;
  interest: OnboardingInterest | null;
  profile: CanonicalProfileDraft | null;
  frozenProfileCommand: PersonalProfileCommand | null;
  pendingProfileEdits: CanonicalProfileDraft | null;
}

export interface ReportPreviewResume {
  ownerUserId: string;
  reportType: string;
}

type UnknownRecord = Record<string, unknown>;
/**
 * Owners are compared trimmed: ' u1 ' becomes 'u1', and a blank or non-string owner becomes null.
 */
const ownerOf = (value: UnknownRecord): string | null =>
  (typeof value.ownerUserId === 'string' && value.ownerUserId.trim()) || null;

export const emptyDraft = (ownerUserId: string): OnboardingDraft => ({
  ownerUserId,
  interest: null,
  profile: null,
  frozenProfileCommand: null,
  pendingProfileEdits: null,
});

/**
 * Compares serialized text, so key order matters and both sides should be canonical. Two nulls are
 * equal.
 */
export const isSameDraft = (a: CanonicalProfileDraft | null, b: CanonicalProfileDraft | null): boolean =>
  JSON.stringify(a) === JSON.stringify(b);

/**
 * Drops the query and fragment, so a.png?v=2 and a.png?v=3 count as the same picture. Text that is
 * no absolute URL makes the URL constructor throw.
 */
function canonicalizeAvatarUrl(value: unknown): string | null {
  if (value === undefined || value === null) return null;
  const url = new URL(String(value));
  if (url.protocol !== 'http:' && url.protocol !== 'https:') {
    throw new Error('Avatar URL must use http or https');
  }
  url.search = '';
  url.hash = '';
  return url.toString();
}

function withoutEnvelope(command: PersonalProfileCommand): CanonicalProfileDraft {
  const { commandId: _id, expectedRevision: _revision, ...draft } = command;
  return draft;
}

// One form for equal drafts, so that their texts can be compared.
export function canonicalizeProfileDraft(input: object): CanonicalProfileDraft {
  const fields = input as UnknownRecord;
  // The schema demands an envelope, so a fixed one is put in for parsing and removed afterwards.
  // It follows the spread in order to override any envelope fields in the input.
  return withoutEnvelope(
    onboardingPersonalProfileRequestSchema.parse({
      ...fields,
      commandId: 'onboarding-draft',
      expectedRevision: 0,
      relationship: fields.relationship ?? 'self',
      avatarUrl: canonicalizeAvatarUrl(fields.avatarUrl),
    }),
  );
}

const canonicalizeStored = (value: unknown): CanonicalProfileDraft | null => {
  if (value === null || value === undefined) return null;
  if (!isRecord(value)) throw new Error('Not a profile draft');
  return canonicalizeProfileDraft(value);
};

// A draft that fails any check is worth nothing: the user starts with an empty one.
export function parseStoredDraft(value: unknown): OnboardingDraft | null {
  if (!isRecord(value)) return null;
  const ownerUserId = ownerOf(value);
  // A null profile is a valid empty draft; a missing one is not.
  if (!ownerUserId || value.profile === undefined) return null;
  try {
    if (value.interest !== null) onboardingInterestSchema.parse(value.interest);
    const profile = canonicalizeStored(value.profile);
    const pendingProfileEdits = canonicalizeStored(value.pendingProfileEdits);
    const frozenProfileCommand =
      value.frozenProfileCommand === null
        ? null
        : onboardingPersonalProfileRequestSchema.parse(value.frozenProfileCommand);
    // The frozen command goes through the same canonical form before comparing, or a query in its
    // avatar URL alone would make it differ from the profile.
    const isConsistent = frozenProfileCommand
      ? isSameDraft(profile, canonicalizeProfileDraft(withoutEnvelope(frozenProfileCommand)))
      : pendingProfileEdits === null;
    // The interest is asked for again after a restart.
    return isConsistent
      ? { ownerUserId, interest: null, profile, frozenProfileCommand, pendingProfileEdits }
      : null;
  } catch {
    return null;
  }
}

/**
 * Also validates new input for the store's setReportPreviewResume, which turns a null from here
 * into an error.
 */
export function parseReportPreviewResume(value: unknown): ReportPreviewResume | null {
  if (!isRecord(value)) return null;
  const ownerUserId = ownerOf(value);
  const reportType = reportTypeSchema.safeParse(value.reportType);
  return ownerUserId && reportType.success ? { ownerUserId, reportType: reportType.data } : null;
}
