import { shows } from '@orlavo/android';
import { useState } from 'react';
import { BeforeLiveContent } from '@/features/live-kit/public/before-live';
import { CustomToastContainer } from '@/features/live-kit/public/toasts';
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
