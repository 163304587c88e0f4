import type { Sandbox } from '../domain';
import { taskServing } from './tasks';

export default function fortuneTaskSwitches({ store }: Sandbox) {
  return {
    /** 'legacy' leaves the translations out, 'out-of-stock' answers 503. For a 410, advance the clock by a day. */
    serveFortuneTasks(form: 'current' | 'legacy' | 'out-of-stock') {
      store.get(taskServing).form = form;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof fortuneTaskSwitches> {}
}
