/*
 * Shows one button whose title and request both follow from how the viewer stands to the zone. The
 * flags that `useZone` returned pick a step, the step supplies the title and the request, and
 * `load` runs once that request has succeeded, so that new flags can pick the next step. A request
 * that fails skips `load`, and the button keeps its step.
 */
import { StyleSheet, View } from 'react-native';

import {
  followCancelRequestFanzone,
  followFanzone,
  followRequestFanzone,
  unfollowFanzone,
} from '../../api/zones';
import { AnimatedButton } from '../../components/AnimatedButton';
import { useErrand } from '../../components/useErrand';
import { mustAccept } from '../../store/request';
import { colors } from '../../theme/colors';
import { fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { FanZone } from '../../types/records';
import type { useZone } from './useZone';

/**
 * Following and leaving send just the id, while the two request calls are handed the whole zone.
 * This wrapper lets all four be called as `send(zone)`.
 */
const byId = (send: typeof followFanzone) => (zone: FanZone) => send({ zone_id: zone._id });

const steps = {
  follow: { title: Strings.follow, send: mustAccept(byId(followFanzone)) },
  ask: { title: Strings.follow, send: mustAccept(followRequestFanzone) },
  takeBack: { title: Strings.cancelReq, send: mustAccept(followCancelRequestFanzone) },
  leave: { title: Strings.unfollow, send: mustAccept(byId(unfollowFanzone)) },
};

type FollowButtonProps = { zone: FanZone } & Pick<
  ReturnType<typeof useZone>,
  'isMember' | 'hasAsked' | 'isOpen' | 'load'
>;

/** Follows somebody else's fan zone, or asks its owner to be let in; and takes that back. */
export function FollowButton({ zone, isMember, hasAsked, isOpen, load }: FollowButtonProps) {
  const { run, isRunning } = useErrand();
  // The order decides: membership comes before a pending request, and that before openness. With
  // `isMember` false, `hasAsked` true and `isOpen` true the step is 'takeBack', not 'follow'.
  const next = isMember ? 'leave' : hasAsked ? 'takeBack' : isOpen ? 'follow' : 'ask';
  const { title, send } = steps[next];

  return (
    <View style={next === 'takeBack' ? styles.wide : styles.button}>
      <AnimatedButton
        title={title}
        btnType="secondary"
        btnColor="transparent"
        borderColor={colors.white}
        borderRadius={30}
        height={28}
        textStyle={{ fontSize: fontSize.small }}
        isLoading={isRunning}
        onPress={() => run(() => send(zone).then(load))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { width: 90 }, wide: { width: 118 } });
