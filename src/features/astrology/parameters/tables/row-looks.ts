// What the rows of both kinds of table have in common, as style classes.

/** On the left alone: each column has its gap behind it. */
export const ROW_PADDING = 8;
export const HEADER_ROW = `pl-[${ROW_PADDING}px] py-3 bg-white/30`;
export const BODY_ROW = `pl-[${ROW_PADDING}px] py-2.5`;
export const ROW_DIVIDER = 'border-t border-white/20';

const INK = 'text-[#2B2F35]';
const MUTED = 'text-[#585C62]';

export const HEADER_TEXT = `${MUTED} font-medium`;
/** What the row is about. */
export const SUBJECT_TEXT = `${INK} font-medium`;
export const VALUE_TEXT = INK;
/** What only completes a value. */
export const NOTE_TEXT = MUTED;
