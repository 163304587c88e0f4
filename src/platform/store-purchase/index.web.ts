import { showDialog } from '../dialogs';
import { newUuid } from '../ids';
import type { StorePurchase } from './types';

// The person says yes or no, and the local server takes that for a payment.
export const buyFromStore = ({ price, question, cancelLabel }: StorePurchase): Promise<string | null> =>
  new Promise((resolve) => {
    showDialog({
      title: question,
      buttons: [
        { text: cancelLabel, style: 'cancel', onPress: () => resolve(null) },
        { text: price, onPress: () => resolve(`browser.${newUuid()}`) },
      ],
    });
  });
