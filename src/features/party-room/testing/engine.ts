import type { RtcEngine, RtcEventHandler } from '@/platform/rtc-engine/types';

type Call = [name: string, ...details: unknown[]];

/** Stands in for the engines: they do nothing, and a test says what they answer and tell. */
export function createTestEngines() {
  const calls: Call[] = [];
  /** What the next calls of a name answer in place of success. */
  const answers: Partial<Record<keyof RtcEngine, number | false>> = {};
  let handler: RtcEventHandler | undefined;

  const engine = new Proxy({} as RtcEngine, {
    get:
      (_target, name: keyof RtcEngine) =>
      (...details: unknown[]) => {
        calls.push([name, ...details]);
        const isHandlers = name === 'registerEventHandler' || name === 'unregisterEventHandler';
        const answer = answers[name] ?? (isHandlers ? true : 0);
        if (name === 'registerEventHandler') handler = details[0] as RtcEventHandler;
        return answer;
      },
  });

  return {
    calls,
    answers,
    create() {
      calls.push(['create']);
      return engine;
    },
    /** The handler that was registered last, also after its engine is gone. */
    events: () => handler as Required<RtcEventHandler>,
    namesOf: () => calls.map(([name]) => name),
    detailsOf: (name: keyof RtcEngine) =>
      calls.filter(([called]) => called === name).map(([, ...details]) => details),
    forget: () => void calls.splice(0),
  };
}
