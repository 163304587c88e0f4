import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import startEngine, { type CanvasKit, type Image } from 'canvaskit-wasm/bin/full/canvaskit';
import type { Size } from '../stage/stage';

const ASSETS = resolve(import.meta.dirname, '../../../assets');
const engine: Promise<CanvasKit> = startEngine();

export type Uniforms = Record<string, number | readonly number[]>;

export interface Drawing extends Size {
  source: string;
  // Files under src/assets, or colours; in the order in which the shader declares them.
  pictures: readonly { of: string; outside: 'nothing' | 'edge' }[];
  uniforms: Uniforms;
}

/** Draws a scene's shader without a screen, a pixel for each of its units. */
export async function paint({ source, pictures, uniforms, width, height }: Drawing): Promise<Image> {
  const kit = await engine;
  const effect = kit.RuntimeEffect.Make(source, (error) => {
    throw new Error(error);
  });
  const surface = kit.MakeSurface(width, height);
  if (!effect || !surface) throw new Error('The shader cannot be drawn');

  const children = pictures.map(({ of, outside }) => {
    if (of.startsWith('#')) return kit.Shader.MakeColor(kit.parseColorString(of), kit.ColorSpace.SRGB);
    const picture = kit.MakeImageFromEncoded(readFileSync(resolve(ASSETS, of))) as Image;
    const tile = outside === 'edge' ? kit.TileMode.Clamp : kit.TileMode.Decal;
    return picture.makeShaderOptions(tile, tile, kit.FilterMode.Linear, kit.MipmapMode.None);
  });
  const values = Array.from({ length: effect.getUniformCount() }, (_, index) => {
    const value = uniforms[effect.getUniformName(index)];
    if (value === undefined) throw new Error(`${effect.getUniformName(index)} has no value`);
    return value;
  });

  const brush = new kit.Paint();
  brush.setShader(effect.makeShaderWithChildren(values.flat(), children));
  surface.getCanvas().drawRect(kit.XYWHRect(0, 0, width, height), brush);
  return surface.makeImageSnapshot();
}

export function pixelsOf(image: Image): Uint8Array {
  const info = { ...image.getImageInfo(), colorSpace: image.getColorSpace() };
  return image.readPixels(0, 0, info) as Uint8Array;
}

/** The largest difference between two pictures in any colour of any pixel, from 0 to 255. */
export function differenceOf(one: Image, other: Image): number {
  const others = pixelsOf(other);
  return pixelsOf(one).reduce(
    (largest, value, index) => Math.max(largest, Math.abs(value - (others[index] ?? 0))),
    0,
  );
}
