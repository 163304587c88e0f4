import { createContext, use } from 'react';
import type { ChatDialogueSession } from '../../../dialogue/session/types';

/** What stands in the composer, and its button. It changes with every letter, and only the composer renders itself again for that. */
type ComposerDraft = Pick<ChatDialogueSession, 'inputValue' | 'inputHeight' | 'isStreaming'>;

const DraftContext = createContext<ComposerDraft>({ inputValue: '', inputHeight: 0, isStreaming: false });

export const ComposerDraftProvider = DraftContext.Provider;
export const useComposerDraft = (): ComposerDraft => use(DraftContext);
