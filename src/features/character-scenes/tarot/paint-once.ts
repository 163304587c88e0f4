import {
  type BlurStyle,
  type DecodedPicture,
  PaintStyle,
  type SkCanvas,
  Skia,
  type SkPaint,
} from '@/platform/drawing/canvas';

/** What a picture shows, in units of the stage around an origin of its own. */
interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * To blur a moving shape, or to find its edges, is dear when it's done for every frame. So it is painted once, and the
 * picture moves. `sharpness` is how many pixels a unit gets.
 */
export function paintOnce(
  frame: Frame,
  sharpness: number,
  paint: (canvas: SkCanvas) => void,
): DecodedPicture | null {
  const surface = Skia.Surface.Make(frame.width * sharpness, frame.height * sharpness);
  if (!surface) return null;
  const canvas = surface.getCanvas();
  canvas.scale(sharpness, sharpness);
  canvas.translate(-frame.x, -frame.y);
  paint(canvas);
  return surface.makeImageSnapshot();
}

interface Brush {
  color: string;
  blur?: { style: BlurStyle; radius: number };
  lineWidth?: number;
}

export function brush({ color, blur, lineWidth }: Brush): SkPaint {
  const paint = Skia.Paint();
  paint.setAntiAlias(true);
  paint.setColor(Skia.Color(color));
  if (blur) paint.setMaskFilter(Skia.MaskFilter.MakeBlur(blur.style, blur.radius, true));
  if (lineWidth) {
    paint.setStyle(PaintStyle.Stroke);
    paint.setStrokeWidth(lineWidth);
  }
  return paint;
}

export function drawOutline(canvas: SkCanvas, outline: string, paint: SkPaint): void {
  const path = Skia.Path.MakeFromSVGString(outline);
  if (path) canvas.drawPath(path, paint);
}
