/*
 * Shows the partner's picture and name at the top of a conversation, with a status line below and
 * a button for the details. Everything is read from the open conversation, so the header takes no
 * props. A blocked partner has no status line, and someone who is out of the group gets no details
 * button. Pressing the button just sets over to viewDetail; the details are drawn elsewhere, by
 * whoever reads that state.
 */
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import { useOpenConversation } from '../openConversation';
import { isBlocked, isOutside } from '../partner';
import { PartnerPicture } from '../parts/PartnerPicture';
import { statusOf } from './status';
import { StatusLine } from './StatusLine';

/** Whom one talks to, what they do just now, and the way to more. It stands beside the way back. */
export function FanChatMessageHeader() {
  const { partner, showOver } = useOpenConversation();
  const { item } = partner;
  return (
    <View style={styles.header}>
      <PartnerPicture partner={item} />
      <View style={styles.words}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {item.name}
        </Text>
        {!isBlocked(partner) && <StatusLine words={statusOf(partner)} />}
      </View>
      {!isOutside(partner) && (
        <Pressable
          role="button"
          aria-label="Details"
          onPress={() => showOver({ shows: 'viewDetail' })}
          style={styles.details}
        >
          <SvgImage icon="dotMenu" width={20} height={20} color={colors.black} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The zero minWidth lets the words shrink, so a long name is cut instead of pushing the button
 * out. An icon of 20 in a disc of 44 has 12 free on each side, which the margin of -12 takes back
 * on the right.
 */
const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, minWidth: 0 },
  name: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.black },
  details: { ...disc(44), marginRight: -12 },
});
