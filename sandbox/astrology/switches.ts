import type { Sandbox } from '../domain';
import { comingFlaws, type Flaw } from './flaws';

export default function astrologySwitches({ store }: Sandbox) {
  return {
    /** What is wrong with the next astrology chart: `nextChart('missing-cusp')`. */
    nextChart: (flaw: Flaw) => void store.get(comingFlaws).push(flaw),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof astrologySwitches> {}
}
