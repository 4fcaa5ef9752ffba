import { useState } from 'react';
import { SectionList, StyleSheet } from 'react-native';

import { Row } from '../../components/lists/Row';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { Text } from '../../components/Text';
import { DraggableList } from '../../platform/drag';
import type { ChatMessage } from '../../types/chat';
import { checkMessageForExtensionsData } from '../extensions';
import { useOpenConversation, type Over } from '../openConversation';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { chatTheme } from '../theme';
import { fromColons } from './emojis';

/** Who has reacted to a message, and how. */
export function ReactionDetails({ over, messages }: { over?: Over; messages: ChatMessage[] }) {
  const { showOver } = useOpenConversation();
  const opened = over?.shows === 'reactions' ? over.message : undefined;
  // The sheet shows them until it has gone.
  const [shown, setShown] = useState(opened);
  if (opened && opened !== shown) setShown(opened);
  if (!shown) return null;

  const message = messages.find(({ id }) => id === shown.id) ?? shown;
  const reactions = checkMessageForExtensionsData(message, 'reactions') ?? {};
  return (
    <ActionSheet
      title="Reactions"
      renderClose
      isModalVisible={opened !== undefined}
      closeModal={() => showOver()}
    >
      <SectionList
        sections={Object.entries(reactions).map(([emoji, people]) => ({
          emoji,
          data: Object.entries(people),
        }))}
        keyExtractor={([uid]) => uid}
        stickySectionHeadersEnabled={false}
        renderScrollComponent={(props) => <DraggableList {...props} />}
        renderSectionHeader={({ section: { emoji } }) => (
          <Text role="heading" style={styles.emoji}>
            {fromColons(emoji)}
          </Text>
        )}
        renderItem={({ item: [, { name, avatar }] }) => (
          <Row
            picture={<FanChatAvatar size={45} name={name} image={{ uri: avatar }} />}
            name={name}
          />
        )}
      />
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  emoji: {
    paddingHorizontal: 20,
    paddingVertical: 6,
    fontSize: 20,
    backgroundColor: chatTheme.backgroundColor.secondary,
  },
});
