import type { LiveStreamingCapabilitiesResponse } from '@orlavo/shared-types/live-streaming';
import type { Sandbox } from '../../domain';
import { knownPerson } from '../../people/people';
import { specialCapabilities } from './access';

export default function liveSessionSwitches({ store }: Sandbox) {
  return {
    /** What this person may do with live rooms, and with the chat's login. `{}` allows everything again. */
    setLiveCapabilities(phoneNumber: string, capabilities: Partial<LiveStreamingCapabilitiesResponse>) {
      store.get(specialCapabilities).set(knownPerson(store, phoneNumber).id, capabilities);
    },
  };
}

declare module '../../domain' {
  interface Switches extends ReturnType<typeof liveSessionSwitches> {}
}
