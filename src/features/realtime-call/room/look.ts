/*
 * Holds the colours and shared styles of the room. The styles take edge, glass and soft from the
 * colour table, so a change there reaches cards, buttons and soft text together.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';

export const CALL_COLORS = {
  night: '#160C34',
  glass: 'rgba(22, 12, 52, 0.72)',
  edge: 'rgba(255, 255, 255, 0.16)',
  soft: '#D5CCE8',
  gold: '#FFE08A',
  alarm: '#FFB4B4',
  live: '#35D97F',
};

/**
 * The round button is a circle because its radius of 24 is half its side of 48.
 */
export const roomStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: CALL_COLORS.edge,
    backgroundColor: CALL_COLORS.glass,
  },
  roundButton: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: CALL_COLORS.edge,
    backgroundColor: CALL_COLORS.glass,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1, minWidth: 0 },
  text: { color: PALETTE.white },
  softText: { color: CALL_COLORS.soft },
});
