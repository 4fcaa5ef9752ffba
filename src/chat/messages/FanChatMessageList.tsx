import { FlatList, StyleSheet, View } from 'react-native';

import { Failure } from '../../components/Failure';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { Strings } from '../../theme/strings';
import type { ChatMessage } from '../../types/chat';
import { MessageBubble } from './MessageBubble';

type MessageListProps = {
  /** Oldest first. */
  messages: ChatMessage[];
  state: 'loading' | 'ready' | 'failed';
  loadOlder: () => void;
};

/** The newest message stands at the bottom. Older ones are asked for as the reader comes near them. */
export function FanChatMessageList({ messages, state, loadOlder }: MessageListProps) {
  if (messages.length === 0) return <Nothing state={state} tryAgain={loadOlder} />;
  return (
    <FlatList
      inverted
      data={[...messages].reverse()}
      // The same before and after the service's answer: a photo just sent isn't loaded again.
      keyExtractor={({ _id, id }) => _id ?? String(id)}
      renderItem={({ item }) => <MessageBubble message={item} />}
      onEndReached={loadOlder}
      onEndReachedThreshold={0.3}
      contentContainerStyle={styles.messages}
    />
  );
}

const { sayHello, sendMessage } = Strings.chatStrings;

const Nothing = ({
  state,
  tryAgain,
}: Pick<MessageListProps, 'state'> & { tryAgain: () => void }) =>
  state === 'failed' ? (
    <Failure tryAgain={tryAgain} />
  ) : (
    <View style={styles.nothing}>
      <ListEmptyComponent
        icon="chatEmpty"
        iconSize={{ width: 100, height: 70 }}
        title={state === 'loading' ? 'Loading...' : sayHello}
        subTitle={state === 'loading' ? '' : sendMessage}
      />
    </View>
  );

const styles = StyleSheet.create({
  messages: { paddingVertical: 10 },
  nothing: { flex: 1, justifyContent: 'center' },
});
