import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { checkUserNameAPI, registerAPI } from '../../api/account';
import { fetchGamesList } from '../../api/sports';
import { configureStore } from '../../store';
import type { MainPages } from '../../types/routes';
import { CreatePage } from './CreatePage';
import { CreatePageForm } from './CreatePageForm';

jest.mock('../../api/account');
jest.mock('../../api/sports');

const inEnvelope = (result: unknown) => ({ data: { status: 1, message: '', data: { result } } });
const hockey = { _id: 'sport-4', name: 'Hockey', league: 'nhl' };

// The labels' animations run inside the waiting.
jest.useFakeTimers();

beforeEach(() => {
  jest.mocked(checkUserNameAPI).mockResolvedValue(inEnvelope(true) as never);
  jest.mocked(fetchGamesList).mockResolvedValue(inEnvelope([hockey]) as never);
  jest.mocked(registerAPI).mockResolvedValue({ status: 1, message: 'Thank you!', data: {} });
});

const Stack = createNativeStackNavigator<MainPages>();

async function openForm(category: string) {
  render(
    <Provider store={configureStore()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="CreatePage" component={CreatePage} />
          <Stack.Screen name="CreatePageForm" component={CreatePageForm} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByLabelText(category));
  fireEvent.press(screen.getByLabelText('Create Page'));
  await screen.findByLabelText('Phone Number');
}

function fillIn(entries: Record<string, string>) {
  for (const [label, text] of Object.entries(entries)) {
    fireEvent.changeText(screen.getByTestId(label), text);
  }
}

const entries = {
  Name: 'Gulls',
  Username: 'Gulls_1',
  Email: 'Gulls@varno.test',
  'Phone Number': '555',
  Password: 'Varno1!',
  'Confirm Password': 'Varno1!',
  Message: 'Hello',
};
const sent = {
  name: 'Gulls',
  display_name: 'Gulls_1',
  email: 'gulls@varno.test',
  password: 'Varno1!',
  message: 'Hello',
  verify: '1',
};

const createPage = () => fireEvent.press(screen.getAllByLabelText('Create Page').at(-1)!);

test('an athlete names a sport, and the name is checked in small letters', async () => {
  await openForm('Athletes');
  fillIn(entries);
  expect(checkUserNameAPI).toHaveBeenLastCalledWith({ display_name: 'gulls_1' });
  createPage();
  expect(await screen.findByText('Please select favorite sports')).toBeTruthy();
  expect(registerAPI).not.toHaveBeenCalled();

  fireEvent.press(screen.getAllByLabelText('Sports')[0]);
  fireEvent.press(await screen.findByLabelText('Hockey'));
  createPage();
  await waitFor(() =>
    expect(registerAPI).toHaveBeenCalledWith({ ...sent, role: 'celebrity', sport: 'sport-4' }),
  );
});

test('the press applies without a sport', async () => {
  await openForm('Press');
  fillIn(entries);
  expect(screen.queryByLabelText('Sports')).toBeNull();
  createPage();
  await waitFor(() => expect(registerAPI).toHaveBeenCalledWith({ ...sent, role: 'media' }));
  expect(await screen.findByText('Thank you!')).toBeTruthy();
});
