import { SectionList, StyleSheet } from 'react-native';

import { Row } from '../../components/lists/Row';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { Text } from '../../components/Text';
import { DraggableList } from '../../platform/drag';
import type { ChatExtensions } from '../../types/chat';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { chatTheme } from '../theme';
import { fromColons } from './emojis';

type ReactionDetailsProps = {
  reactions: ChatExtensions['reactions'];
  isShown: boolean;
  close: () => void;
};

/** Who has reacted to a message, and how. */
export const ReactionDetails = ({ reactions = {}, isShown, close }: ReactionDetailsProps) => (
  <ActionSheet title="Reactions" renderClose isModalVisible={isShown} closeModal={close}>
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

const styles = StyleSheet.create({
  emoji: {
    paddingHorizontal: 20,
    paddingVertical: 6,
    fontSize: 20,
    backgroundColor: chatTheme.backgroundColor.secondary,
  },
});
