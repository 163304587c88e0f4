import { shows } from '@orlavo/android';
import { useState } from 'react';
import { BeforeLiveContent } from '@/features/live-kit/public/before-live';
import { GiftPicker } from '@/features/live-kit/public/gift-picker';
import { CustomToastContainer } from '@/features/live-kit/public/toasts';
import { gifts } from '@/features/live-kit/state/gift-state';
import { setKitLanguage } from '@/i18n/live-kit';
import { Text } from '@/ui/Text';

function Creation() {
  const [title, setTitle] = useState('Tea and stars');
  const [mode, setMode] = useState('');
  return (
    <>
      <BeforeLiveContent
        liveTitle={title}
        liveMode={mode}
        previewEnabled={false}
        useDefaultTitle={false}
        onEditTitle={setTitle}
        onChooseMode={setMode}
      />
      <Text>{`Draft: ${title}, ${mode}.`}</Text>
      <CustomToastContainer />
    </>
  );
}

shows('the last steps before a live', <Creation />, async ({ press, type, see }) => {
  await type('live-title', '星'.repeat(34));
  await see('Content too long');
  await see('Draft: Tea and stars, .');
  await type('live-title', '星'.repeat(33));
  await see(`Draft: ${'星'.repeat(33)}, .`);

  await press('live_kit.before_live.open_visibility');
  await press('Private');
  await see('Private.');
  await setKitLanguage('zh-CN');
  await see(', 私密.');
  await setKitLanguage('en');
  await see(', Private.');
});

const offer = (...usableGifts: string[]) =>
  gifts.store.setState('live-1', { usableGifts: usableGifts.map((giftID) => ({ giftID, coins: 5 })) });

function Picker() {
  const [chosen, choose] = useState('nothing');
  return (
    <>
      <GiftPicker visible liveID="live-1" onClose={() => {}} onGiftSelect={({ giftID }) => choose(giftID)} />
      <Text>{`Gives ${chosen}.`}</Text>
    </>
  );
}

offer('moon', 'tea', 'kite');

shows('the gift that was chosen, wherever it has moved', <Picker />, async ({ press, see, seeNo }) => {
  await press('live-gift-tea');
  offer('tea', 'kite');
  await seeNo('live-gift-moon');
  await press('live_kit.gift.send');
  await see('Gives tea.');
  offer('kite');
  await seeNo('live_kit.gift.send');
});
