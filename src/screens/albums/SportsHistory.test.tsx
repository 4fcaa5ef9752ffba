import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Session } from '../../services/auth';
import { configureStore } from '../../store';
import type { MainPages } from '../../types/routes';
import { SportsHistorySeeMore } from './SportsHistorySeeMore';

let mockAnswer: 'Yes' | 'No';
jest.mock('../../api/client', () => ({
  api: {
    post: async (address: string) => {
      if (address.endsWith('/performed')) mockAnswer = 'Yes';
      const result = [{ _id: 'task', task: 'See a game seven', performed: mockAnswer }];
      return { data: { status: 1, data: { result } } };
    },
  },
}));

const Stack = createNativeStackNavigator<Pick<MainPages, 'SportsHistorySeeMore'>>();

test.each([
  ['one’s own task is done once it is pressed', 'maya', true],
  ['nobody else can call it done', 'theo', false],
])('%s', async (_title, userId, isOwn) => {
  mockAnswer = 'No';
  const store = configureStore();
  store.dispatch({ type: 'SIGN_IN', session: { userToken: 'a token', userId } as Session });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="SportsHistorySeeMore"
            component={SportsHistorySeeMore}
            initialParams={{ screen: 'Bucket List', user: 'maya' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const name = 'See a game seven';
  fireEvent.press(await screen.findByRole('checkbox', { name, disabled: !isOwn }));
  await waitFor(() => expect(screen.getByRole('checkbox', { checked: isOwn })).toBeTruthy());
});
