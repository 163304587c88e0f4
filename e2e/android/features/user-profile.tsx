import { opens } from '@orlavo/android';

opens('/user-profile-picker?mode=bazi-match', ({ see }) => see('Daniel'));

opens('/location-search?requestId=birth-place-1', async ({ type, see }) => {
  await type('user-profile.location_search.query', 'Penang');
  await see('George Town');
});

opens('/user-profile-edit?placeRequestId=twice&placeRequestId=twice', async ({ press, see }) => {
  await press('common.birth_date_time_field.open_date_picker');
  await see('common.birth_date_time_picker_modal.confirm_current_picker');
});
