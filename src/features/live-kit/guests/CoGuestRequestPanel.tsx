/*
 * Lets a viewer choose between joining with video or with sound alone, and hands the choice to a
 * seat request that lives as long as this component. The request may first have to wait for
 * `beforeCoGuest`; closing the sheet, or changing the room, in that time makes it void. When it is
 * about to be sent, it closes the sheet itself through `onSend`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { mic } from '@/ui/pictures/glyphs/mic';
import { videocam } from '@/ui/pictures/glyphs/videocam';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { PanelTitle } from '../panels/PanelTitle';
import { createSeatRequests, type SeatRequest } from './create-seat-request';

/**
 * Kind of request, text key, glyph. The kind also ends the analytics name, as in
 * `live_kit.seat_request.mic`.
 */
const WAYS = [
  ['video', 'coGuest.applyVideo', videocam],
  ['mic', 'coGuest.applyAudio', mic],
] as const;

/**
 * `seatIndex` is left out to become optional, and `onSend` because the sheet fills it with
 * `onClose`.
 */
interface CoGuestRequestPanelProps extends Omit<SeatRequest, 'seatIndex' | 'onSend'> {
  visible: boolean;
  /** The viewer. */
  userID?: string;
  seatIndex?: number;
  onClose: () => void;
}

/** How a viewer wants to join the host. */
export function CoGuestRequestPanel({
  visible,
  onClose,
  seatIndex = -1,
  ...request
}: CoGuestRequestPanelProps) {
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  // The function is passed, not called, so React creates the requests once and later renders share
  // the same lock.
  const [requests] = useState(createSeatRequests);
  const { liveID } = request;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a request belongs to one opening of one room's sheet
  useEffect(() => requests.forget, [requests, visible, liveID]);

  // Forgets at once instead of waiting for the effect, which runs after `visible` has changed. A
  // permission that arrives in between would otherwise still send the request.
  function close() {
    requests.forget();
    onClose();
  }

  return (
    <BottomSheet onDark visible={visible} onClose={close}>
      <PanelTitle note={t('coGuest.waitingForAnchor')}>{t('coGuest.title')}</PanelTitle>
      <View style={[styles.ways, { paddingBottom: bottom + 20 }]}>
        {WAYS.map(([kind, label, glyph]) => (
          <Pressable
            key={kind}
            accessibilityRole="button"
            analytics={`live_kit.seat_request.${kind}`}
            onPress={() => void requests.apply(kind, { ...request, seatIndex, onSend: onClose })}
            style={styles.way}
          >
            <Glyph of={glyph} size={22} color={DARK_SHEET.accent} />
            <Text variant="callout" weight="medium" style={styles.label}>
              {t(label)}
            </Text>
          </Pressable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  ways: { gap: 10, paddingHorizontal: 20 },
  way: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: DARK_SHEET.raised,
  },
  label: { flexShrink: 1, color: DARK_SHEET.text },
});
