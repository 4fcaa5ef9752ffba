/*
 * Shows a person's web page in a sheet titled with their name. The link is checked before a frame
 * is made for it, and a missing or unsuitable one leads to a short notice in the same place.
 * Closing the sheet clears over.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { Text } from '../../components/Text';
import { WebFrame } from '../../components/WebFrame';
import { isWebAddress } from '../../platform/openLink';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ChatUser } from '../../types/chat';
import { useOpenConversation } from '../openConversation';

/** Somebody's page on the web. Its address is theirs to choose: anything but a web page stays closed. */
export function FanChatUserProfile({ user, isShown }: { user: ChatUser; isShown: boolean }) {
  const { showOver } = useOpenConversation();
  // Taken from the hook, so the page is measured again when the window changes. A window 800 high
  // leaves 580 for the page, the other 220 staying free for what surrounds it.
  const { height } = useWindowDimensions();
  const { link = '' } = user;
  return (
    <ActionSheet
      isModalVisible={isShown}
      closeModal={() => showOver()}
      title={user.name}
      renderClose
    >
      <View style={[styles.page, { height: height - 220 }]}>
        {isWebAddress(link) ? (
          <WebFrame url={link} title={user.name} />
        ) : (
          <Text style={styles.notice}>This page could not be loaded.</Text>
        )}
      </View>
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  notice: {
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.average,
    color: colors.black,
  },
});
