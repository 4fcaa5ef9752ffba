/*
 * Draws the centred head of an account's page: a cover, the picture in a white ring, the name with
 * a badge, and then whatever the page passes as children. The cover is positioned absolutely, so
 * it takes no room in the column, and it comes first so that the rest is painted over it. The
 * badge has no condition and shows for each account.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Picture } from '../../platform/picture';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { UserRow } from '../../types/records';

type AccountHeadProps = {
  account: Pick<UserRow, 'name' | 'picture'>;
  /** What stands below the name. */
  children: ReactNode;
};

/** The top of the page of a team or an athlete. */
export const AccountHead = ({ account: { name, picture }, children }: AccountHeadProps) => (
  <View style={styles.head}>
    <Picture source={Images.main.playerProfileBg} style={styles.cover} />
    <View style={styles.ring}>
      <Avatar
        size="xlarge"
        title={name}
        source={picture}
        // Not every crest is round: this shows around it.
        bgColors={[colors.lightBlue]}
        titleStyle={{ color: colors.secondary }}
      />
    </View>
    <View style={styles.title}>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      <SvgImage icon="certified" width={20} height={20} color={colors.primary} />
    </View>
    {children}
  </View>
);

/**
 * The ring begins at 60 and the cover ends at 120, so the ring overlaps the cover's lower half.
 * Its hidden overflow cuts the picture to the round edge. `name` may shrink, so that a long one
 * wraps and leaves the badge its place.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: 120 },
  ring: {
    marginTop: 60,
    borderWidth: 3,
    borderColor: colors.white,
    borderRadius: 63,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  name: {
    flexShrink: 1,
    minWidth: 0,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
  },
});
