import type { KeyboardEvent } from 'react';
import type { PressableProps } from 'react-native';
import './control-styles';

// Buttons answer to the space bar by themselves, links never do.
const SPACE_BAR_ROLES = new Set(['switch', 'tab', 'menuitem', 'checkbox', 'radio', 'option']);

function clickOnSpaceBar(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== ' ' || event.target !== event.currentTarget) return;
  event.preventDefault();
  event.currentTarget.click();
}

// Browsers know a control's state by aria attributes, and reach it with the Tab key.
export function adaptPressableProps({ accessible, accessibilityState, ...props }: PressableProps) {
  const state = accessibilityState;
  return {
    ...props,
    ...(state && {
      'aria-busy': state.busy,
      'aria-checked': state.checked,
      'aria-expanded': state.expanded,
      'aria-selected': state.selected,
    }),
    ...(!(props.onPress || props.onLongPress) && { tabIndex: -1 as const }),
    ...(accessible === false && { tabIndex: -1 as const, 'aria-hidden': true }),
    ...(SPACE_BAR_ROLES.has(props.role ?? props.accessibilityRole ?? '') && { onKeyDown: clickOnSpaceBar }),
  } as PressableProps;
}
