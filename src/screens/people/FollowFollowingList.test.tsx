import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { UserRow } from '../../types/records';
import { renderPage } from '../renderPage';
import { FollowFollowingList } from './FollowFollowingList';

type ListProps = { rows: object[]; empty: ReactNode; renderRow: (row: object) => ReactNode };
jest.mock('../../components/lists/PagedList', () => ({
  PagedList: ({ rows, empty, renderRow }: ListProps) =>
    rows.length > 0 ? rows.map(renderRow) : empty,
}));
jest.mock('./Invite', () => ({}));

const person = (name: string, more: Partial<UserRow>) =>
  ({ _id: name, username: name, name, display_name: name, ...more }) as UserRow;
const mockPeople = [
  person('Theo', { is_followed: true, is_teammate: true }),
  person('Iris', { is_teammate_request_received: true }),
];
const mockAsked: string[] = [];
jest.mock('../../api/client', () => ({
  api: {
    post: async (address: string, { page, searchText }: { page: number; searchText?: string }) => {
      mockAsked.push([address.split('/').at(-1), searchText ?? page].join(' '));
      const result = searchText || page > 1 ? [] : mockPeople;
      return { data: { data: { result, count: 57 } } };
    },
  },
}));

const settle = () => act(async () => {});

test('the people whom somebody follows are counted, and searched from two letters on', async () => {
  renderPage('FollowersList', FollowFollowingList, {
    data: { _id: 'maya' },
    type: 'following',
    followerCount: 1,
  });
  await settle();
  expect(screen.getByText('Follower (1)')).toBeTruthy();
  expect(screen.getByText('Following (57)')).toBeTruthy();
  expect(screen.getByText('Following')).toBeTruthy();
  expect(screen.getByText('Add')).toBeTruthy();

  const field = screen.getByLabelText('Search for People');
  fireEvent.changeText(field, 'x');
  await settle();
  expect(screen.getByText('Theo')).toBeTruthy();
  fireEvent.changeText(field, ' xy ');
  await settle();
  expect(screen.getByText('No followings found.')).toBeTruthy();
  expect(mockAsked).toEqual(['following 1', 'search-following xy']);

  fireEvent.press(screen.getByText('Follower (1)'));
  await settle();
  expect(screen.getByText('Followers (57)')).toBeTruthy();
});
