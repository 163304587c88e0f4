import { showDialog } from '../dialogs';
import { newUuid } from '../ids';

// A browser has no store: the person says yes or no to the price, and the local server takes that for a payment.
export const buyFromStore = ({ id, price }: { id: string; price: string }): Promise<string | null> =>
  new Promise((resolve) => {
    showDialog({
      title: price,
      message: id,
      buttons: [
        { text: '✕', style: 'cancel', onPress: () => resolve(null) },
        { text: price, onPress: () => resolve(`browser.${newUuid()}`) },
      ],
    });
  });
