/*
 * Holds a copy of the message's text, sends it when asked, and passes the service's answer on to
 * the chat before closing. Until that answer arrives the field can still be written in, so the
 * text is kept twice: as state for drawing, and in a ref for the comparison afterwards.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { log } from '../../platform/log';
import { Pressable } from '../../platform/pressable';
import { chat, tell } from '../../services/chatService';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import type { ArrivedMessage } from '../../types/chat';
import { playSound } from '../parts/ChatSounds';
import { chatTheme } from '../theme';
import { WritingField } from './WritingField';

type EditBarProps = {
  message: ArrivedMessage;
  close: () => void;
};

/** Takes the composer's place while a text that has been sent is changed. */
export function EditBar({ message, close }: EditBarProps) {
  const [text, setText] = useState(message.text ?? '');
  // `save` sees the text as it was when sent; only the ref shows what has been written while it
  // waited.
  const latest = useRef(text);
  const write = (next: string) => {
    latest.current = next;
    setText(next);
  };

  const save = async () => {
    // A text of nothing but spaces is not sent, and the bar stays open.
    if (!text.trim()) return;
    try {
      // Told only once the service has answered, so a failed edit changes nothing in the list and
      // makes no sound. Both sides of the comparison below are untrimmed: “Hello ” is sent as
      // “Hello” and still closes the bar.
      tell('onMessageEdited', await chat.editMessage({ id: message.id, text: text.trim() }));
      playSound('outgoingMessageAlert');
      // Whoever has written on meanwhile isn't done yet.
      if (latest.current === text) close();
    } catch (failure) {
      // The bar stays open with what was written, ready to be sent again.
      log('Not edited:', failure);
    }
  };

  return (
    <>
      <View style={styles.preview}>
        <View style={styles.words}>
          <Text style={styles.heading}>Edit message</Text>
          <Text numberOfLines={2}>{message.text}</Text>
        </View>
        <Pressable role="button" aria-label="Stop editing" onPress={close}>
          <SvgImage icon="closeCross" width={12} height={12} color={colors.black} />
        </Pressable>
      </View>
      <WritingField autoFocus text={text} onChangeText={write} send={save} />
    </>
  );
}

const styles = StyleSheet.create({
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 8,
    padding: 10,
    borderLeftWidth: 3,
    borderLeftColor: chatTheme.color.blue,
  },
  words: { flex: 1, minWidth: 0 },
  heading: { fontFamily: font.semiBold },
});
