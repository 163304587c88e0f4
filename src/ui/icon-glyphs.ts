// Outlines of two open icon sets on their grid of 24 by 24: only the glyphs that the app draws.
export const MATERIAL_COMMUNITY_GLYPHS = {
  delete: 'M19,4H15.5L14.5,3H9.5L8.5,4H5V6H19M6,19A2,2 0 0,0 8,21H16A2,2 0 0,0 18,19V7H6V19Z',
  help: 'M10,19H13V22H10V19M12,2C17.35,2.22 19.68,7.62 16.5,11.67C15.67,12.67 14.33,13.33 13.67,14.17C13,15 13,16 13,17H10C10,15.33 10,13.92 10.67,12.92C11.33,11.92 12.67,11.33 13.5,10.67C15.92,8.43 15.32,5.26 12,5A3,3 0 0,0 9,8H6A6,6 0 0,1 12,2Z',
};

export const MATERIAL_GLYPHS = {
  delete: 'M6 19c0 1.1.9 2 2 2h8c1.1 0 2-.9 2-2V7H6v12zM19 4h-3.5l-1-1h-5l-1 1H5v2h14V4z',
};

export const SF_SYMBOLS_TO_MATERIAL_COMMUNITY_ICONS: Record<string, keyof typeof MATERIAL_COMMUNITY_GLYPHS> =
  {
    trash: 'delete',
    questionmark: 'help',
  };

export const SF_SYMBOLS_TO_MATERIAL_ICONS: Record<string, keyof typeof MATERIAL_GLYPHS> = {
  'trash.fill': 'delete',
};
