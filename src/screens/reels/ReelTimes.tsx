import { useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { getTimeFromSeconds } from '../../components/playTime';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { eventEmitter } from '../../services/eventEmitter';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { PictureButton, VideoSlider } from '../post/VideoControls';
import type { Progress } from './ReelVideo';

function createProgress() {
  let now: Progress = { elapsed: 0, duration: 0 };
  const changes = eventEmitter();
  return {
    now: () => now,
    subscribe: changes.subscribe,
    show(news: Partial<Progress>) {
      now = { ...now, ...news };
      changes.emit();
    },
  };
}

/** How far a reel has come. Only its times follow that, or all of it would be drawn anew at each tick. */
export const useProgress = () => useState(createProgress)[0];

type ReelTimesProps = {
  progress: ReturnType<typeof createProgress>;
  isPaused: boolean;
  setIsPaused: (isPaused: boolean) => void;
  playFrom: (seconds: number) => void;
  /** In points, from the lower edge. */
  bottom: number;
};

export function ReelTimes({ progress, isPaused, setIsPaused, playFrom, bottom }: ReelTimesProps) {
  const { elapsed, duration } = useSyncExternalStore(progress.subscribe, progress.now);
  return (
    <Box style={[styles.times, { bottom }]}>
      <Box>
        <PictureButton
          label={isPaused ? 'Play' : 'Pause'}
          picture={isPaused ? Images.video.playShaded : Images.video.pauseShaded}
          tint={colors.white}
          size={20}
          onPress={() => setIsPaused(!isPaused)}
        />
      </Box>
      <Text style={styles.time}>{getTimeFromSeconds(elapsed)}</Text>
      <VideoSlider
        video={{
          elapsed,
          duration,
          pause: () => setIsPaused(true),
          showTime: (seconds) => progress.show({ elapsed: seconds }),
          playFrom,
        }}
        color={colors.primary}
      />
      <Text style={styles.time}>- {getTimeFromSeconds(Math.max(0, duration - elapsed))}</Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  times: {
    position: 'absolute',
    left: 15,
    right: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  time: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.small },
});
