// Arithmetic on the ecliptic, in degrees.

export const around = (degrees: number) => ((degrees % 360) + 360) % 360;

/** The shorter way from one longitude to another: negative when it leads backwards. */
export const wayBetween = (from: number, to: number) => around(to - from + 180) - 180;

export const midpoint = (one: number, other: number) => around(one + wayBetween(one, other) / 2);

/** 0 for Aries. */
export const signOf = (longitude: number) => Math.floor(around(longitude) / 30);

const RADIAN = Math.PI / 180;
export const sin = (degrees: number) => Math.sin(degrees * RADIAN);
export const cos = (degrees: number) => Math.cos(degrees * RADIAN);
export const tan = (degrees: number) => Math.tan(degrees * RADIAN);
export const asin = (value: number) => Math.asin(value) / RADIAN;
export const atan2 = (y: number, x: number) => around(Math.atan2(y, x) / RADIAN);
