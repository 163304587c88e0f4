import { z } from 'zod';
import { fieldsOf, valueOr } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

const byProduct = valueOr(z.record(z.string(), z.string()), {});

/** What the store can't tell about its unfinished purchases, by product. */
const notes = storedRecord({
  key: 'payments.store-purchases',
  lifetime: 'device',
  // `buyer`: who last opened the store for it. `delivered`: the proof of the last purchase that was honoured.
  read: fieldsOf({ buyer: byProduct, delivered: byProduct }),
});

type Note = 'buyer' | 'delivered';

export const readPurchaseNote = (note: Note, productId: string): string | undefined =>
  notes.get()[note][productId];

function withNote(note: Note, productId: string, value = '') {
  const stored = notes.get();
  return { ...stored, [note]: { ...stored[note], [productId]: value } };
}

/** To be called before the store's sheet opens. Throws where the device can't store it. */
export const noteBuyer = (productId: string, userId?: string): void =>
  notes.setForSure(withNote('buyer', productId, userId));

export const noteDelivered = (productId: string, proof?: string): void =>
  notes.set(withNote('delivered', productId, proof));
