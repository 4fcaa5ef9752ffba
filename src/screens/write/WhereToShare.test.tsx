import { NavigationContainer } from '@react-navigation/native';
import type { FlashListProps } from '@shopify/flash-list';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '../../api/client';
import { showSnackbar } from '../../services/snackbar';
import { configureStore } from '../../store';
import { WhereToShare } from './WhereToShare';

// The list draws its rows by and by, as it has measured them. This one draws them at once.
jest.mock('@shopify/flash-list', () => {
  const { createElement, Fragment } = jest.requireActual('react');
  return {
    FlashList: ({ data, renderItem, ...list }: FlashListProps<object>) =>
      createElement(
        Fragment,
        {},
        list.ListHeaderComponent,
        data!.length === 0 && list.ListEmptyComponent,
        ...data!.map((item, index) => renderItem!({ item, index, target: 'Cell' })),
      ),
  };
});
jest.mock('../../api/client', () => ({ api: { post: jest.fn() } }));
jest.mock('../../services/snackbar', () => ({
  ...jest.requireActual('../../services/snackbar'),
  showSnackbar: jest.fn(),
}));

const zones = ['Ducks', 'Moose', 'Owls'].map((name) => ({ _id: name, name, privacy: 'Public' }));
const connected = jest.mocked(api.post);
const send = jest.fn();

async function open(result: object[] = zones) {
  connected.mockReset().mockResolvedValue({ data: { data: { result } } });
  send.mockReset();
  render(
    <Provider store={configureStore()}>
      <NavigationContainer>
        <WhereToShare what="news" isSending={false} send={send} />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

const choose = (from: string, to: string) => {
  fireEvent.press(screen.getByRole('button', { name: from }));
  fireEvent.press(screen.getAllByRole('button', { name: to }).at(-1)!);
};
const pick = (name: string) =>
  fireEvent.press(screen.getByRole('checkbox', { name: RegExp(name) }));
const picked = () =>
  screen.getAllByRole('checkbox', { checked: true }).map((box) => box.props['aria-label']);

/** The button rests for a while after each press. */
function share() {
  jest.useFakeTimers({ now: Date.now() + 10_000, doNotFake: ['setTimeout'] });
  fireEvent.press(screen.getByRole('button', { name: 'Share' }));
}

test.each([
  ['Home Plate', [], ['homeplate']],
  ['Fan Zone', ['Moose', 'Ducks'], ['Ducks', 'Moose']],
  ['Both', ['Owls', 'Ducks'], ['homeplate', 'Ducks', 'Owls']],
])('"%s" with the zones %j goes to %j', async (place, names, shareId) => {
  await open();
  expect(screen.getByText('Choose where to share this news?')).toBeOnTheScreen();
  choose('Home Plate', place);
  names.forEach(pick);
  share();
  expect(send).toHaveBeenCalledWith(shareId);
});

test('zones are asked for where they are wanted, and what was picked stays picked', async () => {
  await open();
  choose('Home Plate', 'Both');
  share();
  expect(showSnackbar).toHaveBeenCalledWith('No Fan zones selected');
  expect(send).not.toHaveBeenCalled();

  pick('Owls');
  choose('Both', 'Home Plate');
  share();
  expect(send).toHaveBeenLastCalledWith(['homeplate']);
  choose('Home Plate', 'Fan Zone');
  share();
  expect(send).toHaveBeenLastCalledWith(['Owls']);
});

test('"Select All" picks all zones or none, whatever was picked one by one', async () => {
  await open();
  choose('Home Plate', 'Fan Zone');
  pick('Moose');
  pick('Select All');
  expect(picked()).toHaveLength(4);
  pick('Moose');
  expect(picked()).toHaveLength(3);
  pick('Select All');
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
});

test('who is in no zone reads where to find some', async () => {
  await open([]);
  choose('Home Plate', 'Both');
  expect(screen.getByText(/^Please create or follow fanzones/)).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox')).toBeNull();
});
