/*
 * Renders a caption card and a violation alert with fixed props and looks for one text of each.
 */
import { shows } from '@orlavo/phone';
import { CaptionCard } from '@/features/live-room/captions/CaptionCard';
import { ViolationAlert } from '@/features/live-room/chat/ViolationAlert';

const NOW = '2026-03-01T12:00:00.000Z';

shows('a caption', <CaptionCard mediaMode="voice" speaker="Mali" text="Good evening" />, ({ see }) =>
  see('Good evening'),
);
// The alert carries only "Take it down"; the words before it in the expected text have to come
// from the view, so the check covers label and content together.
shows(
  'a warning to a host',
  <ViolationAlert
    alert={{
      version: '1.0',
      messageSource: 'live_background',
      messageType: 'violation_alert',
      content: {
        violationType: 'Advertising',
        violationTime: NOW,
        violationContent: 'A phone number',
        handleSuggestion: 'Take it down',
      },
      scope: { roomId: 'r', sessionId: 's', providerRoomId: 'live', sdkAppId: 1 },
      alertId: 'a',
      issuedAt: NOW,
    }}
    onDismiss={() => {}}
  />,
  ({ see }) => see('Suggested action: Take it down'),
);
