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

interface ShaderLayerProps {
  box: Box;
  program: ShaderProgram | null;
  // What the shader reads, in the order in which it declares them. The first is the layer's own picture. Outside
  // of a picture is nothing, or its edge goes on.
  pictures: readonly { picture: DecodedPicture | null; outside: 'nothing' | 'edge' }[];
  uniforms: { readonly value: Uniforms };
  // How the picture lies in the box when it can't be shaded.
  plain: { fit: 'fill' | 'contain'; box?: Box };
}

export function ShaderLayer({ box, program, pictures, uniforms, plain }: ShaderLayerProps) {
  const place = [{ translateX: box.left }, { translateY: box.top }];
  if (!program || pictures.some(({ picture }) => !picture)) {
    return (
      <Group transform={place}>
        <PictureLayer
          box={plain.box ?? { ...box, left: 0, top: 0 }}
          picture={pictures[0]?.picture ?? null}
          fit={plain.fit}
        />
      </Group>
    );
  }
  return (
    <Group transform={place}>
      <Rect x={0} y={0} width={box.width} height={box.height}>
        <Shader source={program} uniforms={uniforms}>
          {pictures.map(({ picture, outside }, index) => {
            const tile = outside === 'edge' ? 'clamp' : 'decal';
            // biome-ignore lint/suspicious/noArrayIndexKey: their order is what tells them apart
            return <ImageShader key={index} image={picture} tx={tile} ty={tile} sampling={SMOOTH} />;
          })}
        </Shader>
      </Rect>
    </Group>
  );
}
