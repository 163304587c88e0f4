import { opens } from '@orlavo/phone';

opens('/zodiac?mode=synastry', async ({ press, see }) => {
  await see('user-profile-picker-panel');
  await press('Lin Yue');
  await press('Daniel');
  await press('user-profile.user_profile_picker_panel.confirm_selection');
  await see('native-synastry-chart');
  await press('zodiac-tab-composite');
  await see('native-composite-chart');
  await press('astrology.bottom_mode_switcher.bazi');
});

opens('/zodiac/solar-return', async ({ press, see }) => {
  await see('native-solar-return-chart');
  await press('detail-tab-houses');
  await press('astrology.astrology_date_time_picker_card.open_time_picker');
  await see('common.birth_date_time_picker_modal.confirm_current_picker');
});
