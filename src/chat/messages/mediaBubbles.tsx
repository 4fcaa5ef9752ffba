import { StyleSheet } from 'react-native';

import { showPictures } from '../../components/PictureViewer';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { bubblesWith } from './bubbles';

export const [FanChatSenderImageMessageBubble, FanChatReceiverImageMessageBubble] = bubblesWith(
  ({ message: { data } }) => (
    <Pressable role="button" aria-label="Photo" onPress={() => showPictures([data?.url ?? ''])}>
      <Picture source={{ uri: data?.url }} style={styles.photo} />
    </Pressable>
  ),
);

const styles = StyleSheet.create({ photo: { width: 220, height: 200, borderRadius: 8 } });
