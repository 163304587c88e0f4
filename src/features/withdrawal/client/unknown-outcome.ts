import { getErrorStatus } from '@/core/failure';

/** No answer, the server's own fault, or an answer that can't be read: the money may be on its way. */
export const isOutcomeUnknown = (error: unknown) => (getErrorStatus(error) ?? 500) >= 500;
