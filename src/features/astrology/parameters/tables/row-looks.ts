// What the rows of both kinds of table have in common, as style classes.

export const ROW_PADDING = 8;
export const HEADER_ROW = `px-[${ROW_PADDING}px] py-3 bg-white/30`;
export const BODY_ROW = `px-[${ROW_PADDING}px] py-2.5`;
export const ROW_DIVIDER = 'border-t border-white/20';
