/*
 * Fetches the sticker sets when it opens, shows one of them as a grid and the rest as a row to
 * switch by. A pressed sticker goes out as a custom message through the conversation's send, and
 * the keyboard stays until its close button is pressed. The sets and the index of the chosen one
 * are all its state, so opening it again fetches anew and starts with the first set.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { chatEnums } from '../../config/chatNames';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { chat } from '../../services/chatService';
import { colors } from '../../theme/colors';
import { chatTheme } from '../theme';
import { stickerSets, type StickerItem, type StickerReply } from './stickerSets';
import type { LiveConversation } from './useConversation';

type StickerKeyboardProps = Pick<LiveConversation, 'send'> & { close: () => void };

/** Offers the stickers of one set, and the other sets below. It stays open for the next one. */
export function FanChatStickerKeyboard({ send, close }: StickerKeyboardProps) {
  // Undefined while loading, an empty list when there is nothing to show. Each set needs at least
  // one sticker, because its first one gives the set its picture and name in the row below.
  const [sets, setSets] = useState<StickerItem[][]>();
  // An index into sets. It is also the key of the grid, so another set begins at the top and not
  // where the last one was scrolled to.
  const [chosen, setChosen] = useState(0);
  // The empty list of dependencies makes this run once per opening. A failed fetch ends as an
  // empty list, so the user reads "No stickers found" instead of waiting on "Loading...".
  useEffect(() => {
    chat.callExtension({ name: 'stickers', path: 'v1/fetch' }).then(
      (reply) => setSets(stickerSets(reply as StickerReply)),
      () => setSets([]),
    );
  }, []);

  // The message carries the sticker's address and name, not the picture itself. The keys in
  // customData are part of what is sent, so renaming them changes the message for whoever reads
  // it.
  const sendSticker = ({ stickerUrl, stickerName }: StickerItem) => {
    const customData = { sticker_url: stickerUrl, sticker_name: stickerName };
    send({ category: 'custom', type: chatEnums.CUSTOM_TYPE_STICKER, data: { customData } });
  };

  return (
    <View style={styles.keyboard}>
      <Pressable role="button" aria-label="Close stickers" onPress={close} style={styles.close}>
        <SvgImage icon="closeCross" width={12} height={12} color={colors.black} />
      </Pressable>
      {sets?.length ? (
        <>
          <ScrollView key={chosen} contentContainerStyle={styles.stickers}>
            {sets[chosen].map((sticker) => (
              <Sticker
                key={sticker.stickerUrl}
                {...sticker}
                size={60}
                onPress={() => sendSticker(sticker)}
              />
            ))}
          </ScrollView>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.sets}>
            {sets.map(([first], index) => (
              <Sticker
                key={first.stickerSetName}
                {...first}
                stickerName={first.stickerSetName}
                size={35}
                onPress={() => setChosen(index)}
              />
            ))}
          </ScrollView>
        </>
      ) : (
        <Text style={styles.notice}>{sets ? 'No stickers found' : 'Loading...'}</Text>
      )}
    </View>
  );
}

/**
 * The size also chooses the layout: 60 is for the grid and takes a third of the width, 35 is for
 * the row of sets and takes what it needs.
 */
type StickerProps = StickerItem & { size: 35 | 60; onPress: () => void };

const Sticker = ({ stickerName, stickerUrl, size, onPress }: StickerProps) => (
  <Pressable
    role="button"
    aria-label={stickerName}
    onPress={onPress}
    style={[styles.sticker, size === 60 && styles.third]}
  >
    <Picture source={{ uri: stickerUrl }} style={{ width: size, height: size }} />
  </Pressable>
);

/**
 * With flexGrow at 0 the row of sets stays as high as its pictures and leaves the rest of the 230
 * to the grid.
 */
const styles = StyleSheet.create({
  keyboard: { height: 230, borderTopWidth: 1, borderColor: chatTheme.borderColor.primary },
  close: { alignSelf: 'flex-end', padding: 12 },
  stickers: { flexDirection: 'row', flexWrap: 'wrap' },
  sticker: { alignItems: 'center', padding: 5 },
  third: { width: '33%' },
  sets: { flexGrow: 0, borderTopWidth: 1, borderColor: chatTheme.borderColor.primary },
  notice: { textAlign: 'center', color: chatTheme.color.helpText },
});
