import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { TextInput } from '../../components/TextInput';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { chatTheme } from '../theme';
import type { OpenConversation } from './useConversation';

/** Where one writes. The field is empty as soon as "Send" is pressed, and free for the next message. */
export function FanChatMessageComposer({ send }: Pick<OpenConversation, 'send'>) {
  const [draft, setDraft] = useState('');
  const sendText = () => {
    const text = draft.trim();
    if (!text) return;
    setDraft('');
    send({ category: 'message', type: 'text', text });
  };
  return (
    <View style={styles.composer}>
      <TextInput
        multiline
        numberOfLines={1}
        aria-label="Type a message..."
        placeholder="Type a message..."
        placeholderTextColor={chatTheme.color.textInputPlaceholderColor}
        value={draft}
        onChangeText={setDraft}
        style={styles.field}
      />
      <Pressable role="button" aria-label="Send" onPress={sendText} style={styles.send}>
        <SvgImage icon="sendMessage" width={20} height={20} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, padding: 10 },
  field: {
    flex: 1,
    maxHeight: 120,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 20,
    fontFamily: font.regular,
    fontSize: 15,
    color: chatTheme.color.primary,
    backgroundColor: chatTheme.backgroundColor.secondary,
  },
  send: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.chatSecodary,
  },
});
