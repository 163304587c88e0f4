import type { FocusEvent, MouseEvent } from 'react';
import type { ViewProps } from 'react-native';

const FIELD = 'input, textarea';
const CONTROL = `${FIELD}, button, a, [tabindex]`;

// A tap within the frame but beside the text is meant for the text. It mustn't take the focus from there, which would
// close the keyboard for a moment.
function focusField(event: MouseEvent<HTMLElement>) {
  const frame = event.currentTarget;
  const control = (event.target as Element).closest(CONTROL);
  const field = frame.querySelector<HTMLElement>(FIELD);
  if (!field || (control && control !== frame && frame.contains(control))) return;
  event.preventDefault();
  field.focus();
}

export const frameEvents = (onFocusChange: (hasFocus: boolean) => void) =>
  ({
    // A button in the frame gets the focus too, and says nothing when it loses it by being disabled.
    onFocus: ({ target }: FocusEvent) => onFocusChange(target.matches(FIELD)),
    onBlur: () => onFocusChange(false),
    onMouseDown: focusField,
  }) as unknown as ViewProps;
