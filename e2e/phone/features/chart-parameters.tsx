import { onPhone } from '@orlavo/phone';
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
  onPhone(`shows the tables of a ${mode} chart`, {}, async ({ open, see }) => {
    await open(parametersPath(mode));
    await see('parameters-sign-placements-section');
  });
}

onPhone('turns a progressed chart’s tables to the natal chart', {}, async ({ open, press, see }) => {
  await open(parametersPath('progressed'));
  await see('Progressed planets');
  await press('pair-side-switcher-b');
  await see('Aspects to the natal chart');
});
