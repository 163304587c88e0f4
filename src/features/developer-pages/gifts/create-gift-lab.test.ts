/*
 * Checks the gift lab's store without drawing anything: bad remote addresses end in an error
 * without a request, and reports with an outdated id are ignored. The second test passes in its
 * own clock, so durations and end times are exact.
 */
import { expect, test } from 'vitest';
import { createGiftLab } from './create-gift-lab';

test.each(['http://a.example/x.json', 'https://', 'nonsense', ''])(
  'refuses the address "%s"',
  (remoteUrl) => {
    const lab = createGiftLab();
    lab.useLab.setState({ remoteMode: true, remoteUrl });
    lab.play();
    expect(lab.useLab.getState()).toMatchObject({ request: null, playback: { status: 'error' } });
  },
);

test('listens to the newest request alone', () => {
  let time = 1000;
  const lab = createGiftLab(() => time);
  lab.useLab.setState({ remoteMode: true, remoteUrl: ' https://a.example/x.json ' });
  lab.play();
  // Both plays start at 1000, as requests 1 and 2, so from here only reports for 2 may count.
  lab.play();
  time += 40;
  lab.loaded(1);
  lab.failed(1, 'late');
  const playback = () => lab.useLab.getState().playback;
  // Still loading despite two reports for request 1, and the label shows the address without its
  // surrounding spaces.
  expect(playback()).toMatchObject({ status: 'loading', activeLabel: 'https://a.example/x.json' });
  lab.loaded(2);
  // 1040 minus the start at 1000 gives 40.
  expect(playback()).toMatchObject({ status: 'playing', loadDurationMs: 40 });
  lab.finished(2);
  expect(playback()).toMatchObject({ status: 'completed', completedAt: 1040 });
  expect(lab.useLab.getState().request).toBeNull();
});
