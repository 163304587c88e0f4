/*
 * Opens the pages for picking, placing and editing a profile.
 */
import { expect, opens } from '@orlavo/phone';
import { fireEvent, screen } from '@testing-library/react-native';

opens('/user-profile-picker?mode=bazi-match', ({ see }) => see('Daniel'));

opens('/location-search?requestId=birth-place-1', async ({ type, see }) => {
  await type('user-profile.location_search.query', 'Penang');
  await see('George Town');
});

// The address names one parameter twice, and the page must still work.
opens('/user-profile-edit?placeRequestId=twice&placeRequestId=twice', async ({ press, see, until }) => {
  await press('common.birth_date_time_field.open_date_picker');
  await see('common.birth_date_time_picker_modal.confirm_current_picker');

  // A screen reader turns a wheel by one.
  const year = () => Number(screen.queryAllByRole('adjustable')[0]?.props.accessibilityValue.text);
  const before = year();
  const wheel = await until('a wheel', () => screen.queryAllByRole('adjustable')[0]);
  await fireEvent(wheel, 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  // The wheel takes its new value only after the action, so it is read anew at each try: from 1990
  // it would have to reach 1991.
  await until('the next year', () => year() === before + 1);
  // Read row after row, it would turn.
  expect(screen.queryByLabelText(`${before}`)).toBeNull();
});
