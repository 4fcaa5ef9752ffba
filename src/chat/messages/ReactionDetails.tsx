/*
 * Lists the people who reacted to a message in a sheet, with one section for each emoji. Whether
 * it is open depends on what the conversation currently shows over itself; the reactions come from
 * the current messages, so the list follows changes while it is open. When no reaction is left, an
 * effect tells the conversation to show nothing over itself any more.
 */
import { useEffect } from 'react';
import { SectionList, StyleSheet } from 'react-native';

import { Row } from '../../components/lists/Row';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { useLastDefined } from '../../components/sheets/useLastDefined';
import { Text } from '../../components/Text';
import { DraggableList } from '../../platform/drag';
import type { ChatMessage } from '../../types/chat';
import { checkMessageForExtensionsData } from '../extensions';
import { useOpenConversation, type Over } from '../openConversation';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { chatTheme } from '../theme';
import { fromColons } from './emojis';

/**
 * Turns people grouped by emoji into sections: { ':+1:': { maya: person } } becomes [{ emoji:
 * ':+1:', data: [['maya', person]] }]. The uid stays in each pair because the list uses it as the
 * key.
 */
const reactionsTo = (message: ChatMessage) =>
  Object.entries(checkMessageForExtensionsData(message, 'reactions') ?? {}).map(
    ([emoji, people]) => ({ emoji, data: Object.entries(people) }),
  );

/** Who has reacted to a message, and how. */
export function ReactionDetails({ over, messages }: { over?: Over; messages: ChatMessage[] }) {
  const { showOver } = useOpenConversation();
  const opened = over?.shows === 'reactions' ? over.message : undefined;
  // What was opened is the message as it stood at that moment. The entry with the same id in
  // messages is preferred, and the opened one serves only if there is none.
  const message = opened && (messages.find(({ id }) => id === opened.id) ?? opened);
  // An emoji may remain with nobody under it, so people are counted and not emojis.
  const hasAny = message && reactionsTo(message).some(({ data }) => data.length > 0);
  // The last one may be taken back meanwhile.
  const isOver = message && !hasAny;
  // Closing changes state outside this component, which must not happen while rendering. With
  // nothing opened, isOver is undefined and nothing is called.
  useEffect(() => {
    if (isOver) showOver();
  }, [isOver, showOver]);

  // Visibility hangs on opened, the content on this value, so the sheet can still be drawn with
  // its last content while isModalVisible is already false.
  const shown = useLastDefined(hasAny ? message : undefined);
  if (!shown) return null;
  return (
    <ActionSheet
      title="Reactions"
      renderClose
      isModalVisible={opened !== undefined}
      closeModal={() => showOver()}
    >
      <SectionList
        sections={reactionsTo(shown)}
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
