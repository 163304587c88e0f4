/*
 * Renders a bottom sheet by itself and looks for the text inside.
 */
import { shows } from '@orlavo/phone';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Text } from '@/ui/text/Text';

shows(
  'a sheet',
  <BottomSheet visible onClose={() => {}}>
    <Text>In the sheet</Text>
  </BottomSheet>,
  ({ see }) => see('In the sheet'),
);
