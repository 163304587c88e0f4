/*
 * Defines two records for a chat message and the attribute keys that go with them: one binds the
 * message to its consultation, the other carries the people and the kind of analysis. Both accept
 * only version 1. The context is checked field by field first; then the analysis mode decides how
 * many people it needs, and the ids are held against the profiles.
 */
import { z } from 'zod';
import {
  chatBaziAnalysisModes,
  chatZodiacAnalysisModes,
  getChatAnalysisProfileCount,
} from '../chat/analysis-modes';
import { positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { userProfileSchema } from '../profile';

export const TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY = 'masterChatBinding';
export const MASTER_CHAT_MESSAGE_CONTEXT_ATTRIBUTE_KEY = 'masterChatContext';

/** Ties a message to its consultation. */
export const tencentMasterChatMessageBindingSchema = z.strictObject({
  version: z.literal(1),
  sessionId: z.uuid(),
  generation: positiveIntSchema,
  clientMessageId: z.uuid(),
});
export type TencentMasterChatMessageBinding = z.infer<typeof tencentMasterChatMessageBindingSchema>;

/** The chart and the people that a message is about. */
export const masterChatMessageContextSchema = z
  .object({
    version: z.literal(1),
    analysisMode: z.enum([...chatBaziAnalysisModes, ...chatZodiacAnalysisModes]),
    profileIds: z.array(trimmedText()).min(1).max(2),
    profiles: z.array(userProfileSchema).min(1).max(2),
    sentAt: utcDateTimeSchema,
  })
  .superRefine(({ analysisMode, profileIds, profiles }, context) => {
    // Adds an issue without stopping, so one parse can report several problems, in the order of
    // the checks below.
    const refuse = (field: string, message: string) =>
      context.addIssue({ code: 'custom', path: [field], message });
    const count = getChatAnalysisProfileCount(analysisMode);
    // Fits the message to the count: 2 gives 'profileIds', 1 gives 'profileId'.
    const plural = count === 2 ? 's' : '';
    if (profileIds.length !== count) {
      refuse('profileIds', `${analysisMode} mode requires exactly ${count} profileId${plural}`);
    }
    if (profiles.length !== count) {
      refuse('profiles', `${analysisMode} mode requires exactly ${count} profile${plural}`);
    }
    // ['a', 'a'] has the right length for a pair, but its set has size 1, so the count check alone
    // would let it through.
    if (new Set(profileIds).size < profileIds.length) {
      refuse('profileIds', 'profileIds must not contain duplicates');
    }
    // The lengths are compared first because `some` walks only the profiles: with ids ['a', 'b']
    // and the single profile 'a' it would find no mismatch.
    if (profiles.length !== profileIds.length || profiles.some(({ id }, index) => id !== profileIds[index])) {
      refuse('profileIds', 'profileIds must match profiles by order');
    }
  });
export type MasterChatMessageContext = z.infer<typeof masterChatMessageContextSchema>;
