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

export function writePurchaseNote(note: Note, productId: string, value = ''): void {
  try {
    notes.update((stored) => ({ ...stored, [note]: { ...stored[note], [productId]: value } }));
  } catch {
    // A full disk is no reason to refuse a sale.
  }
}
