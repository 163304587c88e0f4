/*
 * Draws three cards in the chat and reads the answer to them, then looks at one card in flight.
 */
import { jest } from '@jest/globals';
import { onPhone, shows } from '@orlavo/phone';
import { AccessibilityInfo } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { TarotCardFlight } from '@/features/tarot/scenes/TarotCardFlight';

/**
 * A shared value comes from a hook, so it needs a component around it. At 0.3 the card is neither
 * at its start nor at its slot.
 */
const Flight = () => <TarotCardFlight progress={useSharedValue(0.3)} style={null} />;

onPhone('draws tarot cards by hand', {}, async ({ open, type, press, see, seeNo, settle, sandbox }) => {
  // No animation repeats here, so only the still shuffle reaches the end of a cycle.
  const asksForLessMotion = jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValue(true);
  try {
    await open('/ai-talk-launch?launchRoleId=tarot');
    await see('Holy Trinity spread');
    await settle();
    await type('chat-input', 'Shall I go?');
    await press('chat-send-button');
    await see('Choose your first card');
    // Each card must lie in its slot before the next is touched.
    for (const index of [0, 1, 2]) {
      await press(`tarot-draw-deck-card-hit-${index}`);
      await see(`tarot-draw-slot-card-${index}`);
    }
    // Confirming asks for the answer, so it has to be ready before.
    sandbox.nextAnswer({ text: 'Go.' });
    await press('tarot-draw-confirm');
    await seeNo('tarot-reading-draw-overlay');
    await see('Go.');
  } finally {
    // The mock would keep its value for later cases, even after a failure here.
    asksForLessMotion.mockResolvedValue(false);
  }
});

shows('the card on its way to its slot', <Flight />, ({ see }) => see('tarot-draw-flight-glow'));
