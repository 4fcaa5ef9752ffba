import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { Page } from '../types/routes';
import { navigationRef, openPage } from './navigation';

// The names of the app's pages are given, and some stand for two.
jest.spyOn(console, 'warn').mockImplementation();

/** The app's house with empty rooms. */
const EmptyPage = () => null;
const stackOf = (pages: Record<string, ComponentType>) => {
  const Stack = createNativeStackNavigator();
  return function PageStack() {
    return (
      <Stack.Navigator>
        {Object.entries(pages).map(([name, page]) => (
          <Stack.Screen key={name} name={name} component={page} />
        ))}
      </Stack.Navigator>
    );
  };
};
const Tab = createBottomTabNavigator();
const tabs = ['HomePlate', 'lockerRoom', 'VarnoTourney', 'PressBoxWidget', 'Fanzone'];
const HomeTabs = () => (
  <Tab.Navigator tabBar={() => null}>
    {tabs.map((name) => (
      <Tab.Screen key={name} name={name} component={EmptyPage} />
    ))}
  </Tab.Navigator>
);
const MainStack = stackOf({ Home: HomeTabs, Search: EmptyPage, PressBox: EmptyPage });
const Drawer = stackOf({ Home: MainStack, WebView: EmptyPage });
const Root = stackOf({ SignedInStack: Drawer });

const open = (...page: Page) => act(() => openPage(...page));
const shown = () => {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return params ? [name, params] : [name];
};

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Root />
    </NavigationContainer>,
  );
});

const pages: Page[] = [
  ['HomePlate'],
  ['lockerRoom', { user: null }],
  ['VarnoTourney', { token: 'a' }],
  ['PressBoxWidget'],
  ['Fanzone'],
];
const starts: [string, () => void][] = [
  ['the first page', () => {}],
  ['a page above the tabs', () => open('Search')],
  ['a page of the drawer', () => act(() => navigationRef.navigate('WebView'))],
];

describe.each(starts)('the page of a tab that was never opened opens from %s', (_from, start) => {
  test.each(pages)('%s', (...page) => {
    start();
    open(...page);
    expect(shown()).toEqual(page);
  });
});

test('the page of a tab comes back with its new parameters', () => {
  open('VarnoTourney', { token: 'a' });
  open('Search');
  open('VarnoTourney', { token: 'b' });
  expect(shown()).toEqual(['VarnoTourney', { token: 'b' }]);
});
