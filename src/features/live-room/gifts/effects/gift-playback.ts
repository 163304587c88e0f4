import { z } from 'zod';
import { create } from 'zustand';
import { keepStored } from '@/store/stored/keep-stored';
import { fieldsOf, valueOr } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

interface GiftPlayback {
  effectsEnabled: boolean;
  /** Kept while there are no effects to hear. */
  soundEnabled: boolean;
}

const isOn = valueOr(z.boolean(), true);

/** How the signed-in user wants to see gifts in live rooms. */
export const useGiftPlayback = create<GiftPlayback>(() => ({ effectsEnabled: true, soundEnabled: true }));

keepStored(
  useGiftPlayback,
  storedRecord({
    key: (userId) => `live.gift-playback.v1:${userId}`,
    lifetime: 'user',
    read: fieldsOf<GiftPlayback>({ effectsEnabled: isOn, soundEnabled: isOn }),
  }),
);
