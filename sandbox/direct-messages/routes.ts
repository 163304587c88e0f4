import {
  acknowledgeDirectMessageReceiptRequestSchema,
  acknowledgeDirectMessageReceiptResponseSchema,
} from '@orlavo/shared-types/direct-message';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';

export default function directMessageRoutes({ api, signedIn }: Sandbox) {
  api.post('/direct-messages/send-operations/:id/received', async (c) => {
    signedIn(c);
    await read(c, acknowledgeDirectMessageReceiptRequestSchema);
    return reply(c, acknowledgeDirectMessageReceiptResponseSchema, { ok: true });
  });
}
