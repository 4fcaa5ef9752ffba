import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { usePagedList } from '../../components/lists/usePagedList';
import { Text } from '../../components/Text';
import { fanzoneActions } from '../../store/fanzone';
import { useRequest } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ScreenProps } from '../../types/screens';
import { ZoneGrid } from '../zones/ZoneGrid';

/** The fan zones that somebody runs or follows. */
export function ZonesLockerRoom({ route, navigation }: ScreenProps<'ZonesLockerRoom'>) {
  const { name, username = '' } = route.params.data;
  const ask = useRequest();

  useLayoutEffect(() => {
    if (name) navigation.setOptions({ headerTitle: () => <Title name={name} /> });
  }, [navigation, name]);

  const zones = usePagedList(
    async () => {
      const { result } = await ask(fanzoneActions.getLockerRoomZones, { name: username });
      return { rows: result, last: true };
    },
    { filter: username, renewOnFocus: true },
  );

  return (
    <ZoneGrid
      zones={zones}
      empty={<ListEmptyComponent icon="feedEmpty" title="No Fan Zones Found" />}
    />
  );
}

/** A long name is cut before the words that say what one sees. */
const Title = ({ name }: { name: string }) => (
  <View role="heading" aria-level={1} aria-label={`${name}'s Fan Zones`} style={styles.title}>
    <Text numberOfLines={1} style={[styles.words, styles.name]}>
      {name}
    </Text>
    <Text style={[styles.words, styles.what]}>{"'s Fan Zones"}</Text>
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row' },
  name: { flexShrink: 1 },
  what: { flexShrink: 0 },
  words: { color: colors.black, fontFamily: font.semiBold, fontSize: fontSize.large },
});
