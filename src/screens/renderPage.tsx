import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigationRef } from '../services/navigation';
import { configureStore } from '../store';
import type { MainPages } from '../types/routes';
import type { ScreensOf } from '../types/screens';

const Stack = createNativeStackNavigator<MainPages>();

/** For tests: a page as the app shows it, alone in its stack. */
export const renderPage = <Name extends keyof MainPages>(
  name: Name,
  page: ScreensOf<MainPages>[Name],
  params?: MainPages[Name],
  store = configureStore(),
) =>
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={name} component={page} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
