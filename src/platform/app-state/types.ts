// "inactive": still on the screen, but under something of the system's, such as a call or the app switcher.
// The app hasn't been left then. A browser never says it.
export type AppActivity = 'active' | 'inactive' | 'background';
