import { useCallback, useState } from 'react';
import { getShownQuestions, reshuffleQuestions } from './suggested-questions';
import { useSuggestedQuestionRotation } from './use-suggested-question-rotation';

interface SuggestionInputs {
  candidates: readonly string[];
  /** Somebody sees them, and may choose one. */
  isActive: boolean;
  scopeKey: string;
}

/** The questions that an empty conversation offers, a few at a time. */
export function useSuggestedQuestions({ candidates, isActive, scopeKey }: SuggestionInputs) {
  const [order, setOrder] = useState<readonly string[]>([]);
  const questions = arrange(candidates, order);
  const onRefresh = useCallback(
    () => setOrder((now) => reshuffleQuestions(arrange(candidates, now))),
    [candidates],
  );
  const enabled = isActive && candidates.length > 1;
  const refresh = useSuggestedQuestionRotation({ enabled, scopeKey, onRefresh });
  return { questions: getShownQuestions(questions), refresh };
}

/** In the order of the last shuffle, as long as they are still the same questions. */
const arrange = (candidates: readonly string[], order: readonly string[]) =>
  order.length === candidates.length && order.every((question) => candidates.includes(question))
    ? order
    : candidates;
