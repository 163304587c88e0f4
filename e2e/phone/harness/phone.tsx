import { fireEvent, render, screen } from '@testing-library/react-native';
import { ExpoRoot, type Href, router } from 'expo-router';
import { getRouteInfoFromState } from 'expo-router/build/global-state/getRouteInfoFromState';
import { navigationRef } from 'expo-router/build/global-state/navigationRef';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { create } from 'zustand';
import { queryClient } from '@/core/query-client';
import { clearAuthenticatedAppState } from '@/features/auth/public/sign-out';
import { liveStreamingSession } from '@/features/communication/public/live-login';
import '@/i18n/instance';
import { setAuthSession } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { hideToast, useToastStore } from '@/store/toast.store';
import { isAnyGroupResting } from '@/ui/press/tap-groups';
import type { RunningSandbox } from '../../../sandbox/server';
import { become } from './app-state';
import { takeFaults } from './faults';
import { connectTo, isRequestUnderway, setOnline } from './network';
import { createRouteContext, STAGE_PATH } from './routes';
import { rules } from './rules';
import { answerNewViews, findView, isTouchable, listenerFrom, listTexts } from './views';

const PATIENCE_MS = 30_000;
const LOOK_EVERY_MS = 20;
const QUIET_LOOKS = 4;
const DEVICE_LOCALE = 'en';

export interface PhoneOptions {
  /** The phone number of somebody the sandbox knows, or null for nobody. */
  as: string | null;
  /** The warnings and errors that may appear. Any other fails the case. */
  expectErrors?: RegExp;
}

export type Phone = ReturnType<typeof createPhone>;

const nextLook = () => new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));

const useStage = create<{ shown: ReactNode }>(() => ({ shown: null }));
const Stage = () => useStage().shown;
const Dark = () => null;
const routeContext = createRouteContext(Stage);

/** Starts a sandbox, lets `use` work the app, and throws if anything went wrong on the way. */
export async function withPhone({ as, expectErrors }: PhoneOptions, use: (phone: Phone) => Promise<unknown>) {
  const sandbox = await outside.startSandbox();
  connectTo(sandbox.url);
  const check = () => {
    const faults = [...takeFaults(), ...sandbox.faults.splice(0)].filter(
      (fault) => !expectErrors?.test(fault),
    );
    if (faults.length > 0) throw new Error(faults.join('\n\n'));
  };
  const phone = createPhone(sandbox, check);
  try {
    if (as) await setAuthSession(await sandbox.signIn(as));
    // The last user's login to the live rooms ends meanwhile, and with it all that is known of them.
    await liveStreamingSession.disconnect('AUTH_REQUIRED').catch(() => {});
    await use(phone);
    await phone.settle();
  } finally {
    await phone.switchOff();
    await sandbox.close();
  }
  check();
}

function createPhone(sandbox: RunningSandbox, check: () => void) {
  let isOn = false;
  const toasts: string[] = [];
  const stopListening = useToastStore.subscribe(({ toast }, before) => {
    if (toast && toast !== before.toast) toasts.push(toast.message);
  });

  /** Keeps the app going until `look` finds something. It is given whether new views have appeared. */
  async function until<Found>(
    what: string,
    look: (hasNewViews: boolean) => Found,
  ): Promise<NonNullable<Found>> {
    // Counted, not timed: while a busy machine holds the app up, no patience is spent.
    for (let waited = 0; waited < PATIENCE_MS; waited += LOOK_EVERY_MS) {
      await nextLook();
      if (isOn) {
        const page = screen.toJSON();
        for (const rule of rules) rule.look?.(page);
      }
      const newViews = isOn ? answerNewViews() : [];
      for (const { meet } of rules) if (meet) newViews.forEach(meet);
      check();
      const found = look(newViews.length > 0);
      if (found) return found;
    }
    const told = toasts.length > 0 ? ` The app has said: ${toasts.join(' | ')}.` : '';
    throw new Error(`Waited in vain for ${what}.${told} ${path()} shows: ${listTexts().join(' | ')}`);
  }

  async function settle() {
    let quietLooks = 0;
    await until('the app to come to rest', (hasNewViews) => {
      const isBusy = hasNewViews || isRequestUnderway() || queryClient.isFetching() > 0;
      quietLooks = isBusy ? 0 : quietLooks + 1;
      return quietLooks >= QUIET_LOOKS;
    });
  }

  async function open(href: string) {
    // What is asked of the screen while the app starts or ends finds one.
    if (screen.isDetached) await render(<Dark />);
    if (isOn) router.push(href as Href);
    else await screen.rerender(<ExpoRoot context={routeContext} location={href} />);
    isOn = true;
    await until('the launch picture to go', () => !findView('launch-splash'));
    await settle();
  }

  const path = () => getRouteInfoFromState(navigationRef.getRootState()).pathname;
  const see = (name: string) => until(`"${name}"`, () => findView(name));

  return {
    /** The case's own server, which does as it is told. */
    sandbox,
    /** Starts the app with this link or, once it runs, goes there. */
    open,
    /** Shows it as a page of the app, inside the root layout. Showing another gives it new props. */
    async show(shown: ReactNode) {
      useStage.setState({ shown });
      await (isOn && path() === STAGE_PATH ? settle() : open(STAGE_PATH));
      if (path() !== STAGE_PATH) throw new Error(`The app has left for ${path()}`);
    },
    path,
    see,
    seeNo: (name: string) => until(`"${name}" to go`, () => !findView(name)),
    /** With the time of the touch, two presses can be a double tap. */
    async press(name: string, timestamp?: number) {
      // So soon after the last one, it would be ignored as a second tap.
      if (timestamp === undefined && isAnyGroupResting())
        await until('the last tap to be over', () => !isAnyGroupResting());
      const view = await until(`"${name}" within reach`, () => {
        const found = findView(name);
        return found && isTouchable(found) ? found : undefined;
      });
      await fireEvent.press(view, { nativeEvent: { timestamp }, stopPropagation() {} });
    },
    /** Begins to scroll the page that this stands in. */
    async scrollFrom(name: string) {
      const contentOffset = { x: 0, y: 1 };
      const layoutMeasurement = Dimensions.get('window');
      const list = listenerFrom(await see(name), 'onScroll');
      await fireEvent.scroll(list, { nativeEvent: { contentOffset, layoutMeasurement } });
    },
    async type(name: string, text: string) {
      // A field that isn't open yet would lose the text without a word.
      const field = await until(`"${name}" to take a text`, () => {
        const found = findView(name);
        return found?.props.editable === false ? undefined : found;
      });
      await fireEvent.changeText(field, text);
    },
    until,
    goOffline: () => setOnline(false),
    goOnline: () => setOnline(true),
    /** For a look at another app. */
    leaveAndReturn() {
      become('background');
      become('active');
    },
    /** Waits until the app asks for nothing more and shows nothing new. */
    settle,
    async switchOff() {
      stopListening();
      setOnline(true);
      if (isOn) await screen.rerender(<Dark />);
      isOn = false;
      // Toasts would still stand over the next case's page.
      while (useToastStore.getState().toast) hideToast();
      useStage.setState({ shown: null });
      await clearAuthenticatedAppState();
      // The language belongs to the device, and outlives a sign-out.
      const { locale, setLocale } = useLocaleStore.getState();
      if (locale !== DEVICE_LOCALE) await setLocale(DEVICE_LOCALE);
      // Its steps begin in the next turn, and would be dropped once the next case has signed in.
      await nextLook();
    },
  };
}
