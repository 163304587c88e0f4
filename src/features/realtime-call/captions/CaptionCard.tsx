/*
 * Draws the caption card of the call room from the caption store. It takes the store's timeline,
 * picks for each sentence the translation into the app's language, and hands the result to the
 * overlay. While there are no sentences it shows a waiting or a failure text instead.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type StoreApi, useStore } from 'zustand';
import { LiveCaptionOverlay } from '@/features/captions/public/overlay';
import { useTranslation } from '@/i18n';
import { Text } from '@/ui/text/Text';
import { roomStyles } from '../room/look';
import type { CallCaptionState } from './CallCaptions';
import { getRealtimeCallCaptionKey, selectCaptionTranslation } from './call-caption';

interface CaptionCardProps {
  captions: StoreApi<CallCaptionState>;
  counterpartName: string;
}

const SHORT_SCREEN = 700;

export const CaptionCard = memo(function CaptionCard({ captions, counterpartName }: CaptionCardProps) {
  const { t, i18n } = useTranslation('realtimeCall');
  const { isCaptionEnabled, captionStatus, latestCaption, captionTimeline } = useStore(captions);
  const isShort = useWindowDimensions().height < SHORT_SCREEN;
  // This return must stay below the hooks, which React needs in the same order on each render.
  if (!isCaptionEnabled || (captionStatus === 'idle' && !latestCaption)) return null;

  // On a window lower than 700 only the last and freshest sentence is kept, while slice(0) keeps
  // them all. A speaker whose role is unknown gets the counterpart's name too.
  const items = captionTimeline.slice(isShort ? -1 : 0).map((caption) => ({
    id: getRealtimeCallCaptionKey(caption),
    speakerLabel: caption.speakerRole === 'local' ? t('chat.participantYou') : counterpartName,
    originalText: caption.transcript.text,
    translatedText: selectCaptionTranslation(caption, i18n.language),
  }));
  return (
    <View style={[roomStyles.card, styles.card]} testID="realtime-call-room-captions">
      <Text variant="caption1" weight="semiBold" style={roomStyles.text}>
        {t('room.captionTitle')}
      </Text>
      {items.length > 0 ? (
        <LiveCaptionOverlay items={items} numberOfLines={isShort ? 2 : 3} />
      ) : (
        <Text variant="caption1" style={roomStyles.softText}>
          {t(captionStatus === 'failed' ? 'room.captionStatusFailed' : 'room.captionWaiting')}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { gap: 4 },
});
