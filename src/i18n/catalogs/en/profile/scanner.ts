/**
 * Words the QR scanner and the web sign-in that a scanned code can start. Expired, conflict and
 * owner each ask for a new code, since the scanned one can't be used again. The network text
 * differs: without an answer the outcome is unknown, so the user first looks whether the website
 * signed them in. With seconds 45, expires reads "Expires in 45 s".
 */
export const scanner = {
  scanner: {
    title: 'Scan',
    accessibility: { back: 'Back', scanFrame: 'Hold the QR code inside this frame' },
    permission: {
      loading: 'Waiting for the camera...',
      denied: 'ORLAVO needs the camera to read QR codes.',
      byHand: 'Allow the camera in the site or app settings, then try again.',
    },
    actions: { allowCamera: 'Allow camera', openSettings: 'Open settings' },
    errors: {
      cameraUnavailable:
        'The camera couldn’t be started. Close whatever else is using it, then open this page again.',
      session: 'Your sign-in has ended. Sign in, then scan the code again.',
      invalidQr: 'ORLAVO can’t open this code.',
    },
  },
  webLogin: {
    title: 'Web sign-in',
    question: 'Sign in to our website?',
    success: 'You’re signed in on the web',
    notice: 'Go on only if you opened the website yourself. That browser will be signed in as you.',
    expires: 'Expires in {{seconds}} s',
    confirm: 'Sign in',
    cancel: 'Cancel',
    errors: {
      expired: 'This code has expired. Scan the new one on the website.',
      conflict: 'This code has been used already. Scan a new one on the website.',
      owner: 'Another account has scanned this code. Scan a new one on the website.',
      account: 'This account can’t sign in on the web. Please contact support.',
      unavailable: 'Signing in on the web isn’t open to your account yet.',
      network: 'No answer came. If the website hasn’t signed you in, scan its code again.',
    },
  },
};
