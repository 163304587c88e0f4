// Where Google's web page returns to, within the app's own addresses.
export const GOOGLE_REDIRECT_PATH = 'google-auth';
