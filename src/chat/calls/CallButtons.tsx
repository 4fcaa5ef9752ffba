import { StyleSheet } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import type { CallMedia } from '../../platform/callView';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { disc } from '../../theme/styles';

type CallButtonsProps = { media?: CallMedia; hasPicture: boolean; onEnd: () => void };

/** What is off stands out in white. */
export function CallButtons({ media, hasPicture, onEnd }: CallButtonsProps) {
  const { own, toggleMicrophone, toggleCamera } = media?.needsHttps ? {} : (media ?? {});
  return (
    <Box style={styles.row}>
      {own && (
        <CallButton
          {...(own.isMuted
            ? { title: 'Unmute', icon: 'chatMicrophoneOff', isOff: true }
            : { title: 'Mute', icon: 'chatMicrophone' })}
          onPress={toggleMicrophone}
        />
      )}
      {own && hasPicture && (
        <CallButton
          {...(own.hasPicture
            ? { title: 'Camera off', icon: 'chatVideoCall' }
            : { title: 'Camera on', icon: 'chatCameraOff', isOff: true })}
          onPress={toggleCamera}
        />
      )}
      <CallButton title="End call" icon="chatHangUp" isEnd onPress={onEnd} />
    </Box>
  );
}

type CallButtonProps = {
  title: string;
  icon: IconName;
  isOff?: boolean;
  isEnd?: boolean;
  onPress?: () => void;
};

function CallButton({ title, icon, isOff, isEnd, onPress }: CallButtonProps) {
  const size = isEnd ? 42 : 30;
  return (
    <Pressable role="button" onPress={onPress} style={styles.button}>
      <Box style={[styles.disc, isOff && styles.isOff, isEnd && styles.hangUp]}>
        <SvgImage
          icon={icon}
          width={size}
          height={size}
          color={isOff ? colors.black4 : colors.white}
        />
      </Box>
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  button: { width: 76, alignItems: 'center', gap: 8 },
  disc: { ...disc(72), backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  isOff: { backgroundColor: colors.white },
  hangUp: { backgroundColor: colors.primary },
  title: { fontFamily: font.medium, fontSize: 14, color: colors.white, textAlign: 'center' },
});
