import type { MasterChatMessageContext, MasterChatSession } from '@orlavo/shared-types/master-chat';
import { createStore } from 'zustand/vanilla';
import { hasOtherPrice, type ShownPrice } from '@/features/billing/public/hints';
import { isPaidRefusal } from '@/services/paid-command';
import { createSingleFlight } from '@/ui/press/single-flight';
import { noOrderAsNull } from '../../session/no-order-as-null';
import { describeError, describeIneligibility, lacksCoins, type StartFailure } from '../start-failure';
import type { StartServices } from './start-services';

/** A start whose question has been sent. The next press goes on from here, and sends and pays nothing twice. */
export interface PendingConsultStart {
  session: MasterChatSession;
  messageId: string;
  activationAttempted: boolean;
  activated: boolean;
  /** False again once an activation was refused. */
  mayBePaid: boolean;
}

interface TextStartState {
  entryStatus: 'loading' | 'ready' | 'error';
  isStarting: boolean;
  pending: PendingConsultStart | null;
}

/** What the start reads from its page, and has it do. */
export interface TextStartPage {
  isAvailable(): boolean;
  /** As it stands on the button. */
  readPrice(): ShownPrice;
  /** Trimmed. Where either gives nothing, the page has told the user what is missing. */
  readQuestion(): string | null;
  buildMessageContext(): MasterChatMessageContext | null;
  showFailure(failure: StartFailure): void;
  reportError(error: unknown): void;
  enterRoom(session: MasterChatSession): void;
}

interface Setup {
  userId: string | undefined;
  masterId: string;
  getPage(): TextStartPage;
  services: StartServices;
}

const CLOSED_STATUSES = ['FAILED', 'CANCELLED', 'EXPIRED', 'ENDED'];

class Overtaken extends Error {}

/** What the server has just said stands against this press. */
class Objection extends Error {
  constructor(readonly failure: StartFailure) {
    super(failure.kind);
  }
}

/** Begins one user's paid text consultation with one master. */
export function createTextStart({ userId, masterId, getPage, services }: Setup) {
  const store = createStore<TextStartState>(() => ({
    entryStatus: 'loading',
    isStarting: false,
    pending: null,
  }));
  const flight = createSingleFlight((isStarting) => store.setState({ isStarting }));
  let entryGeneration = 0;
  let submissionGeneration = 0;

  async function checkEntry(): Promise<'pre-consult' | 'resume' | 'stale' | 'error'> {
    const generation = ++entryGeneration;
    // A start leaves the form that it was pressed on where it is.
    if (!store.getState().isStarting) store.setState({ entryStatus: 'loading' });
    const entry = await services.resolveEntry({ currentUserId: userId, masterId }).catch(() => null);
    if (generation !== entryGeneration) return 'stale';
    if (entry?.kind === 'resume') getPage().enterRoom(entry.session);
    else store.setState({ entryStatus: entry ? 'ready' : 'error' });
    return entry?.kind ?? 'error';
  }

  type Step = <Result>(work: Promise<Result>) => Promise<Result>;

  async function findObjection(step: Step, price: ShownPrice): Promise<StartFailure | null> {
    const answer = await step(services.checkEligibility({ scene: 'TEXT', masterId }));
    if (hasOtherPrice(answer, price)) return { kind: 'price-changed', rule: answer.ruleSnapshot };
    return answer.eligible ? null : describeIneligibility(answer);
  }

  async function sendQuestion(step: Step, ownerId: string, text: string, price: ShownPrice) {
    const context = getPage().buildMessageContext();
    if (!context) return null;
    const objection = await findObjection(step, price);
    if (objection) throw new Objection(objection);
    const { session } = await step(services.createSession({ masterId }));
    await step(services.cacheSession(session));
    const conversation = await step(services.connect(ownerId, session));
    const messageId = await step(services.send(conversation, text, context));
    const pending = { session, messageId, activationAttempted: false, activated: false, mayBePaid: false };
    store.setState({ pending });
    return pending;
  }

  async function openOrder(step: Step, pending: PendingConsultStart, price: ShownPrice) {
    const { sessionId } = pending.session;
    const sync = () => services.sync(sessionId, { customerMessageId: pending.messageId });
    if (!pending.activated) {
      // An activation whose answer was lost may have gone through.
      const earlier = pending.activationAttempted ? await step(sync().catch(noOrderAsNull)) : null;
      if (earlier && !CLOSED_STATUSES.includes(earlier.order.status)) return;
      // Sending the question may have taken a while, or have happened at an earlier press.
      const objection = await findObjection(step, price);
      if (objection?.kind === 'price-changed') throw new Objection(objection);
      const attempted = { ...pending, activationAttempted: true, mayBePaid: true };
      store.setState({ pending: attempted });
      try {
        await step(services.activate(sessionId));
      } catch (error) {
        if (isPaidRefusal(error)) {
          // Its order may be closed for good: the next press begins afresh.
          const isOver = earlier && !lacksCoins(describeError(error));
          store.setState({ pending: isOver ? null : { ...attempted, mayBePaid: false } });
        }
        throw error;
      }
      store.setState({ pending: { ...attempted, activated: true } });
    }
    await step(sync());
  }

  async function start(cause: 'user' | 'retry') {
    if (!getPage().isAvailable() && !store.getState().pending) return;
    const question = getPage().readQuestion();
    if (!question || !services.requireProfile() || !userId) return;

    const generation = submissionGeneration;
    const isCurrent = () => generation === submissionGeneration && services.isQualifiedOwner(userId);
    const step: Step = async (work) => {
      const result = await work;
      if (!isCurrent()) throw new Overtaken();
      return result;
    };

    const price = getPage().readPrice();
    if (cause === 'user') services.countPress();
    try {
      if ((await step(checkEntry())) !== 'pre-consult') return;
      const pending = store.getState().pending ?? (await sendQuestion(step, userId, question, price));
      if (!pending) return;
      await openOrder(step, pending, price);
      services.refreshBalance().catch(() => {});
      getPage().enterRoom(pending.session);
    } catch (error) {
      if (!isCurrent()) return;
      const failure = error instanceof Objection ? error.failure : describeError(error);
      const mayBePaid = store.getState().pending?.mayBePaid;
      if (mayBePaid) services.refreshBalance().catch(() => {});
      if (failure.kind === 'unexpected') getPage().reportError(error);
      getPage().showFailure(mayBePaid && failure.kind === 'unexpected' ? { kind: 'unconfirmed' } : failure);
    }
  }

  return {
    store,
    checkEntry,
    /** A "retry" follows a recharge. */
    start: (cause: 'user' | 'retry') => flight.run(() => start(cause)),
    /** Gives back its end, after which nothing that was begun goes on. */
    open() {
      void checkEntry();
      return () => {
        entryGeneration++;
        submissionGeneration++;
        store.setState({ pending: null });
      };
    },
  };
}
