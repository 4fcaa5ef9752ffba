import {
  CommonActions,
  StackActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { leadThroughPages } from '../platform/backButton';
import { keepFocus } from '../platform/focus';
import type { Page, TabPages } from '../types/routes';

/** The app's navigation container, for code that is no screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const tabs: Record<keyof TabPages, true> = {
  HomePlate: true,
  lockerRoom: true,
  VarnoTourney: true,
  PressBoxWidget: true,
  Fanzone: true,
};
const isTab = (name: string): name is keyof TabPages => name in tabs;

/** The root in which all pages lie that `openPage` knows. */
const ROOT = 'SignedInStack';

/** An official account's app has few pages: whatever leads to another one does nothing. */
const isThere = (name: string) =>
  navigationRef.isReady() && knows(navigationRef.getRootState(), isTab(name) ? ROOT : name);

/** Opens a page from anywhere. One that is open already comes back, with its new parameters. */
export function openPage(...[name, params]: Page) {
  if (!isThere(name)) return;
  navigationRef.dispatch(
    isTab(name)
      ? CommonActions.navigate(ROOT, wayToTab(name, params))
      : CommonActions.navigate(name, params, { pop: true }),
  );
}

/** “Back” leads to the page in front. One that is open already comes up from below. */
export function pushPage(...[name, params]: Page) {
  if (isThere(name)) navigationRef.dispatch(StackActions.push(name, params));
}

/** Tabs that aren't there yet don't know their pages: the whole way is told, from the root down. */
const wayToTab = (name: keyof TabPages, params?: object) => {
  const tab = { screen: name, params };
  return { screen: 'Home', params: { screen: 'Home', params: tab, pop: true } };
};

/** The way back to the page that is in front now. Once it has been closed, it opens anew. */
export function wayBack() {
  const { name, params } = (navigationRef.isReady() && navigationRef.getCurrentRoute()) || {};
  return () => {
    if (name) openPage(...([name, params] as Page));
  };
}

/** Tells one page from another, also of the same kind. */
export const pageInFront = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

type State = NavigationState | PartialState<NavigationState>;

navigationRef.addListener(
  'state',
  leadThroughPages({
    countBehind: () => countBehind(navigationRef.getRootState()),
    goBack: () => navigationRef.goBack(),
  }),
);

navigationRef.addListener('state', keepFocus(pageInFront));

/** How many steps lead back to the first page. Tabs know where one came from, stacks what lies below. */
function countBehind(state?: State): number {
  if (!state) return 0;
  const { routes, index = 0, history } = state;
  const way = history
    ? routes.filter(({ key }) => history.some((step) => (step as { key?: string }).key === key))
    : routes.slice(0, index + 1);
  return way.reduce((steps, route) => steps + countBehind(route.state), way.length - 1);
}

// Signing in or out can swap the root of the app. A page that lies in the new one waits for it.

let awaited: Page | undefined;

export function openPageOnceThere(...page: Page) {
  openInNextRoot(...page);
  openAwaitedPage();
}

/** Leads to the log-in, and from there to the page that waits. */
export function openLoginOnceThere() {
  const [from, fromParams] = awaited ?? [];
  openPageOnceThere('Login', from && { from, fromParams });
}

/** For a root that is about to be replaced, although it may know the page as well. */
export const openInNextRoot = (...page: Page) => void (awaited = page);

/** The container calls this whenever its state changes. */
export function openAwaitedPage() {
  if (!awaited) return;
  const page = awaited;
  const canOpen = isThere(page[0]);
  // What an official account can't open must not wait for the next person.
  if (canOpen || isThere('ZazarAzoveriz')) awaited = undefined;
  if (canOpen) openPage(...page);
}

function knows(state: State | undefined, name: string): boolean {
  return Boolean(
    state?.routeNames?.includes(name) || state?.routes.some((route) => knows(route.state, name)),
  );
}
