import { shows } from '@orlavo/phone';
import { useState } from 'react';
import { systemClock } from '@/core/time/clock';
import { AdvancedBeautyPanel } from '@/features/live-room/hosting/beauty/AdvancedBeautyPanel';
import { createBeautySession } from '@/features/live-room/hosting/beauty/create-beauty-session';
import { defaultBeautySettings } from '@/features/live-room/hosting/beauty/settings';
import { HostTools } from '@/features/live-room/hosting/controls/HostTools';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

function Tools() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable onPress={() => setOpen(true)}>
        <Text>More</Text>
      </Pressable>
      <HostTools
        liveID="live-1"
        ownUserID="lin"
        visible={isOpen}
        isActive
        onShare={undefined}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

// The tools start closed, so More has to be pressed before the beauty entry can be reached.
shows('the usual beauty panel where the device has no better one', <Tools />, async ({ press, see }) => {
  await press('More');
  await press('video_live.settings.beauty');
  await see('live_kit.beauty.whitening');
});

const settle = async () => {};
/**
 * Every camera call succeeds at once. The record returns the default settings and forgets what it
 * is given, so no earlier choice can shape the panel.
 */
const session = createBeautySession({
  clock: systemClock,
  camera: { initialize: settle, setEffects: settle, setComparison: settle, dispose: settle },
  record: { get: defaultBeautySettings, set: () => {} },
});

shows(
  'the beauty panel of a device that can do more',
  <AdvancedBeautyPanel session={session} visible onClose={() => {}} />,
  async ({ press, see, seeNo }) => {
    await press('live.beauty.category.shape');
    await press('live.beauty.item.shape.2');
    await press('live.beauty.item.shape.2.1');
    await see('Goddess');
    await press('live.beauty.back');
    // Back has to leave the choices of the item that was opened, and their names with it.
    await seeNo('Goddess');
  },
);
