import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { renderPage } from '../../renderPage';
import { AddFavZones } from './AddFavZones';

type ListProps = { rows: object[]; renderRow: (row: object) => ReactNode };
jest.mock('../../../components/lists/PagedList', () => ({
  PagedList: ({ rows, renderRow }: ListProps) => rows.map(renderRow),
}));
let mockAnswer = async (): Promise<object> => ({ data: { status: 1 } });
jest.mock('../../../api/client', () => ({
  api: {
    post: async (address: string) => {
      const result = [
        { _id: 'a', name: 'Pencils Only', isFav: true },
        { _id: 'b', name: 'Lot C', isFav: false },
        { _id: 'c', name: 'Front Row', isFav: false },
      ];
      if (address.endsWith('zones-created')) return { data: { data: { result: [result[0]] } } };
      if (address.endsWith('zones-following'))
        return { data: { data: { result: result.slice(1) } } };
      return mockAnswer();
    },
  },
}));

const words = () => screen.getAllByText(/^(Add|Remove)$/).map(({ props }) => props.children);
const press = (row: number) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name: /^(Add|Remove)$/ })[row]));

test('followed zones become favorites and cease to be, unless the server says no', async () => {
  renderPage('AddFavZones', AddFavZones);
  await waitFor(() => expect(words()).toEqual(['Remove', 'Add', 'Add']));
  await press(0);
  expect(words()).toEqual(['Add', 'Add', 'Add']);
  await press(1);
  expect(words()).toEqual(['Add', 'Remove', 'Add']);
  for (const answer of [
    () => Promise.reject(new Error('lost')),
    async () => ({ data: { status: 0 } }),
  ]) {
    mockAnswer = answer;
    await press(2);
    expect(words()).toEqual(['Add', 'Remove', 'Add']);
  }
});
