/*
 * Shows the viewer's open teammate requests, received or sent, with the buttons that settle them.
 * Both lists come from `useRequests`, whose flag picks the request and goes on to `usePeople`.
 * `kind` decides which list is shown and sets the heading, the words for an empty list, the
 * placeholder and the buttons to go with it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LockerRoomRecivedRequest, LockerRoomSendRequest } from '../../components/lists/Shimmers';
import { Choice } from '../../components/sheets/Choice';
import { Text } from '../../components/Text';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { PeopleList } from './PeopleList';
import { StepButtons, type StepButton } from './StepButtons';
import { usePeople } from './usePeople';

/**
 * `value` is what `kind` holds, and `label` is also the heading above the list.
 */
const kinds = [
  { value: 'Incoming', label: 'Incoming Requests' },
  { value: 'Sent By Me', label: 'Requests Sent By Me' },
] as const;
type Kind = (typeof kinds)[number]['value'];

const answers: StepButton[] = [
  {
    step: 'reject',
    title: Strings.rejectRequest,
    told: 'You rejected the teammate request',
  },
  {
    step: 'accept',
    title: Strings.acceptRequest,
    isFilled: true,
    told: 'You accepted the teammate request',
  },
];
/**
 * An array even for one button, because `StepButtons` maps over its steps.
 */
const cancel: StepButton[] = [
  { step: 'cancel', title: 'Cancel Request', told: 'You cancelled the teammate request' },
];

/** Who wants to be a teammate, and who has been asked to be one. */
export function TeammateRequests() {
  const [kind, setKind] = useState<Kind>('Incoming');
  // Both hooks run whatever `kind` is, so each list keeps its rows while the other is shown. The
  // `key` on `PeopleList` resets only what that component holds itself, such as the person chosen
  // for its sheet.
  const incoming = useRequests('is_teammate_request_received');
  const sent = useRequests('is_teammate_request_sent');

  const isIncoming = kind === 'Incoming';
  const list = isIncoming ? incoming : sent;
  // The heading adds the count only once the state is 'ready', since '(0)' during loading would
  // say that there are no requests. It counts the rows in the list, not a total from the server.
  const { rows, state } = list.people;
  // The `!` holds because `kind` takes its values from `kinds` alone: 'Sent By Me' finds 'Requests
  // Sent By Me'.
  const heading = kinds.find(({ value }) => value === kind)!.label;

  return (
    <>
      <View style={styles.bar}>
        <Text role="heading" style={styles.heading}>
          {heading}
          {state === 'ready' && ` (${rows.length})`}
        </Text>
        <Choice
          title="Select Request Type"
          renderClose
          options={kinds}
          chosen={kind}
          onChoose={setKind}
          hasIcon={false}
          textColor={colors.black}
        />
      </View>
      <PeopleList
        key={kind}
        {...list}
        hasWholeNames
        hasBell={!isIncoming}
        nobody={isIncoming ? Strings.noIncomingRequests : Strings.noSentRequests}
        placeholder={isIncoming ? <LockerRoomRecivedRequest /> : <LockerRoomSendRequest />}
        renderEnd={(person) => (
          <StepButtons
            person={person}
            steps={isIncoming ? answers : cancel}
            width={isIncoming ? 64 : 110}
          />
        )}
      />
    </>
  );
}

/**
 * Keyed by the flag that marks the relation, so that one argument gives `useRequests` both the
 * request and the flag.
 */
const requests = {
  is_teammate_request_received: lockerRoomActions.fetchUserIncomingTeammatesRequests,
  is_teammate_request_sent: lockerRoomActions.fetchUserSentTeammatesRequests,
};

/** The first requests. Once one is settled, others move up. */
function useRequests(flag: keyof typeof requests) {
  const ask = useRequest();
  const user = useUserId();
  return usePeople(
    async (page) => {
      const { result } = await ask(requests[flag], { user, page, perPage: 10 });
      // `last` is true whatever comes back, which ends the paging after the first page: with 14
      // open requests, 10 are asked for.
      return { rows: result, last: true };
    },
    { renewOnFocus: true, flag },
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 20,
    paddingTop: 15,
    paddingBottom: 5,
  },
  heading: {
    flexShrink: 1,
    fontFamily: font.bold,
    fontSize: fontSize.average,
    color: colors.black,
  },
});
