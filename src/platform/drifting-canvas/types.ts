// A value that stands still, or swings around its base once in `duration` milliseconds.
export type Drift = number | { base: number; amplitude: number; duration: number; phase: number };

// Horizontal places and radii are shares of the canvas's width, vertical ones of its height.
export interface DriftingPicture {
  gradient: {
    colors: readonly string[];
    locations: readonly number[];
    start: { x: Drift; y: Drift };
    end: { x: Drift; y: Drift };
  };
  // The red, green and blue of each disc, its opacity, and how far its edge is blurred, in points.
  discs: readonly {
    rgb: string;
    opacity: number;
    blur: number;
    x: Drift;
    y: Drift;
    radius: Drift;
  }[];
}

export interface DriftingCanvasProps {
  picture: DriftingPicture;
}
