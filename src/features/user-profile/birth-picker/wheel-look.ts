export const WHEEL_HEIGHT = 226;
export const ROW_HEIGHT = 42;
// Where the selected row lies, in the middle of the wheel.
export const BAND_TOP = (WHEEL_HEIGHT - ROW_HEIGHT) / 2;

export const TEXT_SIZE = 26;
export const SELECTED_COLOR = '#343434';
export const OTHER_COLOR = '#B8B6BE';
