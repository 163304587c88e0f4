/*
 * Draws a single frame of a movie as vector graphics. The view box has the movie's own size, so
 * layers keep the movie's units however large the view is. Each visible layer applies its opacity,
 * matrix and clip to a group, in which the shapes lie over the picture. Nothing is kept between
 * renders: another moment is simply another prop.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { ClipPath, Defs, Ellipse, G, Path, Rect, Svg, SvgImage } from '@/platform/vector';
import type { Matrix, Movie, MovieFrame, MovieShape } from './read-movie';

const toTransform = (matrix: Matrix | undefined) => matrix && `matrix(${matrix.join(' ')})`;

function Shape({ shape }: { shape: MovieShape }) {
  const { kind, path, sides, fill = 'none', stroke = 'none', strokeWidth, matrix } = shape;
  // What the numbers mean depends on the kind: corner, size and rounding for a box, centre and
  // radii for an ellipse. Missing ones become 0.
  const [x = 0, y = 0, width = 0, height = 0, corner = 0] = sides;
  const look = { fill, stroke, strokeWidth, transform: toTransform(matrix) };
  if (kind === 'box') return <Rect {...look} x={x} y={y} width={width} height={height} rx={corner} />;
  if (kind === 'ellipse') return <Ellipse {...look} cx={x} cy={y} rx={width} ry={height} />;
  return <Path {...look} d={path} />;
}

interface LayerProps {
  id: string;
  frame: MovieFrame;
  picture: string | undefined;
}

function Layer({ id, frame, picture }: LayerProps) {
  const { opacity, width, height, matrix, clip, shapes } = frame;
  return (
    <G opacity={opacity} transform={toTransform(matrix)}>
      {clip ? (
        <Defs>
          <ClipPath id={id}>
            <Path d={clip} />
          </ClipPath>
        </Defs>
      ) : null}
      <G clipPath={clip ? `url(#${id})` : undefined}>
        {picture && (
          <SvgImage href={{ uri: picture }} width={width} height={height} preserveAspectRatio="none" />
        )}
        {shapes.map((shape, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: shapes have only their place
          <Shape key={index} shape={shape} />
        ))}
      </G>
    </G>
  );
}

/** One moment of an animation, whole within its frame. */
export function MoviePicture({ movie, moment }: { movie: Movie; moment: number }) {
  // React's ids can hold punctuation, which is stripped to keep the `url(#...)` reference to a
  // clip plain.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg
      viewBox={`0 0 ${movie.width} ${movie.height}`}
      width="100%"
      height="100%"
      style={StyleSheet.absoluteFill}
    >
      {movie.layers.map(({ picture, frames }, index) => {
        // A layer may have no frame at this moment. Skipped layers still use up their index, so
        // the others keep their keys and clip ids.
        const frame = frames[moment];
        if (!frame || frame.opacity <= 0) return null;
        const name = `${id}-${index}`;
        return <Layer key={name} id={name} frame={frame} picture={movie.pictures.get(picture)} />;
      })}
    </Svg>
  );
}
