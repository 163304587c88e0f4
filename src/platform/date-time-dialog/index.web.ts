/*
 * Opens the browser's picker through an unseen input field, which is put on the page for one
 * request and removed once it loses the focus.
 */
import type { DateTimeDialogRequest } from './types';

export type { DateTimeDialogRequest } from './types';

// The browser's own picker belongs to an input field.
export async function openDateTimeDialog({
  mode,
  value,
  onChange,
  minimumDate,
  maximumDate,
}: DateTimeDialogRequest): Promise<void> {
  const input = document.createElement('input');
  const toText = mode === 'date' ? dayOf : clockOf;
  input.type = mode;
  input.value = toText(value);
  if (mode === 'date') {
    if (minimumDate) input.min = toText(minimumDate);
    if (maximumDate) input.max = toText(maximumDate);
  }
  input.style.cssText = 'position:fixed;left:50%;top:50%;opacity:0;pointer-events:none';
  input.addEventListener('change', () => {
    // A cleared field is no choice.
    if (!input.value) return;
    // The picker yields one half, and the other comes from the old value: picking 09:05 keeps the
    // old day and sets the seconds to zero. With no zone in the text, it is read as local time.
    const [day, clock] = mode === 'date' ? [input.value, clockOf(value)] : [dayOf(value), input.value];
    onChange({ type: 'set' }, new Date(`${day}T${clock}`));
  });
  input.addEventListener('blur', () => input.remove());
  document.body.append(input);
  input.focus();
  input.showPicker();
}

const two = (number: number) => String(number).padStart(2, '0');
const clockOf = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;
const dayOf = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
