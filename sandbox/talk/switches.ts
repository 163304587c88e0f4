import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { Refusal } from '../refusal';
import { cancelTurn } from './answers';
import { recallTalk } from './past-talks';
import { type AnalysisScript, type AnswerScript, analysisScripts, answerScripts } from './scripts';
import { isBusy, latestTurn, talksOf } from './talk';

export default function talkSwitches({ store }: Sandbox) {
  return {
    /** Gives this person a talk with so many questions and answers; tells its id. */
    addTalk(phoneNumber: string, questionCount: number) {
      const questions = Array.from({ length: questionCount }, (_, index) => `Question ${index + 1}`);
      return recallTalk(store, knownPerson(store, phoneNumber), { roleId: 'orlavo', questions }).conversation
        .id;
    },
    /** What the next answer of a character is like: `nextAnswer({ end: 'length' })`. */
    nextAnswer: (script: AnswerScript) => void store.get(answerScripts).push(script),
    /** What happens to the next chart or reading: `nextAnalysis({ takesMs: 8000 })`. */
    nextAnalysis: (script: AnalysisScript) => void store.get(analysisScripts).push(script),
    /** As if this person's last question had never arrived. */
    forgetAnswer(phoneNumber: string) {
      const [talk] = talksOf(store, knownPerson(store, phoneNumber));
      const turn = talk && latestTurn(talk);
      if (!turn) throw new Refusal(404, 'NOT_FOUND', `${phoneNumber} has asked nothing`);
      const { sid } = turn.execution;
      if (isBusy(turn.execution)) cancelTurn(talk, turn);
      talk.turns.delete(sid);
      talk.timeline = talk.timeline.filter((item) => item.kind !== 'message' || item.sid !== sid);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof talkSwitches> {}
}
