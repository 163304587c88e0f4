import { chatFortuneModeSchema } from '@orlavo/shared-types/chat';
import { z } from 'zod';
import { create } from 'zustand';
import { onSignOut } from '@/store/sign-out-steps';

const MAX_QUESTION_LENGTH = 160;
const QUESTIONS_PER_SET = 3;

const chatLaunchIntentSchema = z.strictObject({
  question: z.string().trim().min(1).max(MAX_QUESTION_LENGTH),
  fortuneMode: chatFortuneModeSchema,
  /** Whom the question is about. */
  profileId: z.string().trim().min(1),
  /** The set of questions it was picked from, and its place there. */
  generationId: z.uuid(),
  questionIndex: z
    .int()
    .min(0)
    .max(QUESTIONS_PER_SET - 1),
  createdAt: z.int().min(0),
});

/** A question that another screen hands to the characters. */
export type ChatLaunchIntent = z.infer<typeof chatLaunchIntentSchema>;

export const useChatLaunchIntentStore = create<{ intent: ChatLaunchIntent | null }>(() => ({ intent: null }));

export function setChatLaunchIntent(intent: ChatLaunchIntent): void {
  useChatLaunchIntentStore.setState({ intent: chatLaunchIntentSchema.parse(intent) });
}

/** Gives the question once. Of a profile that isn't among the available ones, it stays for later. */
export function consumeChatLaunchIntent({
  availableProfileIds,
}: {
  availableProfileIds?: readonly string[];
} = {}): ChatLaunchIntent | null {
  const { intent } = useChatLaunchIntentStore.getState();
  if (!intent || availableProfileIds?.includes(intent.profileId) === false) return null;
  useChatLaunchIntentStore.setState({ intent: null });
  return intent;
}

onSignOut(() => consumeChatLaunchIntent());
