import { writeFileSync } from 'node:fs';
import type { Canvas, Paint, Path, Surface } from 'canvaskit-wasm';
import type { Box, Rect, Style } from './box';
import { composeText, fitText, kit, toColor, toNumber } from './letters';
import { loadPicture } from './pictures';

// Enough to see whether a page is right: no shadows, nothing that Skia draws for the app.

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

/** It follows the corners, and each side may have a width and a colour of its own. */
function drawBorder(canvas: Canvas, box: Box, paint: Paint) {
  const { x, y, width, height, style } = box;
  const widthOf = (side: string) => toNumber(style[`border${side}Width`] ?? style.borderWidth);
  const [top, right, bottom, left] = [widthOf('Top'), widthOf('Right'), widthOf('Bottom'), widthOf('Left')];
  if (Math.max(top, right, bottom, left) === 0) return;
  const outer = outline(box);
  const thickness = [left, top, -right, -bottom, -left, -top, -right, -top, -right, -bottom, -left, -bottom];
  const inner = outer.map((size, place) => {
    const shrunk = size + (thickness[place] ?? 0);
    return place < 4 ? shrunk : Math.max(0, shrunk);
  });
  // Two sides meet on the line through the corner, up to where the next two do.
  const reach = Math.min(width / (left + right), height / (top + bottom));
  const [startX, startY, endX, endY] = [
    x + left * reach,
    y + top * reach,
    x + width - right * reach,
    y + height - bottom * reach,
  ];
  const sides = {
    Top: [x, y, x + width, y, endX, startY, startX, startY],
    Right: [x + width, y, x + width, y + height, endX, endY, endX, startY],
    Bottom: [x + width, y + height, x, y + height, startX, endY, endX, endY],
    Left: [x, y + height, x, y, startX, startY, startX, endY],
  };
  for (const [side, corners] of Object.entries(sides)) {
    if (widthOf(side) === 0) continue;
    const room = new kit.PathBuilder().addPolygon(corners, true).detachAndDelete();
    paint.setColor(toColor(style[`border${side}Color`] ?? style.borderColor ?? '#000000'));
    canvas.save();
    canvas.clipPath(room, kit.ClipOp.Intersect, false);
    canvas.drawDRRect(outer, inner, paint);
    canvas.restore();
    room.delete();
  }
}

/** An iPhone takes all that a line is too low for its face from the top of the line. All others share it out. */
function raiseOnIPhone(box: Box): number {
  if (process.env.LAYOUT_PHONE !== 'iphone' || box.type !== 'Text') return 0;
  const runs = box.runs?.map((run) => ({ ...run, style: { ...run.style, lineHeight: undefined } }));
  const free = composeText({ ...box, runs });
  free.layout(1e5);
  const height = free.getHeight() / Math.max(1, free.getNumberOfLines());
  const lacking = height - toNumber(box.style.lineHeight, height);
  free.delete();
  return Math.max(0, lacking / 2);
}

function drawText(canvas: Canvas, box: Box) {
  const { x, y, width, height } = box.inner as Rect;
  const text = fitText(box, width);
  // A field of one line keeps it in the middle.
  const isField = box.type === 'TextInput' && !box.props.multiline;
  // Phones draw nothing of a text outside its own view.
  canvas.clipRect(kit.XYWHRect(box.x, box.y, box.width, box.height), kit.ClipOp.Intersect, true);
  canvas.drawParagraph(text, x, y + (isField ? (height - text.getHeight()) / 2 : -raiseOnIPhone(box)));
  text.delete();
}

interface Drawing {
  gradients: Map<string, Box>;
  width: number;
  height: number;
}

const inShare = (value: unknown, whole: number) =>
  String(value).endsWith('%') ? (toNumber(value) / 100) * whole : toNumber(value);

function toPath({ type, props }: Box, { width: roomWidth, height: roomHeight }: Drawing) {
  const across = (name: string) => inShare(props[name], roomWidth);
  const down = (name: string) => inShare(props[name], roomHeight);
  if (type === 'RNSVGPath') return kit.Path.MakeFromSVGString(String(props.d));
  const path = new kit.PathBuilder();
  const [rx, ry] = [across('rx'), down('ry')];
  if (type === 'RNSVGCircle') path.addCircle(across('cx'), down('cy'), across('r'));
  if (type === 'RNSVGEllipse') path.addOval(kit.XYWHRect(across('cx') - rx, down('cy') - ry, 2 * rx, 2 * ry));
  if (type === 'RNSVGRect') {
    const room = kit.XYWHRect(across('x'), down('y'), across('width'), down('height'));
    path.addRRect(kit.RRectXY(room, rx || ry, ry || rx));
  }
  if (type === 'RNSVGLine') path.moveTo(across('x1'), down('y1')).lineTo(across('x2'), down('y2'));
  return path.detachAndDelete();
}

/** A colour, or a gradient across the shape or the whole drawing. */
function dipInto(paint: Paint, ink: unknown, opacity: number, { gradients }: Drawing, shape?: Path) {
  const { payload, brushRef } = ink as { payload?: number; brushRef?: string };
  const gradient = gradients.get(brushRef ?? '');
  const color = Float32Array.from(toColor(gradient ? '#000000' : (payload ?? '#888888')));
  color[3] = (color[3] ?? 1) * opacity;
  paint.setColor(color);
  paint.setShader(null);
  if (!gradient) return;
  const { props, type } = gradient;
  const stops = (props.gradient as number[]).filter((_, place) => place % 2 === 0);
  const colors = (props.gradient as number[]).filter((_, place) => place % 2 === 1).map(toColor);
  const at = (...names: string[]) => names.map((name) => inShare(props[name], 1));
  const [left = 0, top = 0, right = 1, bottom = 1] = shape?.getBounds() ?? [];
  const isOfShape = !props.gradientUnits;
  const toShape = isOfShape ? [right - left, 0, left, 0, bottom - top, top, 0, 0, 1] : kit.Matrix.identity();
  const [a = 1, b = 0, c = 0, d = 1, e = 0, f = 0] = (props.gradientTransform ?? []) as number[];
  const matrix = kit.Matrix.multiply(toShape, [a, c, e, b, d, f, 0, 0, 1]);
  const { Clamp } = kit.TileMode;
  paint.setShader(
    type === 'RNSVGRadialGradient'
      ? kit.Shader.MakeRadialGradient(at('cx', 'cy'), at('rx')[0] ?? 0.5, colors, stops, Clamp, matrix)
      : kit.Shader.MakeLinearGradient(at('x1', 'y1'), at('x2', 'y2'), colors, stops, Clamp, matrix),
  );
}

/** A part of a drawing. Fill, stroke and letters come down from the parts around it. */
function drawVector(canvas: Canvas, part: Box, drawing: Drawing, above: Style) {
  const { type, props, children, source } = part;
  if (/Defs|Gradient|ClipPath|Mask/.test(type)) return;
  const own = Object.fromEntries(
    ((props.propList ?? []) as string[]).map((name) => [name, props[name] ?? null]),
  );
  const opacity = Number(above.opacity ?? 1) * Number(props.opacity ?? 1);
  const look: Style = {
    ...above,
    ...own,
    font: { ...(above.font as Style), ...(props.font as Style) },
    opacity,
  };
  canvas.save();
  const [a = 1, b = 0, c = 0, d = 1, e = 0, f = 0] = (props.matrix ?? []) as number[];
  canvas.concat([a, c, e, b, d, f, 0, 0, 1]);
  const paint = new kit.Paint();
  paint.setAntiAlias(true);
  if (/Path|Circle|Rect|Ellipse|Line$/.test(type)) {
    const path = toPath(part, drawing);
    if (path && look.fill !== null) {
      const strength = opacity * Number(look.fillOpacity ?? 1);
      dipInto(paint, look.fill || { payload: 0xff000000 }, strength, drawing, path);
      canvas.drawPath(path, paint);
    }
    if (path && look.stroke) {
      paint.setStyle(kit.PaintStyle.Stroke);
      paint.setStrokeWidth(toNumber(look.strokeWidth, 1));
      dipInto(paint, look.stroke, opacity * Number(look.strokeOpacity ?? 1), drawing, path);
      if (look.strokeLinecap === 1) paint.setStrokeCap(kit.StrokeCap.Round);
      if (Array.isArray(look.strokeDasharray))
        paint.setPathEffect(kit.PathEffect.MakeDash(look.strokeDasharray.map((length) => toNumber(length))));
      canvas.drawPath(path, paint);
    }
    path?.delete();
  }
  if (source) {
    paint.setAlphaf(opacity);
    const [x, width] = [inShare(props.x, drawing.width), inShare(props.width, drawing.width)];
    const [y, height] = [inShare(props.y, drawing.height), inShare(props.height, drawing.height)];
    const contentFit = props.align === 'none' ? 'fill' : 'contain';
    drawPicture(canvas, { ...part, x, y, width, height, props: { contentFit } }, paint);
  }
  const [x, y] = [props.x, props.y].map((place) => [place].flat()[0]);
  if (type === 'RNSVGTSpan' && props.content) {
    const { fontSize, fontFamily, textAnchor } = look.font as Style;
    const { payload = 0xff000000 } = (look.fill ?? {}) as { payload?: number };
    const style = { fontSize: toNumber(fontSize, 12), fontFamily, color: payload };
    const text = composeText({ style, runs: [{ text: String(props.content), style }] });
    text.layout(1e4);
    const back = { middle: 0.5, end: 1 }[String(textAnchor)] ?? 0;
    const left = toNumber(x ?? above.x) - back * text.getMaxIntrinsicWidth();
    canvas.drawParagraph(text, left, toNumber(y ?? above.y) - text.getAlphabeticBaseline());
    text.delete();
  }
  const place = type === 'RNSVGText' ? { x, y } : {};
  for (const child of children) drawVector(canvas, child, drawing, { ...look, ...place });
  paint.delete();
  canvas.restore();
}

function drawDrawing(canvas: Canvas, { x, y, width, height, props, children }: Box) {
  const gradients = new Map<string, Box>();
  const note = (part: Box) => {
    if (part.props.gradient) gradients.set(String(part.props.name), part);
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
  const drawing = { gradients, width: viewWidth || width, height: viewHeight || height };
  for (const child of children) drawVector(canvas, child, drawing, {});
}

let surface: Surface | null = null;

const BLUR_RADIUS = 20;
const TINTS = { dark: [25, 0.69], light: [249, 0.78], other: [255, 0.44] };

/** iPhones blur what lies behind. Android does so from its version 12 on, and older ones only tint it, as here. */
function drawBlur(canvas: Canvas, { x, y, width, height, props }: Box, paint: Paint) {
  const strength = toNumber(props.intensity) / 100;
  const room = kit.XYWHRect(x, y, width, height);
  if (process.env.LAYOUT_PHONE === 'iphone' && strength > 0) {
    const radius = strength * BLUR_RADIUS;
    const [scale = 1, , left = 0, , , top = 0] = canvas.getTotalMatrix();
    const [startX, startY] = [x * scale + left, y * scale + top];
    const behind = surface?.makeImageSnapshot([
      startX,
      startY,
      startX + width * scale,
      startY + height * scale,
    ]);
    const { Clamp } = kit.TileMode;
    const place = [1 / scale, 0, x, 0, 1 / scale, y, 0, 0, 1];
    const soft = new kit.Paint();
    soft.setImageFilter(kit.ImageFilter.MakeBlur(radius, radius, Clamp, null));
    if (behind)
      soft.setShader(
        behind.makeShaderOptions(Clamp, Clamp, kit.FilterMode.Linear, kit.MipmapMode.None, place),
      );
    canvas.save();
    canvas.clipRect(room, kit.ClipOp.Intersect, true);
    const around = 3 * radius;
    canvas.drawRect(kit.LTRBRect(x - around, y - around, x + width + around, y + height + around), soft);
    canvas.restore();
    soft.delete();
    behind?.delete();
  }
  const tint = /dark|light/i.exec(String(props.tint))?.[0].toLowerCase() as 'dark' | 'light' | undefined;
  const [grey = 0, share = 0] = TINTS[tint ?? 'other'];
  paint.setColor(kit.Color(grey, grey, grey, strength * share));
  canvas.drawRect(room, paint);
}

/** No further than to the end of what the list holds. */
function scroll(canvas: Canvas, { width, height, children: [content], props }: Box) {
  const { x, y } = (props.contentOffset ?? {}) as { x?: number; y?: number };
  if (!content) return;
  const within = (place: unknown, most: number) => Math.max(0, Math.min(toNumber(place), most));
  canvas.translate(-within(x, content.width - width), -within(y, content.height - height));
}

function drawChildren(canvas: Canvas, box: Box) {
  const { type, children } = box;
  scroll(canvas, box);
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
  if (box.props.intensity !== undefined) drawBlur(canvas, box, paint);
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
  surface = kit.MakeSurface(Math.round(width * SCALE), Math.round(height * SCALE));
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
