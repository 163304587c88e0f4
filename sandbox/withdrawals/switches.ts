/*
 * Reads and changes the state behind withdrawals directly, without the routes and their checks.
 * People are named by phone number, which is turned into their id first. The functions work on the
 * same shelves as the routes, so a change shows in the next request.
 */
import type { Sandbox } from '../domain';
import { recordVerifiedIdentity } from '../identity/identities';
import { mediaUrl } from '../media';
import { knownPerson } from '../people/people';
import { bankAccountsOf, setBankAccounts } from './bank-accounts';
import { bank } from './payouts';
import { ringgit, withdrawals } from './withdrawals';

export default function withdrawalSwitches({ store }: Sandbox) {
  const idOf = (phoneNumber: string) => knownPerson(store, phoneNumber).id;
  return {
    /** Of both kinds of income, the newest first. */
    withdrawalsOf: (phoneNumber: string) =>
      store
        .get(withdrawals)
        .filter(({ personId }) => personId === idOf(phoneNumber))
        .map(({ sen, status, bankAccountSnapshot }) => ({
          amount: ringgit(sen),
          status,
          bankName: bankAccountSnapshot.bankName,
        })),

    /** The next payout that falls due is sent back. */
    failNextPayout(reason = 'The account is closed.') {
      // Belongs to the store and not to a person, so it strikes whichever payout falls due first.
      // A second call before then replaces the reason.
      store.get(bank).nextFailure = reason;
    },

    // Removes every account of that person at the bank. Withdrawals already made keep their own
    // snapshot, and one still pending is paid out all the same.
    closeBankAccount(phoneNumber: string, bankName: string) {
      const id = idOf(phoneNumber);
      setBankAccounts(
        store,
        id,
        bankAccountsOf(store, id).filter((account) => account.bankName !== bankName),
      );
    },

    /** Without documents or a review. */
    verifyIdentity(phoneNumber: string, realName: string) {
      const photo = mediaUrl('home/covers/tea.webp');
      recordVerifiedIdentity(store, idOf(phoneNumber), {
        realName,
        idType: 'China Passport',
        idNumber: 'E12345678',
        idFrontPhotoUrl: photo,
        idBackPhotoUrl: photo,
      });
    },
  };
}

/**
 * Merges these functions into the shared Switches interface, so their types follow the code above.
 */
declare module '../domain' {
  interface Switches extends ReturnType<typeof withdrawalSwitches> {}
}
