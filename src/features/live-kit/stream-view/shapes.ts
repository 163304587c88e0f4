export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Size {
  x: number;
  y: number;
}

/** As wide as the screen, or as its safe part. */
export interface Frame extends Size {
  top: number;
}
