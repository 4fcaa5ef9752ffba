import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { useOpenConversation } from '../openConversation';
import { isBlocked, isOutside } from '../partner';
import { PartnerPicture } from '../parts/PartnerPicture';
import { chatTheme } from '../theme';
import { statusOf } from './status';
import { useTypist } from './useTyping';

/** Whom one talks to, what they do just now, and the way to more. It stands beside the way back. */
export function FanChatMessageHeader() {
  const { partner, showOver } = useOpenConversation();
  const typist = useTypist(partner);
  const { type, item } = partner;
  // A browser leaves out a plain blank at the beginning.
  const typing = type === 'user' ? 'Typing...' : '\u00a0is Typing...';
  const status = typist ? typing : statusOf(partner);
  return (
    <View style={styles.header}>
      <PartnerPicture partner={item} />
      <View style={styles.words}>
        <Text role="heading" numberOfLines={1} style={styles.name}>
          {item.name}
        </Text>
        {!isBlocked(partner) && status !== '' && (
          <View style={styles.line}>
            {typist && type === 'group' && (
              <Text numberOfLines={1} style={[styles.status, styles.typist]}>
                {typist.name}
              </Text>
            )}
            <Text numberOfLines={1} style={styles.status}>
              {status}
            </Text>
          </View>
        )}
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

const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: -8 },
  words: { flex: 1, minWidth: 0 },
  name: { fontFamily: font.semiBold, fontSize: fontSize.average, color: colors.black },
  line: { flexDirection: 'row' },
  status: {
    flexShrink: 0,
    fontFamily: font.regular,
    fontSize: fontSize.small,
    color: chatTheme.color.helpText,
  },
  // A long name leaves room for what its owner does.
  typist: { flexShrink: 1 },
  details: {
    width: 44,
    height: 44,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
