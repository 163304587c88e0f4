import Yoga, {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';
import type { Box, Style } from './box';
import { drawScreen } from './draw';
import { composeText, fitText, toNumber } from './letters';
import { sizeOf } from './pictures';

/** LAYOUT_PHONE. The first has no bars, as a browser's window. */
const PHONES = {
  plain: { width: 390, height: 844, scale: 3, top: 0, bottom: 0 },
  iphone: { width: 390, height: 844, scale: 3, top: 47, bottom: 34 },
  android: { width: 360, height: 780, scale: 3, top: 24, bottom: 48 },
};
export const phone = PHONES[(process.env.LAYOUT_PHONE ?? 'plain') as keyof typeof PHONES];
export { drawScreen, sizeOf };

// As React Native sets it for every app: `layoutTree` in YogaLayoutableShadowNode.cpp.
const config = Yoga.Config.create();
config.setErrata(Errata.All);
config.setPointScaleFactor(phone.scale);

const EDGES = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Left: Edge.Left,
  Right: Edge.Right,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
};
const ALIGNS = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};
const WORDS: Record<string, Record<string, number>> = {
  flexDirection: {
    column: FlexDirection.Column,
    'column-reverse': FlexDirection.ColumnReverse,
    row: FlexDirection.Row,
    'row-reverse': FlexDirection.RowReverse,
  },
  justifyContent: {
    'flex-start': Justify.FlexStart,
    center: Justify.Center,
    'flex-end': Justify.FlexEnd,
    'space-between': Justify.SpaceBetween,
    'space-around': Justify.SpaceAround,
    'space-evenly': Justify.SpaceEvenly,
  },
  alignItems: ALIGNS,
  alignSelf: ALIGNS,
  alignContent: ALIGNS,
  flexWrap: { nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse },
  overflow: { visible: Overflow.Visible, hidden: Overflow.Hidden, scroll: Overflow.Scroll },
  display: { flex: Display.Flex, none: Display.None, contents: Display.Contents },
  boxSizing: { 'border-box': BoxSizing.BorderBox, 'content-box': BoxSizing.ContentBox },
  position: {
    absolute: PositionType.Absolute,
    relative: PositionType.Relative,
    static: PositionType.Static,
  },
};
const SETTERS: Record<string, string> = { position: 'PositionType' };
const LENGTHS = ['width', 'height', 'minWidth', 'maxWidth', 'minHeight', 'maxHeight'];
const FLEX = ['flex', 'flexGrow', 'flexShrink', 'flexBasis'];
const GAPS = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column };

const isLength = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && /^(auto|-?[\d.]+%)$/.test(value));
const capital = (name: string) => name.replace(/^./, (first) => first.toUpperCase());

function applyStyle(node: Node, style: Style) {
  const set = (name: string, ...values: unknown[]) =>
    (Reflect.get(node, `set${name}`) as (...values: unknown[]) => void).apply(node, values);
  for (const [name, words] of Object.entries(WORDS)) {
    const word = words[String(style[name])];
    if (word !== undefined) set(SETTERS[name] ?? capital(name), word);
  }
  for (const name of [...LENGTHS, ...FLEX]) if (isLength(style[name])) set(capital(name), style[name]);
  for (const [name, gutter] of Object.entries(GAPS))
    if (isLength(style[name])) set('Gap', gutter, style[name]);
  for (const [side, edge] of Object.entries(EDGES)) {
    const lengths = {
      Margin: style[`margin${side}`],
      Padding: style[`padding${side}`],
      Border: style[`border${side}Width`],
      Position: style[side.toLowerCase() || 'inset'],
    };
    for (const [kind, length] of Object.entries(lengths)) if (isLength(length)) set(kind, edge, length);
  }
  const [width, height = 1] = String(style.aspectRatio ?? '')
    .split('/')
    .map(Number);
  if (width) node.setAspectRatio(width / height);
}

/** Texts are whole pixels wide, and as high as their lines: `TextLayoutManager.kt`, `CustomLineHeightSpan.kt`. */
function measureText(box: Box, width: number, mode: MeasureMode) {
  const unbound = composeText(box);
  unbound.layout(1e5);
  const wanted = Math.ceil(unbound.getMaxIntrinsicWidth() * phone.scale - 0.01) / phone.scale;
  unbound.delete();
  const most = mode === MeasureMode.Undefined ? wanted : width;
  const given = mode === MeasureMode.Exactly ? width : Math.min(wanted, most);
  const text = fitText(box, given);
  const lineHeights = box.runs?.map(({ style, inline }) => (inline ? 0 : toNumber(style.lineHeight))) ?? [];
  // An empty text has no runs, and is as high as a line all the same.
  const isEven = lineHeights.length > 0 && Math.min(...lineHeights) > 0;
  const height = isEven ? text.getNumberOfLines() * Math.max(...lineHeights) : text.getHeight();
  text.delete();
  return { width: given, height };
}

function build(box: Box): Node {
  const node = Yoga.Node.create(config);
  applyStyle(node, box.style);
  if (box.runs) {
    for (const { inline } of box.runs) if (inline) layOut(inline);
    node.setMeasureFunc((width, widthMode, height, heightMode) => {
      const size = measureText(box, width, widthMode);
      if (heightMode === MeasureMode.Exactly) return { ...size, height };
      return heightMode === MeasureMode.AtMost ? { ...size, height: Math.min(size.height, height) } : size;
    });
  } else {
    for (const [place, child] of box.children.entries()) node.insertChild(build(child), place);
  }
  return node;
}

function read(box: Box, node: Node, left: number, top: number) {
  const layout = node.getComputedLayout();
  Object.assign(box, {
    x: left + layout.left,
    y: top + layout.top,
    width: layout.width,
    height: layout.height,
  });
  if (box.runs) {
    const side = (edge: Edge) => node.getComputedPadding(edge) + node.getComputedBorder(edge);
    const [innerX, innerY] = [side(Edge.Left), side(Edge.Top)];
    box.inner = {
      x: box.x + innerX,
      y: box.y + innerY,
      width: box.width - innerX - side(Edge.Right),
      height: box.height - innerY - side(Edge.Bottom),
    };
  } else for (const [place, child] of box.children.entries()) read(child, node.getChild(place), box.x, box.y);
}

/** Gives every box its place, as the phone's own engine finds it. */
export function layOut(root: Box, size: { width?: number; height?: number } = {}) {
  const node = build(root);
  if (size.width) node.setWidth(size.width);
  if (size.height) node.setHeight(size.height);
  node.calculateLayout(undefined, undefined, Direction.LTR);
  read(root, node, 0, 0);
  node.freeRecursive();
}
