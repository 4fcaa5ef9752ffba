import { ActivityIndicator, StyleSheet } from 'react-native';

import { getAudioTimeString } from '../../components/playTime';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TimeSlider } from '../../components/TimeSlider';
import { useDelayedLoading } from '../../components/useDelayedLoading';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { downloadAudio } from '../../services/download';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import type { ChatMessage } from '../../types/chat';
import { useVoice } from './useVoice';

/** Plays a voice message where it stands. */
export function AudioControls({ message }: { message: ChatMessage }) {
  const voice = useVoice(message);
  const { playState, playSeconds, duration, isMuted } = voice;
  const isLengthMissing = !duration && (playState === 'playing' || playSeconds > 0);
  const isLate = useDelayedLoading(playState === 'loading');
  return (
    <Box style={styles.row}>
      {isLate ? (
        <Box style={styles.button}>
          <ActivityIndicator aria-label="Loading" size="small" color={colors.black} />
        </Box>
      ) : playState === 'idle' ? (
        <Button label="Play" icon="chatPlay" onPress={voice.play} />
      ) : (
        <Button label="Pause" icon="chatPause" onPress={voice.pause} />
      )}
      <Text style={styles.time}>
        {getAudioTimeString(playSeconds)}
        {!isLengthMissing && `/${getAudioTimeString(duration)}`}
      </Text>
      {duration > 0 ? (
        <TimeSlider
          elapsed={playSeconds}
          duration={duration}
          step={1}
          tapToSeek
          thumbTintColor={colors.black}
          minimumTrackTintColor={colors.black}
          maximumTrackTintColor={REST}
          onSlidingStart={voice.slide}
          onValueChange={voice.slide}
          onSlidingComplete={voice.playFrom}
          {...thumb}
        />
      ) : (
        <SliderToBe />
      )}
      <Button
        label={isMuted ? 'Sound on' : 'Sound off'}
        icon={isMuted ? 'videoUnmute' : 'videoMute'}
        onPress={() => voice.mute(!isMuted)}
      />
      <Button
        label="Download"
        icon="chatDownload"
        onPress={() => downloadAudio(message.data?.url ?? '')}
      />
    </Box>
  );
}

type ButtonProps = { label: string; icon: IconName; onPress: () => void };

const Button = ({ label, icon, onPress }: ButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.button}>
    <SvgImage icon={icon} width={20} height={20} color={colors.black} />
  </Pressable>
);

const REST = '#595a5a';
const THUMB = 15;
/** Phones are told the size, a browser gets it as a style. */
const thumb = { thumbSize: THUMB, thumbStyle: { width: THUMB, height: THUMB } };

/** Looks like the slider, which weighs too much for the many messages that nobody plays. */
const SliderToBe = () => (
  <Box aria-hidden style={styles.track}>
    <Box style={styles.thumb} />
    <Box style={styles.rest} />
  </Box>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
  time: {
    // Digits differ in width: the slider beside them would change its length every second.
    minWidth: 72,
    marginRight: 5,
    fontFamily: font.regular,
    fontSize: 15,
    color: colors.black,
  },
  track: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: colors.black },
  rest: { flex: 1, height: 4, borderRadius: 2, backgroundColor: REST },
});
