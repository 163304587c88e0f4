/**
 * Draws video frames with WebGL, joining the colours in a frame's left half with the opacity in
 * its right half. A caller takes a painter, puts its canvas on the page, paints frame after frame
 * and gives it back. One returned painter is kept with its compiled program for the next taker.
 */
const CORNERS = `
attribute vec2 corner;
varying vec2 place;
void main() {
  place = vec2(corner.x, 1.0 - corner.y);
  gl_Position = vec4(corner * 2.0 - 1.0, 0.0, 1.0);
}`;

/**
 * At the middle of the canvas, place.x is 0.5: colour is read at 0.25 and opacity at 0.75. The
 * canvas expects premultiplied colours, so none may exceed the opacity.
 */
const TWO_HALVES = `
precision mediump float;
uniform sampler2D film;
varying vec2 place;
void main() {
  vec3 colour = texture2D(film, vec2(place.x * 0.5, place.y)).rgb;
  float opacity = texture2D(film, vec2(place.x * 0.5 + 0.5, place.y)).r;
  gl_FragColor = vec4(min(colour, vec3(opacity)), opacity);
}`;

type Painter = NonNullable<ReturnType<typeof createPainter>>;

// The page stands still while a new one is set up, so the next film takes over that of the last.
let spare: Painter | null = null;

/** Puts both halves of a film together on its canvas. Null without WebGL. */
export function takePainter(): Painter | null {
  // Taking the spare empties its slot, so two films at once never share a canvas.
  const painter = spare;
  spare = null;
  return painter?.isUsable() ? painter : createPainter();
}

function createPainter() {
  const canvas = document.createElement('canvas');
  const gl = canvas.getContext('webgl', { premultipliedAlpha: true });
  if (!gl) return null;
  const program = gl.createProgram();
  for (const [type, source] of [
    [gl.VERTEX_SHADER, CORNERS],
    [gl.FRAGMENT_SHADER, TWO_HALVES],
  ] as const) {
    const shader = gl.createShader(type);
    if (!shader) return null;
    gl.shaderSource(shader, source);
    gl.compileShader(shader);
    gl.attachShader(program, shader);
  }
  gl.linkProgram(program);
  // biome-ignore lint/correctness/useHookAtTopLevel: not a hook
  gl.useProgram(program);
  gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
  // Four corners make a strip of two triangles. Corner (0, 0) lands at the lower left and reads
  // place (0, 1), the film's bottom row.
  gl.bufferData(gl.ARRAY_BUFFER, new Float32Array([0, 0, 1, 0, 0, 1, 1, 1]), gl.STATIC_DRAW);
  gl.enableVertexAttribArray(0);
  gl.vertexAttribPointer(gl.getAttribLocation(program, 'corner'), 2, gl.FLOAT, false, 0, 0);
  gl.bindTexture(gl.TEXTURE_2D, gl.createTexture());
  // WebGL 1 samples sizes that aren't powers of two only with clamped edges and a filter without
  // mipmaps.
  for (const side of [gl.TEXTURE_WRAP_S, gl.TEXTURE_WRAP_T]) {
    gl.texParameteri(gl.TEXTURE_2D, side, gl.CLAMP_TO_EDGE);
  }
  gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, gl.LINEAR);

  function resize(width: number, height: number) {
    // Even the same size would empty the canvas and allot it anew.
    if (canvas.width === width && canvas.height === height) return;
    canvas.width = width;
    canvas.height = height;
    gl?.viewport(0, 0, width, height);
  }

  const painter = {
    canvas,
    isUsable: () => !gl.isContextLost(),
    paint(film: HTMLVideoElement) {
      // A film 1440 wide gets a canvas 720 wide.
      resize(Math.floor(film.videoWidth / 2), film.videoHeight);
      gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGB, gl.RGB, gl.UNSIGNED_BYTE, film);
      gl.drawArrays(gl.TRIANGLE_STRIP, 0, 4);
    },
    giveBack() {
      canvas.remove();
      // A waiting spare holds only one pixel.
      resize(1, 1);
      // Browsers limit live contexts, so a second spare gives its own up.
      if (spare) gl.getExtension('WEBGL_lose_context')?.loseContext();
      else spare = painter;
    },
  };
  return painter;
}
