/*
 * Turns down requests for a debug report with a 403.
 */
import { reportDocumentDebugCreateRequestSchema } from '@orlavo/shared-types/report';
import { read } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';

export default function reportDebugRoutes({ api, signedIn }: Sandbox) {
  // No report is written that wasn't bought.
  api.post('/report-documents/debug', async (c) => {
    // Sign-in and body are read before the refusal, so an error from either of them comes first.
    signedIn(c);
    await read(c, reportDocumentDebugCreateRequestSchema);
    throw new Refusal(403, 'REPORT_DEBUG_UNAVAILABLE', 'Report debug generation is unavailable');
  });
}
