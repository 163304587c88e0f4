import type { MarketingChannel, MarketingJump } from '@orlavo/shared-types/marketing';
import type { Sandbox } from '../domain';
import { mediaUrl } from '../media';
import { campaigns } from './campaigns';

export default function marketingSwitches({ store, clock }: Sandbox) {
  return {
    offerMarketingBanner(deliveryId: string, title: string, jump: MarketingJump) {
      store.get(campaigns).items.push({
        deliveryId,
        taskId: deliveryId,
        channel: 'banner',
        content: { title, body: title, imageUrl: mediaUrl('home/banners/points.webp') },
        jump,
        createdAt: clock.iso(),
        expiresAt: null,
        isRead: false,
      });
    },
    muteMarketing(channel: MarketingChannel) {
      store.get(campaigns).mutedChannels.add(channel);
    },
    marketingEvents: () => [...store.get(campaigns).eventIds],
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof marketingSwitches> {}
}
