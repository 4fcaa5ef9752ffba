import { Avatar } from '../../../components/Avatar';
import { CountedList } from '../../../components/lists/CountedList';
import { Row } from '../../../components/lists/Row';
import { usePagedList } from '../../../components/lists/usePagedList';
import { RowButton } from '../../../components/RowButton';
import { CardWindow } from '../../../components/sheets/CardWindow';
import { useAsyncAction } from '../../../components/useAsyncAction';
import { showSnackbar } from '../../../services/snackbar';
import { fanzoneActions } from '../../../store/fanzone';
import { useActionListener, useRequest } from '../../../store/hooks';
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

type RequestArrived = ReturnType<typeof fanzoneActions.recountFollowRequests>;

/** Who asks to follow a private fan zone, for its owner to answer. */
export const TotalRequest = ({ isVisible, ...requests }: TotalRequestProps) => (
  <CardWindow isCrossAbove isShown={isVisible} title={title} close={requests.close}>
    <Requests {...requests} />
  </CardWindow>
);

function Requests({ zoneId, close, reload }: Omit<TotalRequestProps, 'isVisible'>) {
  const ask = useRequest();
  const requests = usePagedList<ZoneFollowRequest>(
    async () => ({
      rows: await ask(fanzoneActions.getFollowerRequests, { zone_id: zoneId }),
      last: true,
    }),
    { renewOnFocus: true },
  );

  useActionListener((action) => {
    const hasArrived = action.type === 'FANZONE_REQUEST_ARRIVED';
    if (hasArrived && (action as RequestArrived).params === zoneId) requests.renew();
  });

  const renew = () => {
    requests.renew();
    reload();
  };

  return (
    <CountedList
      {...requests}
      total={totalRequests}
      none={noRequest}
      renderRow={(request) => (
        <Request key={request._id} request={request} renew={renew} close={close} />
      )}
    />
  );
}

type RequestProps = { request: ZoneFollowRequest; renew: () => void; close: () => void };

function Request({ request, renew, close }: RequestProps) {
  const { _id: request_id, zone_id, req_user_id: user_id, req_user_name: name } = request;
  const ask = useRequest();
  const openPerson = useOpenPerson();
  const { run, isRunning } = useAsyncAction(undefined, request_id);

  const answer = (operation: 'accept' | 'reject') =>
    run(async () => {
      const sent = { operation, zone_id, user_id, request_id };
      // It may have been answered or taken back meanwhile.
      showSnackbar(await ask(fanzoneActions.answerFollowRequest, sent).finally(renew));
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
