import { StyleSheet, View } from 'react-native';

import {
  followCancelRequestFanzone,
  followFanzone,
  followRequestFanzone,
  unfollowFanzone,
} from '../../../api/zones';
import { AnimatedButton } from '../../../components/AnimatedButton';
import { useAsyncAction } from '../../../components/useAsyncAction';
import { showErrorMessage } from '../../../services/snackbar';
import { zoneEdited } from '../../../store/fanzone';
import { useDispatch, useUserId } from '../../../store/hooks';
import { mustAccept } from '../../../store/request';
import { colors } from '../../../theme/colors';
import { fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { FanZone, Id, KnownZone } from '../../../types/records';
import type { useZone } from './useZone';

const byId = (send: typeof followFanzone) => (zone: FanZone) => send({ zone_id: zone._id });

type Step = {
  title: string;
  send: (zone: FanZone) => Promise<unknown>;
  /** Where the viewer stands after it. */
  among?: 'followers' | 'follow_requests';
};

const steps: Record<'follow' | 'ask' | 'takeBack' | 'leave', Step> = {
  follow: {
    title: Strings.follow,
    send: mustAccept(byId(followFanzone)),
    among: 'followers',
  },
  ask: {
    title: Strings.follow,
    send: mustAccept(followRequestFanzone),
    among: 'follow_requests',
  },
  takeBack: { title: Strings.cancelReq, send: mustAccept(followCancelRequestFanzone) },
  leave: { title: Strings.unfollow, send: mustAccept(byId(unfollowFanzone)) },
};

function zoneAfter({ among }: Step, zone: FanZone, viewer: Id): KnownZone {
  const idsIn = (list: NonNullable<Step['among']>) => {
    const others = (zone[list] ?? []).filter((id) => id !== viewer);
    return list === among ? [...others, viewer] : others;
  };
  return {
    _id: zone._id,
    followers: idsIn('followers'),
    follow_requests: idsIn('follow_requests'),
  };
}

type FollowButtonProps = { zone: FanZone } & Pick<
  ReturnType<typeof useZone>,
  'isMember' | 'hasAsked' | 'isOpen' | 'load'
>;

/** Follows somebody else's fan zone, or asks its owner to be let in; and takes that back. */
export function FollowButton({ zone, isMember, hasAsked, isOpen, load }: FollowButtonProps) {
  const dispatch = useDispatch();
  const viewer = useUserId();
  const { run, isRunning } = useAsyncAction();
  const next = isMember ? 'leave' : hasAsked ? 'takeBack' : isOpen ? 'follow' : 'ask';
  const step = steps[next];

  const take = () =>
    run(async () => {
      await step.send(zone).then(
        // It shows even if the zone itself gets lost on its way.
        () => dispatch(zoneEdited(zoneAfter(step, zone, viewer))),
        showErrorMessage,
      );
      // Whoever was refused may have come to a zone that is private by now.
      load();
    });

  return (
    <View style={next === 'takeBack' ? styles.wide : styles.button}>
      <AnimatedButton
        title={step.title}
        btnType="secondary"
        btnColor="transparent"
        borderColor={colors.white}
        borderRadius={30}
        height={28}
        textStyle={{ fontSize: fontSize.small }}
        isLoading={isRunning}
        onPress={take}
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: 90 }, wide: { width: 118 } });
