import {
  type DecodedPicture,
  Group,
  ImageShader,
  Rect,
  Shader,
  type ShaderProgram,
  type Uniforms,
} from '@/platform/drawing/canvas';
import type { Box } from '../stage/stage';
import { PictureLayer, SMOOTH } from './PictureLayer';

interface ShadedPart {
  box: Box;
  program: ShaderProgram | null;
}

interface ShaderLayerProps {
  box: Box;
  // Without one the picture stands still.
  program?: ShaderProgram | null;
  // Below this the picture stands still, and is only copied.
  movingHeight?: number;
  // Places in the box that need more work than the rest. They are drawn over it, by programs that know the same
  // pictures and values.
  details?: readonly ShadedPart[];
  // What the shaders read, in the order in which they declare them. The first is the layer's own picture. Outside
  // of a picture is nothing, or its edge goes on.
  pictures: readonly { picture: DecodedPicture | null; outside: 'nothing' | 'edge' }[];
  uniforms: { readonly value: Uniforms };
  // How the picture lies in the box when it can't be shaded. Not given for the ground, which is there already.
  plain?: { fit: 'fill' | 'contain'; box?: Box };
}

export function ShaderLayer({
  box,
  program = null,
  movingHeight = box.height,
  details = [],
  pictures,
  uniforms,
  plain,
}: ShaderLayerProps) {
  const isDecoded = pictures.every(({ picture }) => picture);
  const whole = { ...box, left: 0, top: 0 };
  const wholeRect = { x: 0, y: 0, width: box.width, height: box.height };
  // Two parts that meet would both be thin along their common edge.
  const isWhole = movingHeight === box.height;
  const parts = [{ box: { ...whole, height: movingHeight }, program }, ...details];
  return (
    <Group transform={[{ translateX: box.left }, { translateY: box.top }]}>
      {plain && !(program && isDecoded) && (
        <PictureLayer box={plain.box ?? whole} picture={pictures[0]?.picture ?? null} fit={plain.fit} />
      )}
      {program && isDecoded && movingHeight < box.height && (
        <Rect x={0} y={movingHeight} width={box.width} height={box.height - movingHeight} antiAlias={false}>
          <ImageShader image={pictures[0]?.picture ?? null} fit="fill" rect={wholeRect} sampling={SMOOTH} />
        </Rect>
      )}
      {isDecoded &&
        parts.map(
          ({ box: { left, top, width, height }, program: source }) =>
            source && (
              <Rect key={`${left} ${top}`} x={left} y={top} width={width} height={height} antiAlias={isWhole}>
                <Shader source={source} uniforms={uniforms}>
                  {pictures.map(({ picture, outside }, index) => {
                    const tile = outside === 'edge' ? 'clamp' : 'decal';
                    // biome-ignore lint/suspicious/noArrayIndexKey: their order is what tells them apart
                    return <ImageShader key={index} image={picture} tx={tile} ty={tile} sampling={SMOOTH} />;
                  })}
                </Shader>
              </Rect>
            ),
        )}
    </Group>
  );
}
