import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import type { Page } from '../types/routes';

/** The app's navigation container, for code that is no screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens a page from anywhere. One that is open already comes back, with its new parameters. */
export function openPage(...[name, params]: Page) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

/** Tells one page from another, also of the same kind. */
export const pageInFront = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

// Signing in or out can swap the root of the app. A page that lies in the new one waits for it.

let awaited: Page | undefined;

export function openPageOnceThere(...page: Page) {
  openInNextRoot(...page);
  openAwaitedPage();
}

/** For a root that is about to be replaced, although it may know the page as well. */
export const openInNextRoot = (...page: Page) => void (awaited = page);

/** The container calls this whenever its state changes. */
export function openAwaitedPage() {
  if (!awaited || !navigationRef.isReady() || !knows(navigationRef.getRootState(), awaited[0]))
    return;
  const page = awaited;
  awaited = undefined;
  openPage(...page);
}

function knows(
  state: NavigationState | PartialState<NavigationState> | undefined,
  name: string,
): boolean {
  return Boolean(
    state?.routeNames?.includes(name) || state?.routes.some((route) => knows(route.state, name)),
  );
}
