import { mkdirSync, writeFileSync } from 'node:fs';
import { expect } from '@jest/globals';
import { screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import type { NativeView } from '../harness/views';
import { type Box, listBoxes, type Style } from './box';

/** What React keeps of a component or of a native view. */
type Fiber = NonNullable<NativeView['unstable_fiber']> & { _debugStack?: Error };

type Source = number | string | { uri?: string; width?: number; height?: number } | undefined;

const flatten = (style: unknown) => (StyleSheet.flatten(style as object) ?? {}) as Style;

function pictureOf(source: Source | Source[]): { uri?: string; width?: number; height?: number } {
  const first = Array.isArray(source) ? source[0] : source;
  if (typeof first === 'string') return { uri: first };
  // `device.ts` names the app's own pictures so.
  const number = typeof first === 'number' ? first : first?.uri?.match(/(?:^|assets\/)picture_(\d+)/)?.[1];
  if (number === undefined) return typeof first === 'object' ? first : {};
  const file = files[Number(number)] ?? '';
  return { uri: file, ...layout.sizeOf(file) };
}

/** Android's own field has room around its letters, on each side that the style doesn't mention. */
function fieldPadding(style: Style): Style {
  const isOpen = (...sides: string[]) =>
    ['', ...sides].every((side) => style[`padding${side}`] === undefined);
  return {
    ...(isOpen('Left', 'Start', 'Horizontal') && { paddingLeft: 4 }),
    ...(isOpen('Right', 'End', 'Horizontal') && { paddingRight: 4 }),
    ...(isOpen('Top', 'Vertical') && { paddingTop: 10 }),
    ...(isOpen('Bottom', 'Vertical') && { paddingBottom: 11 }),
  };
}

/** The style that the native side works with: libraries add to the one that the app gives. */
function styleOf({ type, props }: NativeView): Style {
  const style = flatten(props.style);
  switch (type) {
    case 'RCTScrollView': {
      const flexDirection = props.horizontal ? 'row' : 'column';
      return { flexGrow: 1, flexShrink: 1, overflow: 'scroll', flexDirection, ...style };
    }
    case 'Image': {
      const { width, height } = pictureOf(props.source);
      return { width, height, overflow: 'hidden', ...style };
    }
    case 'TextInput':
      return Platform.OS === 'ios' ? style : { ...fieldPadding(style), ...style };
    case 'ActivityIndicator': {
      const size = typeof props.size === 'number' ? props.size : props.size === 'large' ? 36 : 20;
      return { width: size, height: size, ...style };
    }
    case 'RNCSafeAreaView': {
      const own = style.paddingTop ?? style.paddingVertical ?? style.padding;
      return props.edges.top === 'off'
        ? style
        : { ...style, paddingTop: Number(own ?? 0) + layout.phone.top };
    }
    case 'RNSScreenStackHeaderConfig':
      return { display: 'none' };
    case 'KeyboardProvider':
      return { flex: 1, ...style };
    default:
      return style;
  }
}

function runsOf(view: NativeView, above: Style = {}): NonNullable<Box['runs']> {
  const style = { ...above, ...styleOf(view) };
  return view.children.flatMap((child) => {
    if (typeof child === 'string') return [{ text: child, style }];
    return child.type === 'Text' ? runsOf(child, style) : [{ text: '', style, inline: toBox(child, []) }];
  });
}

/** What `draw.ts` wants to know. Others may lead round in circles. */
const DRAWN = [
  ...[
    'colors',
    'locations',
    'startPoint',
    'endPoint',
    'borderRadii',
    'contentFit',
    'resizeMode',
    'tintColor',
  ],
  ...[
    'contentOffset',
    'multiline',
    'align',
    'vbWidth',
    'vbHeight',
    'minX',
    'minY',
    'matrix',
    'propList',
    'gradient',
    'name',
  ],
  ...[
    'fill',
    'stroke',
    'strokeWidth',
    'strokeLinecap',
    'd',
    'x',
    'y',
    'width',
    'height',
    'cx',
    'cy',
    'r',
    'rx',
    'ry',
  ],
  ...['x1', 'y1', 'x2', 'y2', 'content', 'font', 'gradientUnits', 'gradientTransform'],
  ...['opacity', 'fillOpacity', 'strokeOpacity', 'strokeDasharray', 'intensity', 'tint'],
  ...['adjustsFontSizeToFit', 'minimumFontScale'],
];

/** They stand above the app's own, the second on iPhones. */
const WINDOWS = ['Modal', 'RNSFullWindowOverlay'];

const views = new WeakMap<Box, NativeView>();
/** By what the test renderer keeps of a view, which a component leads to as well. */
const boxes = new WeakMap<object, Box>();
/** How far the app has scrolled its lists by itself. */
const places = new WeakMap<object, { x?: number; y?: number }>();

function toBox(view: NativeView, windows: Box[]): Box {
  const { type, props } = view;
  const instance = view.unstable_fiber?.stateNode ?? view;
  const box: Box = {
    type,
    style: styleOf(view),
    props: Object.fromEntries(DRAWN.map((name) => [name, props[name] ?? undefined])),
    testID: props.testID,
    children: [],
    ...{ x: 0, y: 0, width: 0, height: 0 },
  };
  views.set(box, view);
  boxes.set(instance, box);
  if (type === 'Text') return Object.assign(box, { runs: runsOf(view), numberOfLines: props.numberOfLines });
  if (type === 'TextInput') {
    const text = props.value || props.defaultValue;
    const style = text ? box.style : { ...box.style, color: props.placeholderTextColor ?? '#999999' };
    box.runs = [{ text: text || props.placeholder || ' ', style }];
    box.numberOfLines = props.multiline ? undefined : 1;
    return box;
  }
  if (type.endsWith('Image')) box.source = pictureOf(props.source ?? props.src).uri;
  // One that holds no list stands over it, unseen.
  const isUnseen = ({ props, type, children }: NativeView) =>
    flatten(props.style).display === 'none' || (type.endsWith('RefreshControl') && children.length === 0);
  const children = view.children.filter(
    (child): child is NativeView => typeof child !== 'string' && !isUnseen(child),
  );
  // Of the pages on a stack only the uppermost is seen, and of the tabs the open one.
  const pages = children.filter((child) => child.type === 'RNSScreen' && child.props.activityState !== 0);
  const top = pages.at(-1);
  const isCovered = (child: NativeView) =>
    child.type === 'RNSScreen' && child !== top && !/transparent/i.test(top?.props.stackPresentation ?? '');
  for (const child of children) {
    if (isCovered(child)) continue;
    const standing = windows.length;
    const inner = toBox(child, windows);
    if (!WINDOWS.includes(child.type)) box.children.push(inner);
    // Those that it holds stand above it.
    else windows.splice(standing, 0, Object.assign(inner, { style: {} }));
  }
  const content = type === 'RCTScrollView' && box.children[0];
  if (content) {
    box.props.contentOffset = { ...props.contentOffset, ...places.get(instance) };
    const direction = props.horizontal && { flexDirection: 'row' };
    content.style = { ...direction, ...flatten(props.contentContainerStyle) };
  }
  return box;
}

/** Lays the app out as it stands: its own window first, then each modal's. */
function layOutApp(): Box[] {
  const modals: Box[] = [];
  const { children } = toBox(screen.container, modals);
  const app = { type: 'Window', style: {}, props: {}, children, x: 0, y: 0, width: 0, height: 0 };
  for (const window of [app, ...modals]) layout.layOut(window, layout.phone);
  return [app, ...modals];
}

/** What `measure` and its like are called on is a component, above its native view. */
function instanceOf(component: object): object | undefined {
  let fiber: Fiber | null = Reflect.get(component, '_reactInternals');
  while (fiber && typeof fiber.type !== 'string') fiber = fiber.child;
  return fiber?.stateNode;
}

export function boxOf(component: object): Box | undefined {
  const instance = instanceOf(component);
  return instance && boxes.get(instance);
}

export function scrollView(component: object, place: { x?: number; y?: number }) {
  const instance = instanceOf(component);
  if (instance) places.set(instance, { ...places.get(instance), ...place });
}

let last: unknown[] = [];

/** Whether anything was rendered since the last call. */
function hasChanged(): boolean {
  const now: unknown[] = [];
  const note = (view: NativeView | string) => {
    now.push(typeof view === 'string' ? view : view.props);
    if (typeof view !== 'string') view.children.forEach(note);
  };
  note(screen.container);
  const isSame = now.length === last.length && now.every((each, place) => each === last[place]);
  last = now;
  return !isSame;
}

const sizesTold = new WeakMap<NativeView, string>();
const picturesTold = new WeakSet<NativeView>();

/** Tells views where they lie, and that their pictures are there. Says whether there was anything to tell. */
export function answerNewViews(): boolean {
  if (!hasChanged()) return false;
  let hasTold = false;
  const tellFrom = (box: Box, left: number, top: number) => {
    const view = views.get(box);
    const { x, y, width, height } = box;
    const place = { x: x - left, y: y - top, width, height };
    const key = Object.values(place).join();
    if (typeof view?.props.onLayout === 'function' && sizesTold.get(view) !== key) {
      sizesTold.set(view, key);
      hasTold = true;
      view.props.onLayout({ nativeEvent: { layout: place }, persist() {} });
    }
    if (view && !picturesTold.has(view)) {
      picturesTold.add(view);
      hasTold = true;
      const source = { width, height, ...(box.source && layout.sizeOf(box.source)) };
      for (const name of ['onLoad', 'onLoadEnd', 'onDisplay'])
        view.props[name]?.({ nativeEvent: { source }, source, persist() {} });
    }
    for (const child of box.children) tellFrom(child, x, y);
  };
  for (const window of layOutApp()) tellFrom(window, 0, 0);
  return hasTold;
}

/** The app's lines that made a view: the nearest, and the nearest of a feature. */
function linesOf(view: NativeView | undefined): string {
  const lines = new Set<string>();
  for (let fiber: Fiber | null = view?.unstable_fiber ?? null; fiber; fiber = fiber.return) {
    const calls = fiber._debugStack?.stack?.split('\n') ?? [];
    const line = calls
      .map((call) => call.replace(`${process.cwd()}/`, ' ').match(/[ (]((?:src|app)\/[^:]*:\d+)/)?.[1])
      .find(Boolean);
    const isFeature = /^(src\/features|app)/.test(line ?? '');
    if (line && (isFeature || lines.size === 0)) lines.add(line);
    if (isFeature) break;
  }
  return [...lines].join(' < ');
}

const kept = new Map<string, number>();

/** Leaves what is on the screen: a picture, and all boxes. */
export function keepScreen(folder: string): void {
  if (screen.isDetached || screen.container.children.length === 0) return;
  const windows = layOutApp();
  for (const box of windows.flatMap((window) => listBoxes(window))) box.from = linesOf(views.get(box));
  const title = (expect.getState().currentTestName ?? '').replace(/\W+/g, '-').slice(0, 120);
  const count = (kept.get(title) ?? 0) + 1;
  kept.set(title, count);
  const name = count > 1 ? `${title}-${count}` : title;
  const text = JSON.stringify(windows);
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/${name}.json`, text);
  layout.drawScreen(text, layout.phone, `${folder}/${name}.png`);
}
