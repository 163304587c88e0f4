import type { SkPicture } from '@shopify/react-native-skia';
import type { GrDirectContext, SkPicture as Picture, Surface } from 'canvaskit-wasm';
import { createFramePace } from './frame-pace';

// One for all canvases: they share the machine.
const pace = createFramePace(window.devicePixelRatio);

type DrawnPicture = SkPicture & { ref: Picture };

/** A canvas in the page that shows the last picture it was given, and works only when it is given one. */
export class Screen {
  private readonly canvas = document.createElement('canvas');
  private readonly resizing = new ResizeObserver(() => this.redraw());
  private graphics = 0;
  private memory: GrDirectContext | null = null;
  private surface: Surface | null = null;
  private picture: DrawnPicture | null = null;
  private frame = 0;
  private hasDrawn = false;
  private isLost = false;

  constructor(
    private readonly host: HTMLElement,
    private readonly onDrawn: () => void,
  ) {
    this.canvas.style.cssText = 'display:block;width:100%;height:100%';
    host.append(this.canvas);
    this.canvas.addEventListener('webglcontextlost', this.forget);
    this.canvas.addEventListener('webglcontextrestored', this.recover);
    this.resizing.observe(host);
  }

  setPicture = (picture: SkPicture): void => {
    this.picture?.dispose();
    this.picture = picture as DrawnPicture;
    this.redraw();
  };

  close(): void {
    cancelAnimationFrame(this.frame);
    this.resizing.disconnect();
    this.canvas.removeEventListener('webglcontextlost', this.forget);
    this.surface?.delete();
    this.memory?.releaseResourcesAndAbandonContext();
    this.picture?.dispose();
    this.picture = null;
    if (this.graphics) CanvasKit.deleteContext(this.graphics);
    this.canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext();
    this.canvas.remove();
  }

  private redraw = (): void => {
    this.frame ||= requestAnimationFrame((now) => {
      this.frame = 0;
      this.draw(now);
    });
  };

  // The browser takes graphics memory back when it needs it, and gives new one later only if this is wanted.
  private forget = (event: Event): void => {
    event.preventDefault();
    this.isLost = true;
    CanvasKit.deleteContext(this.graphics);
    this.graphics = 0;
    this.surface = null;
    this.memory = null;
  };

  private recover = (): void => {
    this.isLost = false;
    this.redraw();
  };

  private draw(now: number): void {
    const { clientWidth, clientHeight } = this.host;
    if (this.isLost || !this.picture || !clientWidth || !clientHeight) return;
    pace.note(now);
    // The page may show the canvas larger or smaller than it is laid out.
    const scale = (this.host.getBoundingClientRect().width / clientWidth) * pace.ratio;
    const surface = this.surfaceOf(Math.round(clientWidth * scale), Math.round(clientHeight * scale));
    if (!surface) return;
    const canvas = surface.getCanvas();
    canvas.clear(CanvasKit.TRANSPARENT);
    canvas.save();
    canvas.scale(surface.width() / clientWidth, surface.height() / clientHeight);
    canvas.drawPicture(this.picture.ref);
    canvas.restore();
    surface.flush();
    if (!this.hasDrawn) this.onDrawn();
    this.hasDrawn = true;
  }

  private surfaceOf(width: number, height: number): Surface | null {
    if (this.surface?.width() === width && this.surface.height() === height) return this.surface;
    this.surface?.delete();
    this.canvas.width = width;
    this.canvas.height = height;
    this.graphics ||= CanvasKit.GetWebGLContext(this.canvas);
    this.memory ??= CanvasKit.MakeWebGLContext(this.graphics);
    this.surface =
      this.memory && CanvasKit.MakeOnScreenGLSurface(this.memory, width, height, CanvasKit.ColorSpace.SRGB);
    return this.surface;
  }
}
