import type { ChatDialogueErrorCode } from '@orlavo/shared-types/chat';
import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import type { Happenings } from './happenings';
import { moveOnboarding } from './people/onboarding';
import { join, newcomerByPhone, newId, type Person, personByPhone } from './people/people';
import { acceptTerms, markSessions, openSession } from './people/sessions';
import { Refusal } from './refusal';
import type { Store } from './store';
import { cancelTurn } from './talk/answers';
import { recallTalk } from './talk/past-talks';
import { TalkRefusal } from './talk/refusal';
import { isBusy, latestTurn, talksOf } from './talk/talk';
import { type AnalysisWish, type AnswerWish, analysisWishes, answerWishes } from './talk/wishes';

/** What tests and a curious developer can make happen. People are named by their phone numbers. */
export function createSwitches(store: Store, happenings: Happenings) {
  const person = (phoneNumber: string): Person => {
    const found = personByPhone(store, phoneNumber);
    if (!found) throw new Refusal(404, 'NOT_FOUND', `Nobody has the number ${phoneNumber}`);
    return found;
  };
  const newcomer = (phoneNumber: string): Person => {
    const joined = join(store, newcomerByPhone(phoneNumber));
    acceptTerms(joined);
    return joined;
  };
  return {
    /** Decides what the next request to a route meets: `next('POST /auth/refresh', { status: 503 })`. */
    next: happenings.next,
    /** Takes back what was decided and hasn't happened. */
    clear: happenings.clear,
    /** Opens a session, as if this person had signed in. A number that nobody has brings somebody new. */
    signIn: (phoneNumber: string) =>
      openSession(store, personByPhone(store, phoneNumber) ?? newcomer(phoneNumber), newId()),
    /** The next call with this person's access token is refused, and leads to a refresh. */
    expireToken: (phoneNumber: string) => markSessions(store, person(phoneNumber), 'expired'),
    /** As if this person had signed in on another device. */
    replaceDevice: (phoneNumber: string) => markSessions(store, person(phoneNumber), 'replaced'),
    /** Puts this person at another point of the onboarding: `setOnboarding(phone, { stage: 'profile_entry' })`. */
    setOnboarding: (phoneNumber: string, changes: Partial<OnboardingState>) =>
      moveOnboarding(store, person(phoneNumber), changes),
    /** Gives this person a talk with so many questions and answers; tells its id. */
    addTalk: (phoneNumber: string, questionCount: number) => {
      const questions = Array.from({ length: questionCount }, (_, index) => `Question ${index + 1}`);
      return recallTalk(store, person(phoneNumber), { roleId: 'orlavo', questions }).conversation.id;
    },
    /** What the next answer of a character is like: `nextAnswer({ end: 'length' })`. */
    nextAnswer: (wish: AnswerWish) => store.get(answerWishes).push(wish),
    /** What happens to the next chart or reading: `nextAnalysis({ takesMs: 8000 })`. */
    nextAnalysis: (wish: AnalysisWish) => store.get(analysisWishes).push(wish),
    /** The next request to a route of the talk is refused with this code. */
    refuseTalk: (route: string, errorCode: ChatDialogueErrorCode) => {
      const { status, answer } = new TalkRefusal(errorCode);
      happenings.next(route, { status, body: answer });
    },
    /** As if this person's last question had never arrived. */
    forgetAnswer: (phoneNumber: string) => {
      const [talk] = talksOf(store, person(phoneNumber));
      const turn = talk && latestTurn(talk);
      if (!turn) throw new Refusal(404, 'NOT_FOUND', `${phoneNumber} has asked nothing`);
      const { sid } = turn.execution;
      if (isBusy(turn.execution)) cancelTurn(talk, turn);
      talk.turns.delete(sid);
      talk.timeline = talk.timeline.filter((item) => item.kind !== 'message' || item.sid !== sid);
    },
    disable: (phoneNumber: string) => {
      person(phoneNumber).disabledAt = new Date().toISOString();
    },
    enable: (phoneNumber: string) => {
      person(phoneNumber).disabledAt = null;
    },
    /** As if this person had signed in before the terms changed. */
    forgetTerms: (phoneNumber: string) => {
      Object.assign(person(phoneNumber), { termSignedVer: null, termSignedAt: null });
    },
  };
}

export type Switches = ReturnType<typeof createSwitches>;
