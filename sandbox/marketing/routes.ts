import {
  MARKETING_CHANNELS,
  marketingContentChannelSchema,
  marketingContentEventResponseSchema,
  marketingContentEventSchema,
  marketingContentListResponseSchema,
  marketingPreferencesResponseSchema,
} from '@orlavo/shared-types/marketing';
import { z } from 'zod';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { campaigns } from './campaigns';

export default function marketingRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/marketing/preferences', (c) => {
    signedIn(c);
    const { mutedChannels } = store.get(campaigns);
    const preferences = MARKETING_CHANNELS.map((channel) => ({
      channel,
      enabled: !mutedChannels.has(channel),
      version: 0,
      updatedAt: null,
    }));
    return reply(c, marketingPreferencesResponseSchema, { preferences });
  });

  api.get('/marketing/content', (c) => {
    signedIn(c);
    const { channel } = readQuery(c, z.object({ channel: marketingContentChannelSchema }));
    const items = store.get(campaigns).items.filter((item) => item.channel === channel);
    return reply(c, marketingContentListResponseSchema, { items });
  });

  api.post('/marketing/content/:deliveryId/events', async (c) => {
    signedIn(c);
    const { eventId } = await read(c, marketingContentEventSchema);
    const { eventIds } = store.get(campaigns);
    const recorded = !eventIds.has(eventId);
    eventIds.add(eventId);
    return reply(c, marketingContentEventResponseSchema, { recorded });
  });
}
