import { writeFileSync } from 'node:fs';
import type { Canvas, Paint } from 'canvaskit-wasm';
import type { Box, Rect, Style } from './box';
import { composeText, kit, toColor, toNumber } from './letters';
import { loadPicture } from './pictures';

// Enough to see whether a page is right: no shadows, no blur, nothing that Skia draws for the app.

function outline({ x, y, width, height, style, props }: Box, inset = 0): Float32Array {
  const most = Math.min(width, height) / 2;
  const toRadius = (value: unknown) => {
    const points = String(value).endsWith('%') ? (toNumber(value) / 100) * width : toNumber(value);
    return Math.max(0, Math.min(points, most) - inset);
  };
  const corner = (...names: string[]) =>
    toRadius(
      names.map((name) => style[`border${name}Radius`]).find((value) => value != null) ?? style.borderRadius,
    );
  const corners = [
    corner('TopLeft', 'TopStart'),
    corner('TopRight', 'TopEnd'),
    corner('BottomRight', 'BottomEnd'),
    corner('BottomLeft', 'BottomStart'),
  ].flatMap((radius) => [radius, radius]);
  const radii = Array.isArray(props.borderRadii) ? props.borderRadii.map(toRadius) : corners;
  return Float32Array.of(x + inset, y + inset, x + width - inset, y + height - inset, ...radii);
}

function applyTransform(canvas: Canvas, { x, y, width, height, style }: Box) {
  if (!Array.isArray(style.transform)) return;
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  canvas.translate(middleX, middleY);
  for (const step of style.transform as Style[]) {
    const [name = '', value] = Object.entries(step)[0] ?? [];
    const points = (size: number) =>
      String(value).endsWith('%') ? (toNumber(value) / 100) * size : toNumber(value);
    if (name === 'translateX') canvas.translate(points(width), 0);
    if (name === 'translateY') canvas.translate(0, points(height));
    if (name.startsWith('scale'))
      canvas.scale(name === 'scaleY' ? 1 : toNumber(value), name === 'scaleX' ? 1 : toNumber(value));
    if (/^rotateZ?$/.test(name))
      canvas.rotate(toNumber(value) * (String(value).endsWith('rad') ? 180 / Math.PI : 1), 0, 0);
  }
  canvas.translate(-middleX, -middleY);
}

function drawPicture(canvas: Canvas, box: Box, paint: Paint) {
  const picture = loadPicture(box.source ?? '');
  if (!picture) {
    paint.setColor(kit.Color4f(0.6, 0.6, 0.8, 0.35));
    canvas.drawRRect(outline(box), paint);
    return;
  }
  const fit = box.props.contentFit ?? box.props.resizeMode ?? box.style.resizeMode ?? 'cover';
  const [width, height] = [picture.width(), picture.height()];
  const scales = [box.width / width, box.height / height];
  const scale = fit === 'contain' ? Math.min(...scales) : Math.max(...scales);
  const [shownWidth, shownHeight] =
    fit === 'contain' || fit === 'cover' ? [width * scale, height * scale] : [box.width, box.height];
  const left = box.x + (box.width - shownWidth) / 2;
  const top = box.y + (box.height - shownHeight) / 2;
  const tint = box.props.tintColor ?? box.style.tintColor;
  if (tint) paint.setColorFilter(kit.ColorFilter.MakeBlend(toColor(tint), kit.BlendMode.SrcIn));
  canvas.save();
  canvas.clipRRect(outline(box), kit.ClipOp.Intersect, true);
  canvas.drawImageRectOptions(
    picture,
    kit.XYWHRect(0, 0, width, height),
    kit.XYWHRect(left, top, shownWidth, shownHeight),
    kit.FilterMode.Linear,
    kit.MipmapMode.Linear,
    paint,
  );
  canvas.restore();
  paint.setColorFilter(null);
}

function drawGradient(canvas: Canvas, box: Box, paint: Paint) {
  const { colors, locations, startPoint = [0.5, 0], endPoint = [0.5, 1] } = box.props;
  if (!Array.isArray(colors)) return;
  const at = (point: unknown) => {
    const [x = 0, y = 0] = point as number[];
    return [box.x + x * box.width, box.y + y * box.height];
  };
  const stops = (locations as number[] | undefined) ?? null;
  const { Clamp } = kit.TileMode;
  paint.setShader(
    kit.Shader.MakeLinearGradient(at(startPoint), at(endPoint), colors.map(toColor), stops, Clamp),
  );
  canvas.drawRRect(outline(box), paint);
  paint.setShader(null);
}

function drawBorder(canvas: Canvas, box: Box, paint: Paint) {
  const { x, y, width, height, style } = box;
  const stroke = (side: string) => {
    const thickness = toNumber(style[`border${side}Width`]);
    paint.setStrokeWidth(thickness);
    paint.setColor(toColor(style[`border${side}Color`] ?? style.borderColor ?? '#000000'));
    return thickness > 0;
  };
  paint.setStyle(kit.PaintStyle.Stroke);
  if (stroke('')) canvas.drawRRect(outline(box, toNumber(style.borderWidth) / 2), paint);
  else {
    if (stroke('Top')) canvas.drawLine(x, y, x + width, y, paint);
    if (stroke('Bottom')) canvas.drawLine(x, y + height, x + width, y + height, paint);
  }
  paint.setStyle(kit.PaintStyle.Fill);
}

/** An iPhone takes all that a line is too low for its face from the top of the line. All others share it out. */
function raiseOnIPhone(box: Box): number {
  if (process.env.LAYOUT_PHONE !== 'iphone' || box.type !== 'Text') return 0;
  const runs = box.runs?.map((run) => ({ ...run, style: { ...run.style, lineHeight: undefined } }));
  const free = composeText({ ...box, runs });
  free.layout(1e5);
  const lacking = free.getHeight() - toNumber(box.style.lineHeight, free.getHeight());
  free.delete();
  return Math.max(0, lacking / 2);
}

function drawText(canvas: Canvas, box: Box) {
  const { x, y, width, height } = box.inner as Rect;
  const text = composeText(box);
  text.layout(width + 0.01);
  // A field of one line keeps it in the middle.
  const isField = box.type === 'TextInput' && !box.props.multiline;
  // Phones draw nothing of a text outside its own view.
  canvas.clipRect(kit.XYWHRect(box.x, box.y, box.width, box.height), kit.ClipOp.Intersect, true);
  canvas.drawParagraph(text, x, y + (isField ? (height - text.getHeight()) / 2 : -raiseOnIPhone(box)));
  text.delete();
}

type Brushes = Map<string, unknown[]>;

function toPath({ type, props }: Box) {
  const [x, y, width, height, cx, cy, r, rx, ry] = [
    'x',
    'y',
    'width',
    'height',
    'cx',
    'cy',
    'r',
    'rx',
    'ry',
  ].map((name) => toNumber(props[name])) as [
    number,
    number,
    number,
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  if (type === 'RNSVGPath') return kit.Path.MakeFromSVGString(String(props.d));
  const path = new kit.PathBuilder();
  if (type === 'RNSVGCircle') path.addCircle(cx, cy, r);
  if (type === 'RNSVGEllipse') path.addOval(kit.XYWHRect(cx - rx, cy - ry, 2 * rx, 2 * ry));
  if (type === 'RNSVGRect') path.addRRect(kit.RRectXY(kit.XYWHRect(x, y, width, height), rx || ry, ry || rx));
  if (type === 'RNSVGLine')
    path.moveTo(toNumber(props.x1), toNumber(props.y1)).lineTo(toNumber(props.x2), toNumber(props.y2));
  return path.detachAndDelete();
}

/** A part of a drawing. Fill, stroke and letters come down from the parts around it. */
function drawVector(canvas: Canvas, part: Box, brushes: Brushes, above: Style) {
  const { type, props, children } = part;
  if (/Defs|Gradient|ClipPath|Mask/.test(type)) return;
  const own = Object.fromEntries(
    ((props.propList ?? []) as string[]).map((name) => [name, props[name] ?? null]),
  );
  const look: Style = { ...above, ...own, font: { ...(above.font as Style), ...(props.font as Style) } };
  const toInk = (brush: unknown) => {
    const { type: kind, payload, brushRef } = brush as { type: number; payload: number; brushRef: string };
    // Of a gradient, its first colour.
    return toColor(kind === 1 ? (brushes.get(brushRef)?.[1] ?? 0xff888888) : payload);
  };
  canvas.save();
  const [a = 1, b = 0, c = 0, d = 1, e = 0, f = 0] = (props.matrix ?? []) as number[];
  canvas.concat([a, c, e, b, d, f, 0, 0, 1]);
  const paint = new kit.Paint();
  paint.setAntiAlias(true);
  if (/Path|Circle|Rect|Ellipse|Line$/.test(type)) {
    const path = toPath(part);
    if (path && look.fill !== null) {
      paint.setColor(look.fill ? toInk(look.fill) : kit.BLACK);
      canvas.drawPath(path, paint);
    }
    if (path && look.stroke) {
      paint.setStyle(kit.PaintStyle.Stroke);
      paint.setStrokeWidth(toNumber(look.strokeWidth, 1));
      paint.setColor(toInk(look.stroke));
      if (look.strokeLinecap === 1) paint.setStrokeCap(kit.StrokeCap.Round);
      canvas.drawPath(path, paint);
    }
    path?.delete();
  }
  if (type === 'RNSVGTSpan' && props.content) {
    const { fontSize, fontFamily, textAnchor } = look.font as Style;
    const style = {
      fontSize: toNumber(fontSize, 12),
      fontFamily,
      color: look.fill ? toInk(look.fill) : '#000000',
    };
    const text = composeText({ style, runs: [{ text: String(props.content), style }] });
    text.layout(1e4);
    const back = { middle: 0.5, end: 1 }[String(textAnchor)] ?? 0;
    const x = toNumber([props.x ?? above.x].flat()[0]) - back * text.getMaxIntrinsicWidth();
    canvas.drawParagraph(text, x, toNumber([props.y ?? above.y].flat()[0]) - text.getAlphabeticBaseline());
    text.delete();
  }
  const place = type === 'RNSVGText' ? { x: props.x, y: props.y } : {};
  for (const child of children) drawVector(canvas, child, brushes, { ...look, ...place });
  paint.delete();
  canvas.restore();
}

function drawDrawing(canvas: Canvas, { x, y, width, height, props, children }: Box) {
  const brushes: Brushes = new Map();
  const note = (part: Box) => {
    if (Array.isArray(part.props.gradient)) brushes.set(String(part.props.name), part.props.gradient);
    part.children.forEach(note);
  };
  children.forEach(note);
  canvas.translate(x, y);
  canvas.clipRect(kit.XYWHRect(0, 0, width, height), kit.ClipOp.Intersect, true);
  const [viewWidth, viewHeight] = [toNumber(props.vbWidth), toNumber(props.vbHeight)];
  if (viewWidth > 0) {
    const scales = [width / viewWidth, height / viewHeight] as const;
    const [across, down] = props.align === 'none' ? scales : [Math.min(...scales), Math.min(...scales)];
    canvas.translate((width - viewWidth * across) / 2, (height - viewHeight * down) / 2);
    canvas.scale(across, down);
    canvas.translate(-toNumber(props.minX), -toNumber(props.minY));
  }
  for (const child of children) drawVector(canvas, child, brushes, {});
}

function drawChildren(canvas: Canvas, { type, children, props }: Box) {
  const scrolled = props.contentOffset as { x?: number; y?: number } | undefined;
  canvas.translate(-toNumber(scrolled?.x), -toNumber(scrolled?.y));
  // The first child of a masked view is its mask.
  const mask = type === 'RNCMaskedView' ? children[0] : undefined;
  if (mask) canvas.saveLayer();
  const shown = children.filter((child) => child !== mask);
  const toLevel = ({ style }: Box) => toNumber(style.zIndex);
  for (const child of shown.sort((one, other) => toLevel(one) - toLevel(other))) draw(canvas, child);
  if (!mask) return;
  const cut = new kit.Paint();
  cut.setBlendMode(kit.BlendMode.DstIn);
  canvas.saveLayer(cut);
  draw(canvas, mask);
  canvas.restore();
  canvas.restore();
  cut.delete();
}

function draw(canvas: Canvas, box: Box) {
  const { type, style } = box;
  if (style.display === 'none' || style.opacity === 0) return;
  const paint = new kit.Paint();
  const before = canvas.save();
  applyTransform(canvas, box);
  if (typeof style.opacity === 'number' && style.opacity < 1) {
    paint.setAlphaf(style.opacity);
    canvas.saveLayer(paint);
    paint.setAlphaf(1);
  }
  paint.setAntiAlias(true);
  if (style.backgroundColor) {
    paint.setColor(toColor(style.backgroundColor));
    canvas.drawRRect(outline(box), paint);
    paint.setColor(kit.BLACK);
  }
  if (type.endsWith('LinearGradient')) drawGradient(canvas, box, paint);
  if (box.source) drawPicture(canvas, box, paint);
  drawBorder(canvas, box, paint);
  paint.delete();
  if (style.overflow === 'hidden' || style.overflow === 'scroll')
    canvas.clipRRect(outline(box), kit.ClipOp.Intersect, true);
  if (box.runs) drawText(canvas, box);
  else if (type.startsWith('RNSVGSvg')) drawDrawing(canvas, box);
  else drawChildren(canvas, box);
  canvas.restoreToCount(before);
}

/** Draws windows, one on the other. They come as text: the app's world has arrays of its own. */
export function drawScreen(
  windows: string,
  { width, height }: { width: number; height: number },
  file: string,
) {
  const SCALE = 1.5;
  const surface = kit.MakeSurface(Math.round(width * SCALE), Math.round(height * SCALE));
  if (!surface) throw new Error('There is no room to draw in');
  const canvas = surface.getCanvas();
  canvas.clear(kit.WHITE);
  canvas.scale(SCALE, SCALE);
  for (const window of JSON.parse(windows) as Box[]) draw(canvas, window);
  const picture = surface.makeImageSnapshot();
  writeFileSync(file, picture.encodeToBytes() ?? '');
  picture.delete();
  surface.delete();
}
