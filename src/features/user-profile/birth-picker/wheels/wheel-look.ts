export const WHEEL_HEIGHT = 226;
export const ROW_HEIGHT = 42;
// Where the selected row lies, in the middle of the wheel.
export const BAND_TOP = (WHEEL_HEIGHT - ROW_HEIGHT) / 2;

export const TEXT_SIZE = 26;
// Where the columns are too narrow for that.
export const NARROW_WINDOW = 360;
export const NARROW_TEXT_SIZE = 22;
export const SELECTED_COLOR = '#343434';
export const OTHER_COLOR = '#B8B6BE';
