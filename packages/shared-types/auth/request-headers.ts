/*
 * Checks the two optional ids that correlate requests and passes on their header names from the
 * constants.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

export { AUTH_FLOW_ID_HEADER, REQUEST_ID_HEADER } from '../auth-constants';

export const authRequestCorrelationHeadersSchema = z.object({
  authFlowId: trimmedText(1, 128).optional(),
  requestId: trimmedText(1, 128).optional(),
});
export type AuthRequestCorrelationHeaders = z.infer<typeof authRequestCorrelationHeadersSchema>;
