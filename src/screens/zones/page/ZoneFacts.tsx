import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../../components/Avatar';
import { Row } from '../../../components/lists/Row';
import { Text } from '../../../components/Text';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import type { FanZone } from '../../../types/records';
import { useOpenPerson } from '../../people/useOpenPerson';
import { TextView } from '../../post/TextView';

type ZoneFactsProps = {
  zone: FanZone;
  isOwner: boolean;
  /** At the right of the owner's name. */
  ownerEnd: ReactNode;
};

/** What a fan zone is about, and whose it is. */
export function ZoneFacts({ zone, isOwner, ownerEnd }: ZoneFactsProps) {
  const openPerson = useOpenPerson();
  const { owner_name = '', owner_image, description, league, channel_name, is_official } = zone;
  return (
    <View>
      <Row
        picture={<Avatar size={33} title={owner_name} source={owner_image || undefined} />}
        name={isOwner ? `${owner_name} (You)` : owner_name}
        isVerified={Number(is_official)}
        end={ownerEnd}
        onPress={openPerson && (() => openPerson(zone.owner_uname))}
      />
      {description ? (
        // Another text may be long where this one isn't.
        <TextView
          key={description}
          numberOfLines={3}
          style={styles.description}
          textStyle={styles.text}
        >
          {description}
        </TextView>
      ) : null}
      <View style={styles.box}>
        <Fact name="League">{league?.toUpperCase()}</Fact>
        <Fact name="Team">{channel_name}</Fact>
      </View>
    </View>
  );
}

const Fact = ({ name, children }: { name: string; children?: string }) =>
  children ? (
    <Text style={styles.text}>
      <Text style={styles.strong}>{name}</Text>
      {`: ${children}`}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  description: { paddingHorizontal: 20, paddingVertical: 6 },
  text: {
    color: colors.black3,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
  },
  strong: { fontFamily: font.semiBold },
  box: { gap: 4, paddingHorizontal: 20, paddingVertical: 10 },
});
