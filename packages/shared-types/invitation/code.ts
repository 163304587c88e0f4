import { z } from 'zod';
import { trimmedText } from '../common';

/** Whether a user who is signing in may still enter a friend's code. */
export const inviteCodeEligibilitySchema = z.enum(['eligible', 'locked']);
export type InviteCodeEligibility = z.infer<typeof inviteCodeEligibilitySchema>;

/** Four digits, or a mix of letters and digits without the look-alikes I, O, 0 and 1. */
const CODE_PATTERN = /^(?:[0-9]{4}|(?=.*[A-Z])(?=.*[2-9])[A-HJ-NP-Z2-9]{4})$/;

export const invitationCodeSchema = z.string().trim().toUpperCase().regex(CODE_PATTERN);

/** A code as somebody types it; the server judges it. */
export const invitationCodeInputSchema = trimmedText(1, 512);
