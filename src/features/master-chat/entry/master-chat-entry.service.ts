import type { MasterChatSession } from '@orlavo/shared-types/master-chat';
import { systemClock } from '@/core/time/clock';
import { listMasterChatSessions } from '@/features/chat-client/public/sessions';
import { syncMasterChatConsultation } from '../session/master-chat.service';
import { noOrderAsNull } from '../session/no-order-as-null';
import { getCachedMasterChatSession, setCachedMasterChatSession } from './session-cache';

type MasterTextConsultationEntry = { kind: 'resume'; session: MasterChatSession } | { kind: 'pre-consult' };

const PRE_CONSULT = { kind: 'pre-consult' } as const;

async function isRunning({ sessionId }: MasterChatSession) {
  const state = await syncMasterChatConsultation(sessionId).catch(noOrderAsNull);
  return state?.order.status === 'ACTIVE';
}

async function listSessionsBetween(customerUserId: string, masterId: string) {
  const { sessions } = await listMasterChatSessions();
  return sessions
    .map(({ session }) => session)
    .filter((session) => session.masterId === masterId && session.customerUserId === customerUserId);
}

interface Pair {
  currentUserId?: string | null;
  masterId: string;
}

const HANDED_OVER_MS = 5000;
let handedOver: (Pair & { at: number }) | null = null;

/** What a press has been told serves the page that it opens too, once: nobody waits for the same answer twice. */
export function handOverPreConsult(pair: Pair): void {
  handedOver = { ...pair, at: systemClock.now() };
}

/** Whether the page is opened by such a press. */
function takeHandedOver({ currentUserId, masterId }: Pair): boolean {
  const answer = handedOver;
  handedOver = null;
  const isSame = answer?.currentUserId === currentUserId && answer?.masterId === masterId;
  return isSame && systemClock.now() - answer.at < HANDED_OVER_MS;
}

/** Whether the user has a running consultation with this master, and so must not be offered a new one. */
export async function resolveMasterTextConsultationEntry(pair: Pair): Promise<MasterTextConsultationEntry> {
  const { currentUserId, masterId } = pair;
  if (!currentUserId || takeHandedOver(pair)) return PRE_CONSULT;

  const cached = await getCachedMasterChatSession(pair);
  const listed = cached ? null : await listSessionsBetween(currentUserId, masterId);
  const known = cached ?? listed?.[0];
  if (!known) return PRE_CONSULT;
  if (!cached) await setCachedMasterChatSession(known);
  if (await isRunning(known)) return { kind: 'resume', session: known };

  // Another device may have begun a newer one.
  const [newest] = (listed ?? (await listSessionsBetween(currentUserId, masterId)))
    .filter(({ sessionId }) => sessionId !== known.sessionId)
    .sort((one, other) => Date.parse(other.updatedAt) - Date.parse(one.updatedAt));
  if (!newest || !(await isRunning(newest))) return PRE_CONSULT;
  await setCachedMasterChatSession(newest);
  return { kind: 'resume', session: newest };
}
