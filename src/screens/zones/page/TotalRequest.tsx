import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../../components/Avatar';
import { PagedList } from '../../../components/lists/PagedList';
import { Row } from '../../../components/lists/Row';
import { usePagedList } from '../../../components/lists/usePagedList';
import { RowButton } from '../../../components/RowButton';
import { CardWindow } from '../../../components/sheets/CardWindow';
import { Text } from '../../../components/Text';
import { useErrand } from '../../../components/useErrand';
import { showSnackbar } from '../../../services/snackbar';
import { fanzoneActions } from '../../../store/fanzone';
import { useAsk } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { Id, ZoneFollowRequest } from '../../../types/records';
import { useOpenPerson } from '../../people/useOpenPerson';

const { requests: title, totalRequests, noRequest } = Strings.fanzone;

type TotalRequestProps = {
  zoneId: Id;
  isVisible: boolean;
  close: () => void;
  /** Brings the zone up to date: somebody has come in, or waits no longer. */
  reload: () => void;
};

/** Who asks to follow a private fan zone, for its owner to answer. */
export const TotalRequest = ({ isVisible, ...requests }: TotalRequestProps) => (
  <CardWindow isShown={isVisible} title={title} close={requests.close}>
    <Requests {...requests} />
  </CardWindow>
);

function Requests({ zoneId, close, reload }: Omit<TotalRequestProps, 'isVisible'>) {
  const ask = useAsk();
  const requests = usePagedList<ZoneFollowRequest>(async () => ({
    rows: await ask(fanzoneActions.getFollowerRequests, { zone_id: zoneId }),
    last: true,
  }));

  const renew = () => {
    requests.renew();
    reload();
  };

  return (
    <View style={styles.requests}>
      {requests.state === 'ready' && (
        <Text style={styles.total}>{`${totalRequests} ${requests.rows.length}`}</Text>
      )}
      <PagedList
        {...requests}
        renderRow={(request) => (
          <Request key={request._id} request={request} renew={renew} close={close} />
        )}
        empty={<Text style={styles.none}>{noRequest}</Text>}
      />
    </View>
  );
}

type RequestProps = { request: ZoneFollowRequest; renew: () => void; close: () => void };

function Request({ request, renew, close }: RequestProps) {
  const { _id: request_id, zone_id, req_user_id: user_id, req_user_name: name } = request;
  const ask = useAsk();
  const openPerson = useOpenPerson();
  const { run, isRunning } = useErrand(undefined, request_id);

  const answer = (operation: 'accept' | 'reject') =>
    run(async () => {
      const sent = { operation, zone_id, user_id, request_id };
      // It may have been answered or taken back meanwhile.
      const { message } = await ask(fanzoneActions.answerFollowRequest, sent).finally(renew);
      showSnackbar(message);
      return close;
    });
  const open = () => {
    close();
    openPerson?.(request.req_user_username);
  };

  return (
    <Row
      isNameWhole
      picture={
        <Avatar hasShadow size="small" title={name} source={request.req_user_image || undefined} />
      }
      name={name}
      onPress={open}
      end={
        <>
          <RowButton
            isFilled
            title={Strings.acceptRequest}
            disabled={isRunning}
            onPress={() => answer('accept')}
          />
          <RowButton
            title={Strings.rejectRequest}
            disabled={isRunning}
            onPress={() => answer('reject')}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  requests: { height: 320, flexShrink: 1 },
  total: {
    paddingHorizontal: 20,
    paddingBottom: 8,
    color: colors.black3,
    fontFamily: font.medium,
    fontSize: fontSize.average,
  },
  none: {
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
