import type { CommunityRegion } from '@orlavo/shared-types/community';
import type { Sandbox } from '../domain';
import { revisions } from './groups';

export default function communitySwitches({ store }: Sandbox) {
  return {
    /** Gives a region a poster with a new QR code, or with null takes its poster down. */
    publishCommunity(region: CommunityRegion, revision: number | null) {
      store.get(revisions)[region] = revision;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof communitySwitches> {}
}
