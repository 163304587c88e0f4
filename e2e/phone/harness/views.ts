import { jest } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType, Ref } from 'react';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';

export type NativeView = TestInstance;

const CONTENT_HEIGHT = 120;

export const nativeViews = (): NativeView[] => screen.container.queryAll(() => true);

/** What the app calls on the lists or the fields of the page: a kind shares its methods, and a case begins afresh. */
export const methodsOf = <Instance extends object>(kind: ComponentType<{ ref?: Ref<Instance> }>) =>
  jest.mocked(Reflect.get(kind, 'prototype') as Instance);

export const viewsOfType = (type: string) => nativeViews().filter((view) => view.type === type);

// A view's instance outlives its renders.
const told = new WeakSet<NativeView>();

/** Tells new views their size and that their pictures are there, as the phone would, and gives them back. */
export function answerNewViews(): NativeView[] {
  const fresh = nativeViews().filter((view) => !told.has(view));
  for (const view of fresh) told.add(view);
  for (const { style, onLayout, onLoad, onLoadEnd, onDisplay } of fresh.map(({ props }) => props)) {
    const layout = guessLayout(style);
    const source = { width: layout.width, height: layout.height };
    const event = { nativeEvent: { layout, source }, persist() {} };
    for (const listener of [onLayout, onLoad, onLoadEnd, onDisplay])
      if (typeof listener === 'function') listener(event);
  }
  return fresh;
}

function guessLayout(style: object) {
  const { width, height, flex, flexGrow, top, bottom } = (StyleSheet.flatten(style) ?? {}) as Record<
    string,
    unknown
  >;
  const window = Dimensions.get('window');
  const fills = flex || flexGrow || (top === 0 && bottom === 0);
  const orElse = (size: unknown, usual: number) => (typeof size === 'number' ? size : usual);
  return {
    x: 0,
    y: 0,
    width: orElse(width, window.width),
    height: orElse(height, fills ? window.height : CONTENT_HEIGHT),
  };
}

/** By its test id, its text, its placeholder or its label. The last one lies on top. */
export function findView(name: string): NativeView | undefined {
  return [
    ...screen.queryAllByLabelText(name),
    ...screen.queryAllByPlaceholderText(name),
    ...screen.queryAllByText(name, { exact: false }),
    ...screen.queryAllByTestId(name),
  ].at(-1);
}

/** Whether a finger would reach it: a press on anything else is lost without a word. */
export function isTouchable(view: NativeView): boolean {
  for (let each: NativeView | null = view; each; each = each.parent) {
    const touches = StyleSheet.flatten(each.props.style)?.pointerEvents ?? each.props.pointerEvents;
    if (touches === 'none' || touches === (each === view ? 'box-none' : 'box-only')) return false;
  }
  return true;
}

/** The nearest view, from this one outwards, that listens for an event. A phone tells nobody else of it. */
export const listenerFrom = (view: NativeView, listener: string): NativeView =>
  view.props[listener] || !view.parent ? view : listenerFrom(view.parent, listener);

// An iPhone has no back key, but a gesture for it, with VoiceOver.
const BACK = Platform.OS === 'ios' ? 'onAccessibilityEscape' : 'onRequestClose';

/** Goes back from the window that this stands in. */
export const goBackFrom = (view: NativeView) => fireEvent(listenerFrom(view, BACK), BACK);

/** How far above its window's lower edge something ends that stands last there. */
export function measureFoot(view: NativeView): number {
  let foot = 0;
  for (let each: NativeView | null = view; each && each.type !== 'Modal'; each = each.parent)
    foot += Number(StyleSheet.flatten(each.props.style)?.paddingBottom ?? 0);
  return foot;
}

export const listTexts = (): string[] =>
  nativeViews().flatMap((view) => view.children.filter((child) => typeof child === 'string'));
