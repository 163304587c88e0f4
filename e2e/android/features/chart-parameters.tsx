import { onAndroid, opens } from '@orlavo/android';
import { parametersPath } from '../../chart-parameters';

for (const mode of [
  'natal',
  'synastry',
  'composite',
  'transit',
  'solar-arc',
  'solar-return',
  'lunar-return',
]) {
  opens(parametersPath(mode));
}

onAndroid('turns a progressed chart’s tables to the natal chart', {}, async ({ open, press, see }) => {
  await open(parametersPath('progressed'));
  await see('Progressed planets');
  await press('pair-side-switcher-b');
  await see('Aspects to the natal chart');
});
