/*
 * Runs the room's audience through a greeter that is made once per mount, again whenever the
 * audience, the viewer, the owner or `isKnown` changes. This happens in an effect, so the first
 * render has no greetings yet.
 */
import { useEffect, useState } from 'react';
import { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';
import type { LiveRoomNotice } from '@/features/live-kit/chat/notices';
import { type Audience, createGreeter } from './create-greeter';

interface GreetingOptions extends Omit<Audience, 'people'> {
  liveID: string;
}

/** What the chat says to those who come in. */
export function useGreetings({ liveID, self, ownerID, isKnown }: GreetingOptions): readonly LiveRoomNotice[] {
  const { audienceList: people } = useLiveAudienceState(liveID);
  const [greet] = useState(createGreeter);
  const [greetings, setGreetings] = useState<readonly LiveRoomNotice[]>([]);
  useEffect(
    () => setGreetings(greet({ self, ownerID, people, isKnown })),
    [greet, self, ownerID, people, isKnown],
  );
  return greetings;
}
