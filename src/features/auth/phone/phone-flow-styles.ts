/*
 * Holds the text, frame and input styles that the parts of the phone form share.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';

/**
 * The input fills the 48-high field, and minWidth 0 lets it shrink below its content's width when
 * its neighbours need the room.
 */
export const loginPhoneFlowStyles = StyleSheet.create({
  fieldLabel: {
    color: PALETTE.inkMuted,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 21,
  },
  requiredMark: { color: PALETTE.danger },
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.66)',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
  },
  errorText: { color: PALETTE.danger, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
});
