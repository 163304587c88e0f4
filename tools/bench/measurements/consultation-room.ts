/*
 * Times typing, sending and opening in one consultation, first with about 20 messages and then
 * with about 1,000, and reports both beside their ratio. The same room and visitor serve both
 * sizes, so the small one must be measured first.
 */
import { openVisitor, type Visitor } from '../../../e2e/visitor';
import { CHEN, LIN } from '../../../sandbox/people/seed';
import { type Bench, type Figures, median } from '../measurement';
import { timeUntilShown } from '../time-until-shown';

const FEW = 20;
const MANY = 1000;
const ROUNDS = 5;
const SENTENCE = 'And what about the year after that?';
const BUBBLE = 'master-chat-self-message';
const FIELD = 'master-chat-input';

/** What a long consultation costs beside a short one, and how soon an own message shows. */
export default async function measureConsultationRoom({ browser, sandbox }: Bench): Promise<Figures> {
  sandbox.setCoins(LIN.phoneNumber, 500);
  const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
  sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Tell me more.');
  const visitor = await openVisitor(browser, sandbox, { as: LIN.phoneNumber }, '.cache/bench');
  await visitor.open('/ongoing-consultations');
  await visitor.press(CHEN.name);
  await visitor.see('Tell me more.');

  // The messages come while the room is open, since it reads only the newest when it opens.
  async function measureWith(written: number, count: number) {
    // Goes on from what is already written: 3 to 20 at first, then 21 to 1,000. Waiting at each
    // twentieth message lets the page keep up, and since both counts are multiples of 20, the last
    // one is waited for too.
    for (let index = written + 1; index <= count; index++) {
      sandbox.writeInConsultation(LIN.phoneNumber, sessionId, `Question ${index}.`);
      if (index % FEW === 0) await visitor.see(`Question ${index}.`);
    }
    await visitor.settle();
    const key = await repeat(() => timeKey(visitor));
    const send = await repeat((round) => timeSend(visitor, `Message ${count}-${round}`));
    // Must follow the sends: it looks for the last message that they left, such as "Message 20-4".
    const open = await repeat(() => timeOpen(visitor, `Message ${count}-${ROUNDS - 1}`));
    return { key, send, open };
  }
  const few = await measureWith(2, FEW);
  const many = await measureWith(FEW, MANY);
  await visitor.close();

  // With 12 ms and 18 ms this gives "12.0 / 18.0 (1.50 times)".
  const compare = (what: keyof typeof few) =>
    `${few[what].toFixed(1)} / ${many[what].toFixed(1)} (${(many[what] / few[what]).toFixed(2)} times)`;
  return {
    'own message on screen, 20 / 1,000 messages, ms': compare('send'),
    'opening the room, 20 / 1,000 messages, ms': compare('open'),
    'a typed key, 20 / 1,000 messages, ms of work': compare('key'),
  };
}

async function repeat(measure: (round: number) => Promise<number>) {
  const times = [];
  for (let round = 0; round < ROUNDS; round++) times.push(await measure(round));
  return median(times);
}

async function timeKey({ page, find, type }: Visitor) {
  const session = await page.context().newCDPSession(page);
  // Counts the time that the thread works rather than the time that passes, so pauses between keys
  // add nothing.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const readWorkTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
  };
  await type(FIELD, '');
  const before = await readWorkTime();
  await find(FIELD).pressSequentially(SENTENCE);
  // The metric is a running total, so the work of the typing is the difference of two readings. It
  // is then shared among the 35 characters of the sentence.
  const work = (await readWorkTime()) - before;
  await session.detach();
  return work / SENTENCE.length;
}

async function timeSend({ page, type, press, settle }: Visitor, message: string) {
  await type(FIELD, message);
  await settle();
  // Not awaited yet: the page has to be watching before the press, and the promise settles only
  // after it.
  const shown = page.evaluate(timeUntilShown, { bubble: BUBBLE, message });
  await press('master-chat.master_chat.send_message');
  return shown;
}

async function timeOpen({ page, press, seeNo, settle }: Visitor, message: string) {
  await settle();
  await press('master-chat.master_chat.back');
  await seeNo('master-chat-screen');
  await settle();
  // The list opens nothing within a second of the last time.
  await page.waitForTimeout(1000);
  const shown = page.evaluate(timeUntilShown, { bubble: BUBBLE, message });
  await press(CHEN.name);
  return shown;
}
