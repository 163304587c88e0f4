import type { SoulmateErrorCode } from '@orlavo/shared-types/soulmate';
import type { Sandbox } from '../domain';
import { studio } from './studio';

export default function soulmateSwitches({ store }: Sandbox) {
  return {
    refuseNextPortrait(code: SoulmateErrorCode) {
      store.get(studio).nextRefusal = code;
    },
    /** The next finished portrait comes with a picture that breaks off. */
    spoilNextPortraitPicture() {
      store.get(studio).spoilsNextPicture = true;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof soulmateSwitches> {}
}
