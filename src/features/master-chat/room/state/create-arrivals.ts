import { systemClock } from '@/core/time/clock';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import type { Connection } from './room-state';

const GATHER_MS = 100;

/** A message shows at once. Those on its heels are drawn together. `show` tells whether anything was new. */
export function createArrivals(show: (messages: TencentChatMessage[], made: Connection) => boolean) {
  let gathered: TencentChatMessage[] | null = null;
  let stopGathering = () => {};

  function receive(messages: TencentChatMessage[], made: Connection) {
    if (gathered) return void gathered.push(...messages);
    if (!show(messages, made)) return;
    const following: TencentChatMessage[] = [];
    gathered = following;
    stopGathering = systemClock.at(Date.now() + GATHER_MS, () => {
      gathered = null;
      receive(following, made);
    });
  }

  return { receive, stop: () => stopGathering() };
}
