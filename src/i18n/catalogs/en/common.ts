/**
 * Collects the wording that several features share: dialogs, the embedded browser, payment
 * results, loading states and request errors. Payment messages differ by what happened to the
 * money. Use storePriceUnavailable, purchaseNotStarted and notStored only when no charge was made,
 * since they say so; purchaseVerificationFailedApple and restoreLater cover a payment that may
 * have gone through and tell the user not to pay again. The text of paying.unconfirmed promises
 * that a second tap will not charge twice, so the caller must resume the same payment. The
 * rateLimit text speaks of requested codes, which suits sign-in codes rather than other limits.
 */
export const common = {
  notFound: {
    title: 'Oops!',
    description: "This screen doesn't exist.",
    cta: 'Go to the home screen',
  },
  modal: {
    settingsTitle: 'Settings',
  },
  calendarType: {
    gregorian: 'Solar',
    lunar: 'Lunar',
  },
  cancel: 'Cancel',
  keyboard: {
    next: 'Next',
    done: 'Done',
  },
  embeddedBrowser: {
    loading: 'Loading website',
    accessibility: {
      back: 'Go back',
    },
    actions: {
      close: 'Close',
      retry: 'Retry',
    },
    errors: {
      invalidUrl: 'This website address is invalid.',
      loadFailed: 'Unable to load this website.',
    },
  },
  payments: {
    errors: {
      storePriceChanged: 'The App Store price has changed. Review the updated price and tap Recharge again.',
      storePriceUnavailable:
        'The App Store price is temporarily unavailable. Please refresh and try again. You have not been charged.',
      malaysiaStoreAccountRequired: 'Please use a Malaysia store account to recharge.',
      productUnavailable:
        'This account cannot purchase the recharge product. Please switch to a Malaysia Play Store account and try again.',
      purchaseNotStarted:
        'Unable to start the recharge. Please check your network and try again. You have not been charged.',
      storePurchaseFailedApple:
        'Payment was not completed. Please check the order status in the App Store before trying again.',
      storePurchaseFailedGoogle:
        'Payment was not completed. Please check the order status in Google Play before trying again.',
      nativePaymentFailedAlipay:
        'Alipay payment was not completed. Please check the payment result before trying again.',
      nativePaymentFailedWechat:
        'WeChat payment was not completed. Please check the payment result before trying again.',
      purchaseVerificationFailedApple:
        'We cannot verify the App Store payment yet. Stay signed in to the account used for the purchase, connect to the internet, and reopen the app later to check your balance. Please do not pay again.',
      purchaseVerificationFailedGoogle:
        'The payment result cannot be confirmed yet. If Google Play charged you, please restore the purchase later or check your balance again.',
      purchaseResultSyncFailed:
        'The recharge has been processed, but your balance may not be updated yet. Please reopen the wallet later.',
      purchaseUnknown: 'The recharge cannot be processed right now. Please try again later.',
    },
    success: {
      rechargeCompleted: 'Recharge successful.',
    },
    pending: {
      restoreLater:
        'Your payment result is being checked. Your balance will update after confirmation. Please do not pay again.',
      previousPurchase:
        'A previous recharge for this package is still being checked. No new payment was started.',
    },
  },
  paying: {
    priceChanged: 'The price has changed. Check the new one, then tap again.',
    unconfirmed: 'We’re still checking this payment. Tap again for the result: you won’t be charged twice.',
  },
  states: {
    loading: 'Loading…',
    offline: "You're offline. Check your connection and try again.",
    retry: 'Retry',
    empty: 'Nothing here yet',
    refresh: 'Refresh',
    end: "That's all",
    stillNeeded: 'Still needed: {{fields}}',
  },
  storageFull: "Your device's storage is full. What you do now is forgotten when the app closes.",
  notStored: "Nothing was charged: this device's storage is full. Free up some space, then try again.",
  unhandledApiError: {
    network: 'Please check your network and try again.',
    rateLimit: 'Too many codes requested. Please wait a moment and try again.',
    server: 'Something went wrong. Please try again shortly.',
    timeout: 'Request timed out. Please try again shortly.',
  },
};
