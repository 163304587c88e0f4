import type { KeyboardEvent, MouseEvent } from 'react';
import type { GestureResponderEvent, PressableProps, ViewInstance } from 'react-native';
import './control-styles';

// Buttons answer to the space bar by themselves, links never do.
const SPACE_BAR_ROLES = new Set(['switch', 'tab', 'menuitem', 'checkbox', 'radio', 'option']);

// Each role has its own way to say that it is the chosen one, and allows no other.
const CHOSEN_ATTRIBUTES: Record<string, string> = {
  button: 'aria-pressed',
  tab: 'aria-selected',
  option: 'aria-selected',
  checkbox: 'aria-checked',
  radio: 'aria-checked',
  switch: 'aria-checked',
};

function clickOnSpaceBar(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== ' ' || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.currentTarget.click();
}

// With a mouse or a keyboard, people ask for the context menu where a finger rests. After a finger has rested, the
// browser asks for it as well, and that event has been dealt with.
const longPressOnContextMenu =
  (onLongPress: (event: GestureResponderEvent) => void) => (event: MouseEvent) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    onLongPress(event as unknown as GestureResponderEvent);
  };

function askForContextMenuOnEnter(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Enter' || event.target !== event.currentTarget) return;
  const { left: clientX, top: clientY } = event.currentTarget.getBoundingClientRect();
  const options = { bubbles: true, cancelable: true, clientX, clientY };
  event.currentTarget.dispatchEvent(new window.MouseEvent('contextmenu', options));
}

// Browsers know a control's state by aria attributes, and reach it with the Tab key.
export function adaptPressableProps({ accessible, accessibilityState, ...props }: PressableProps) {
  const state = accessibilityState;
  const { onPress, onLongPress, disabled } = props;
  const role = props.role ?? props.accessibilityRole ?? '';
  return {
    ...props,
    ...(state && {
      'aria-busy': state.busy,
      'aria-expanded': state.expanded,
      [CHOSEN_ATTRIBUTES[role] ?? 'aria-current']: state.checked ?? state.selected,
    }),
    ...(!(onPress || onLongPress) && { tabIndex: -1 as const }),
    ...(accessible === false && { tabIndex: -1 as const, 'aria-hidden': true }),
    ...(onLongPress && !disabled && { onContextMenu: longPressOnContextMenu(onLongPress) }),
    ...(onLongPress && !onPress && { onKeyDown: askForContextMenuOnEnter }),
    ...(SPACE_BAR_ROLES.has(role) && { onKeyDown: clickOnSpaceBar }),
  } as PressableProps;
}

// When the finger was there, by a clock that only events go by.
export const touchTimeOf = ({ nativeEvent }: GestureResponderEvent): number | undefined =>
  (nativeEvent as unknown as Event).timeStamp;

// Says that a control takes no press for a moment. Were it disabled instead, it would lose the keyboard's focus.
export function markResting(control: ViewInstance | null, isResting: boolean): void {
  if (control) (control as unknown as HTMLElement).ariaDisabled = isResting ? 'true' : null;
}
