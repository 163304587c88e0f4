/*
 * Renders two groups of live room views, the chat and the dialogs, each group in a single tree,
 * and looks for a few texts that show they draw. The chat gets its messages and toasts as props,
 * and the dialogs are all visible from the start, so nothing has to be pressed.
 */
import { shows } from '@orlavo/phone';
import { NetworkQualityPanel } from '@/features/live-kit/attic/NetworkQualityPanel';
import { UserInfoPanel } from '@/features/live-kit/attic/UserInfoPanel';
import { BarrageInput } from '@/features/live-kit/chat/BarrageInput';
import { BarrageList } from '@/features/live-kit/chat/BarrageList';
import { ActionSheet } from '@/features/live-kit/dialogs/ActionSheet';
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { Like } from '@/features/live-kit/likes/Like';
import { SVGAAnimationView } from '@/features/live-kit/svga/SVGAAnimationView';

const nothing = () => {};

shows(
  "a live room's chat",
  <>
    <SVGAAnimationView />
    <BarrageList
      liveID="live-1"
      systemMessages={[{ id: 'welcome', kind: 'welcome', userName: 'Lin' }]}
      toasts={[{ id: 'rose', name: 'Mali', desc: 'Sent Rose' }]}
    />
    <BarrageInput liveID="live-1" />
    <Like liveID="live-1" />
  </>,
  async ({ see }) => {
    // The message holds only a kind and a name, so the greeting itself comes from the list.
    await see('Welcome Lin');
    await see('Sent Rose');
  },
);

shows(
  "a live room's dialogs",
  <>
    <ActionSheet visible itemList={['Close Live']} onSelect={nothing} onCancel={nothing} />
    <ConfirmDialog visible message="Are you sure?" onConfirm={nothing} onCancel={nothing} />
    <NetworkQualityPanel visible onClose={nothing} />
    <UserInfoPanel visible userInfo={{ userName: 'Lin', liveID: '1838' }} onClose={nothing} />
  </>,
  async ({ see }) => {
    await see('Close Live');
    await see('Confirm');
    await see('Delay');
    // This is the liveID from the user panel's props; no other dialog here is given it.
    await see('1838');
  },
);
