import type { Sandbox } from '../domain';
import { fortuneScripts } from './fortunes/scripts';

export default function fortuneSwitches({ store }: Sandbox) {
  return {
    /** So many of the next fortunes hold the translator's placeholder in place of their summary. */
    leaveFortunesUntranslated(times: number) {
      store.get(fortuneScripts).untranslated = times;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof fortuneSwitches> {}
}
