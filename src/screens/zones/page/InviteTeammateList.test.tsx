import { act, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import type { RowButton } from '../../../components/RowButton';
import type { ZoneCandidate } from '../../../types/records';
import type { PeopleList } from '../../people/PeopleList';
import { renderPage } from '../../renderPage';
import { InviteTeammateList } from './InviteTeammateList';

/** What the list was told last. */
const list = {} as Parameters<typeof PeopleList<ZoneCandidate>>[0];
jest.mock('../../people/PeopleList', () => ({
  PeopleList: (props: object) => void Object.assign(list, props),
}));

const mockInvited = new Set<number>();
jest.mock('../../../api/client', () => ({
  api: {
    post: async (address: string, { page = 0, to_id = 0 }) => {
      if (address.endsWith('/invitation-request')) mockInvited.add(to_id);
      if (address.endsWith('/cancel-invitation')) mockInvited.delete(to_id);
      const ids = Array.from({ length: 45 }, (_, id) => id).slice(20 * (page - 1), 20 * page);
      const result = ids.map((_id) => ({ _id, received_invite: mockInvited.has(_id) }));
      return { data: { status: 1, data: { result } } };
    },
  },
}));

test('an invitation changes its own row, however far down, and no other', async () => {
  renderPage('InviteTeammateList', InviteTeammateList, { zoneId: 'zone' });
  for (const count of [20, 40, 45]) {
    await waitFor(() => expect(list.people.rows).toHaveLength(count));
    act(() => list.people.loadMore());
  }
  const button = (row: number) => {
    const end = list.renderEnd!(list.people.rows[row], () => {});
    return (end as ReactElement<Parameters<typeof RowButton>[0]>).props;
  };
  for (const next of ['Cancel Invite', 'Invite']) {
    await act(async () => void (await button(42).onPress()));
    await waitFor(() => expect(button(42).title).toBe(next));
    expect(button(41).title).toBe('Invite');
    expect(list.people.rows).toHaveLength(45);
  }
});
