const SAMPLES = 12;

// Points along a path that is eased from each offset to the next, and when they are reached.
export function eased(offsets: number[]) {
  const outputRange = offsets.flatMap((from, index) => {
    const to = offsets[index + 1];
    if (to === undefined) return from;
    return Array.from(
      { length: SAMPLES },
      (_, step) => from + ((to - from) * (1 - Math.cos((Math.PI * step) / SAMPLES))) / 2,
    );
  });
  return { inputRange: outputRange.map((_, index) => index / (outputRange.length - 1)), outputRange };
}
