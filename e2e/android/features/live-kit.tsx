import { shows } from '@orlavo/android';
import { BarrageInput, BarrageList } from '@/features/live-kit/public/chat';
import { ActionSheet, ConfirmDialog } from '@/features/live-kit/public/dialogs';
import { Like } from '@/features/live-kit/public/likes';
import { NetworkQualityPanel, UserInfoPanel } from '@/features/live-kit/public/panels';
import { SVGAAnimationView } from '@/features/live-kit/public/svga';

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
    await see('1838');
  },
);
