import { shows } from '@orlavo/android';
import { BottomSheet } from '@/ui/BottomSheet';
import { Text } from '@/ui/Text';

shows(
  'a sheet',
  <BottomSheet visible onClose={() => {}}>
    <Text>In the sheet</Text>
  </BottomSheet>,
  ({ see }) => see('In the sheet'),
);
