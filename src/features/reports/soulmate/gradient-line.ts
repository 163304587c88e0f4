/** The ends of a gradient that fills a box from corner to corner. 0 degrees points up, 90 to the right. */
export function gradientLine(angle: number, width: number, height: number) {
  const radians = (angle * Math.PI) / 180;
  const [across, down] = [Math.sin(radians), -Math.cos(radians)];
  const length = Math.abs(width * across) + Math.abs(height * down);
  const dx = width ? (across * length) / (2 * width) : 0;
  const dy = height ? (down * length) / (2 * height) : 0.5;
  return { start: { x: 0.5 - dx, y: 0.5 - dy }, end: { x: 0.5 + dx, y: 0.5 + dy } };
}
