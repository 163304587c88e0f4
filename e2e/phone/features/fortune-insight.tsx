import { expect, LIN, onPhone, opens, shows } from '@orlavo/phone';
import { HomeScreen } from '@/features/home/attic/classic/HomeScreen';
import { FortuneHeroCard } from '@/features/home/attic/classic/hero/FortuneHeroCard';
import { getHomeFortuneData } from '@/features/home/attic/classic/home-fortune-data';
import { IslamicCalendarHome } from '@/features/home/attic/islamic-calendar/IslamicCalendarHome';
import { FortuneTaskCompletionAnimation } from '@/features/home/tasks/celebration/FortuneTaskCompletionAnimation';
import { useFortuneTaskModeStore, useTaskMode } from '@/features/home/tasks/task-mode';
import { useTranslation } from '@/i18n';
import { setFortuneMode, useFortuneModeStore } from '@/store/fortune-mode.store';
import { Text } from '@/ui/text/Text';

opens('/fortune-insight?period=annual&fortuneMode=islamic-calendar&profileId=%20');

onPhone('explains the lucky tasks and completes one', { as: LIN.phoneNumber }, async ({ open, press }) => {
  await open('/fortune-insight');
  await press('home.fortune_insight.open_fortune_tasks_info');
  await press('home.fortune_insight.close_fortune_tasks_info');
  await press('home.fortune_insight.complete_fortune_task');
});

const onFinished = () => {};
shows(
  'the celebration of a task',
  <FortuneTaskCompletionAnimation completionKey="a" onFinished={onFinished} />,
);

shows('the classic home, whose shortcuts follow the mode', <HomeScreen />, async ({ press, see }) => {
  await see('fortune-hero-overall-score');
  await see('home.home_article_card.open_article');
  await see('home-chart-entry-natal');
  await press('home.home_header.toggle_fortune_mode_menu');
  await press('Vere Zezo');
  await see('home-chart-entry-bazi-chart');
});

function LockedHero() {
  const { hero } = getHomeFortuneData(useTranslation('home').t);
  return (
    <FortuneHeroCard
      {...hero}
      isEmpty
      isProfileRequired
      illustrationFallbackSource={hero.illustrationSource}
    />
  );
}

shows('the classic hero without a profile', <LockedHero />, ({ see }) => see('home-fortune-profile-cta'));

shows('the Islamic calendar', <IslamicCalendarHome />, async ({ press, see }) => {
  await press('home.islamic_calendar.next_month');
  await see('home.islamic_calendar.select_day');
});

onPhone('offers a retry for a month that failed to load', { expectErrors: /503/ }, async (phone) => {
  const { show, press, see, seeNo, sandbox } = phone;
  const ROUTE = 'GET /islamic-calendar/month';
  await show(<IslamicCalendarHome />);
  sandbox.hold(ROUTE, { status: 503 });
  await press('home.islamic_calendar.next_month');
  await see('home.islamic_calendar.retry');
  sandbox.release(ROUTE);
  await press('home.islamic_calendar.retry');
  await see('home.islamic_calendar.select_day');
  await seeNo('home.islamic_calendar.retry');
});

function TaskMode({ locale }: { locale: string }) {
  return <Text>{useTaskMode('zodiac', locale, LIN.id, true)}</Text>;
}

onPhone("keeps a user's school of tasks until they choose another", {}, async ({ show, see, settle }) => {
  useFortuneModeStore.setState({ hasExplicitSelection: false });
  useFortuneTaskModeStore.setState({ modeByUserId: {} });
  await show(<TaskMode locale="zh-CN" />);
  await show(<TaskMode locale="en" />);
  await see('eastern-fortune-telling');

  setFortuneMode('zodiac');
  await see('zodiac');
  setFortuneMode('islamic-calendar');
  await settle();
  expect(useFortuneTaskModeStore.getState().modeByUserId).toEqual({ [LIN.id]: 'zodiac' });
  useFortuneModeStore.setState(useFortuneModeStore.getInitialState());
});
