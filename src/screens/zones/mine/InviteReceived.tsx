import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { PagedList } from '../../../components/lists/PagedList';
import { usePagedList } from '../../../components/lists/usePagedList';
import { Text } from '../../../components/Text';
import { isLastPage } from '../../../services/records';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import { FilterSheet, Ticks } from './FilterSheet';
import { InvitationCard } from './InvitationCard';
import { ListBar, ListBarButton } from './ListBar';

const kinds = [
  { value: 'received', label: 'Received' },
  { value: 'accepted', label: 'Accepted' },
  { value: 'rejected', label: 'Rejected' },
  { value: 'pending', label: 'Pending' },
] as const;
const PER_PAGE = 100;

/** The invitations into fan zones that the viewer has received. */
export function InviteReceived() {
  const ask = useRequest();
  const { bottom } = useSafeAreaInsets();
  const [type, setType] = useState<(typeof kinds)[number]['value']>('received');
  const [isFiltering, setIsFiltering] = useState(false);
  const invitations = usePagedList(
    async (page) => {
      const query = { page, perPage: PER_PAGE, type };
      const { result } = await ask(fanzoneActions.getZoneInvites, query);
      return { rows: result, last: isLastPage(result, PER_PAGE) };
    },
    { filter: type, renewOnFocus: true },
  );

  return (
    <View style={styles.page}>
      <ListBar>
        <ListBarButton icon="fanzoneFilter" label="Filters" onPress={() => setIsFiltering(true)} />
      </ListBar>
      <Text role="heading" style={styles.heading}>
        {Strings.fanzone.invites}
        {kinds.find(({ value }) => value === type)?.label}
      </Text>
      <PagedList
        {...invitations}
        // The list uses a card's place again for others: a button that turns doesn't come along.
        renderRow={(invitation) => (
          <InvitationCard key={invitation._id} invitation={invitation} renew={invitations.renew} />
        )}
        empty={<ListEmptyComponent icon="feedEmpty" title="No Invites Found" />}
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
      <FilterSheet isOpen={isFiltering} close={() => setIsFiltering(false)}>
        <Ticks
          title="Select Type"
          columns={2}
          options={kinds}
          ticked={type}
          onTick={(next) => {
            setType(next);
            setIsFiltering(false);
          }}
        />
      </FilterSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  heading: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    color: colors.black,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
  },
  list: { paddingHorizontal: 15 },
});
