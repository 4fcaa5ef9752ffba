/*
 * Shows a picked photo in a sheet, with one button that drops it and one that sends it on. `photo`
 * alone decides whether the sheet is open, so whoever owns that state has to clear it in `close`.
 * Cancel and the sheet's own way of closing both lead to `close`, while sending calls `close`
 * first and `send` after it.
 */
import { StyleSheet, View } from 'react-native';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { useLastDefined } from '../../components/sheets/useLastDefined';
import { Text } from '../../components/Text';
import { Picture } from '../../platform/picture';
import type { Picked } from '../../platform/pickMedia';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { SendButton } from './SendButton';

type PhotoToSendProps = {
  photo?: Picked;
  close: () => void;
  send: (photo: Picked) => void;
};

/** A photo that was picked for the conversation: a last look before it goes out. */
export function PhotoToSend({ photo, close, send }: PhotoToSendProps) {
  // The picture is drawn from `shown` but sent from `photo`, so clearing `photo` need not empty
  // the frame at once.
  const shown = useLastDefined(photo);
  const sendIt = () => {
    // A press after `photo` is gone sends nothing, even if `shown` still holds a picture.
    if (!photo) return;
    close();
    send(photo);
  };
  return (
    <ActionSheet
      isModalVisible={Boolean(photo)}
      closeModal={close}
      title=""
      centerSheet
      hidePulldownLine
      renderClose
    >
      <View style={styles.frame}>
        <Picture
          alt="The photo that you picked"
          source={{ uri: shown?.url }}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.buttons}>
        <Pressable role="button" onPress={close} style={styles.button}>
          <Text style={styles.cancel}>Cancel</Text>
        </Pressable>
        <SendButton label="Send photo" onPress={sendIt} />
      </View>
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 60, marginHorizontal: 15 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
  },
  button: { padding: 10 },
  cancel: { fontFamily: font.semiBold, fontSize: fontSize.medium, color: colors.chatSecodary },
});
