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

/** The app's navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const tabs: Record<keyof TabPages, true> = {
  HomePlate: true,
  lockerRoom: true,
  VarnoTourney: true,
  PressBoxWidget: true,
  Fanzone: true,
};
const isTab = (name: string): name is keyof TabPages => name in tabs;

/** The root navigator of the pages that `openPage` opens. */
const ROOT = 'SignedInStack';

/** An official account's app has few pages: opening any other does nothing. */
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

/** Like `openPage`, but “Back” leads to the page that is in front now. */
export function pushPage(...[name, params]: Page) {
  if (isThere(name)) navigationRef.dispatch(StackActions.push(name, params));
}

/** A tab that isn't drawn yet can't open its pages: the root has to be told the whole way. */
const wayToTab = (name: keyof TabPages, params?: object) => {
  const tab = { screen: name, params };
  return { screen: 'Home', params: { screen: 'Home', params: tab, pop: true } };
};

/** Returns what leads back to the page in front, and opens it anew if it has closed. */
export function wayBack() {
  const { name, params } = (navigationRef.isReady() && navigationRef.getCurrentRoute()) || {};
  return () => {
    if (name) openPage(...([name, params] as Page));
  };
}

/** Differs even between two pages of the same kind. */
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

/** Counts the steps back to the first page. Tabs remember the former ones, stacks the pages below. */
function countBehind(state?: State): number {
  if (!state) return 0;
  const { routes, index = 0, history } = state;
  const way = history
    ? routes.filter(({ key }) => history.some((step) => (step as { key?: string }).key === key))
    : routes.slice(0, index + 1);
  return way.reduce((steps, route) => steps + countBehind(route.state), way.length - 1);
}

// A log-in or log-out can replace the root navigator. Pages of the next one wait here.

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

/** Opens a page in the next root navigator, even if the present one has it, too. */
export const openInNextRoot = (...page: Page) => void (awaited = page);

/** The container calls this whenever its state changes. */
export function openAwaitedPage() {
  if (!awaited) return;
  const page = awaited;
  const canOpen = isThere(page[0]);
  // A page that this account can't open must not wait for the next person.
  if (canOpen || isThere('ZazarAzoveriz')) awaited = undefined;
  if (canOpen) openPage(...page);
}

function knows(state: State | undefined, name: string): boolean {
  return Boolean(
    state?.routeNames?.includes(name) || state?.routes.some((route) => knows(route.state, name)),
  );
}
