import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { addToFavZone, removeFavZone } from '../../../api/zones';
import { AnimatedButton } from '../../../components/AnimatedButton';
import { Avatar } from '../../../components/Avatar';
import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { PagedList } from '../../../components/lists/PagedList';
import { Row } from '../../../components/lists/Row';
import { SearchBar, searchTermOf } from '../../../components/lists/SearchBars';
import { LockerRoomSendRequest } from '../../../components/lists/Shimmers';
import { usePagedList } from '../../../components/lists/usePagedList';
import { RowButton } from '../../../components/RowButton';
import { SvgImage } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { PageAboveKeyboard } from '../../../platform/keyboard';
import { Pressable } from '../../../platform/pressable';
import { openPage } from '../../../services/navigation';
import { isLastPage } from '../../../services/records';
import { fanzoneActions, useZoneNews, zoneEdited } from '../../../store/fanzone';
import { useRequest, useDispatch } from '../../../store/hooks';
import { mustAccept } from '../../../store/request';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { Strings } from '../../../theme/strings';
import type { FanZone } from '../../../types/records';
import type { List } from '../../../types/requests';
import type { ScreenProps } from '../../../types/screens';
import { useExplorePage } from '../useExplorePage';

const PER_PAGE = 12;
/** One's own come first, all at once. */
const MOST_OWN = 100;
const none: List<FanZone> = { result: [] };

/** The fan zones that the viewer has created or follows, to make favourites of them. */
export function AddFavZones({ navigation }: ScreenProps<'AddFavZones'>) {
  const ask = useRequest();
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const [typed, setTyped] = useState('');
  const searchTerm = searchTermOf(typed);
  const zones = usePagedList(
    async (page) => {
      const query = { page, perPage: PER_PAGE, league: '', channel_id: '', searchTerm };
      const [own, followed] = await Promise.all([
        page === 1 ? ask(fanzoneActions.getCreatedZones, { ...query, perPage: MOST_OWN }) : none,
        ask(fanzoneActions.getFollowingZones, query),
      ]);
      return {
        rows: [...own.result, ...followed.result],
        last: isLastPage(followed.result, PER_PAGE),
      };
    },
    { filter: searchTerm, renewOnFocus: true },
  );

  useZoneNews(zones.change, zones.renew);

  const toggle = async (zone: FanZone) => {
    await mustAccept(zone.isFav ? removeFavZone : addToFavZone)({ zone_id: zone._id });
    // The list of the favourites hears of it, too.
    dispatch(zoneEdited({ _id: zone._id, isFav: !zone.isFav }));
  };

  return (
    <PageAboveKeyboard style={styles.page}>
      <Pressable role="link" onPress={() => openPage('MyFavZone')} style={styles.way}>
        <Text style={styles.wayText}>{Strings.fanzoneStrings.gotoFAv}</Text>
        <SvgImage icon="rightArrow" width={10} height={10} color={colors.secondary} />
      </Pressable>
      <View style={styles.head}>
        <Text role="heading" style={styles.heading}>
          Fan zones you follow
        </Text>
        <SearchBar
          placeholder={Strings.fanzone.searchForZone}
          value={typed}
          onChangeText={setTyped}
          onClear={() => setTyped('')}
        />
      </View>
      <PagedList
        {...zones}
        placeholder={<LockerRoomSendRequest />}
        empty={searchTerm ? undefined : <NoneFollowed />}
        renderRow={(zone) => (
          // The list uses a row's place again for others: a button that turns doesn't come along.
          <Row
            key={zone._id}
            picture={
              <Avatar
                size={40}
                source={zone.cover_picture ? { uri: zone.cover_picture } : Images.fanZone.zoneCover}
              />
            }
            name={zone.name}
            isNameWhole
            onPress={() => openPage('FanzoneDetails', { fanzone: zone })}
            end={
              <RowButton
                title={zone.isFav ? Strings.remove : Strings.add}
                isFilled={!zone.isFav}
                onPress={() => toggle(zone)}
              />
            }
          />
        )}
      />
      {zones.rows.length > 0 && (
        <View style={[styles.done, { paddingBottom: bottom + 10 }]}>
          <AnimatedButton title="Done" height={40} borderRadius={30} onPress={navigation.goBack} />
        </View>
      )}
    </PageAboveKeyboard>
  );
}

function NoneFollowed() {
  const explore = useExplorePage();
  return (
    <View style={styles.none}>
      <View>
        <ListEmptyComponent
          title="No fan zones found"
          subTitle="You are not following any fan zones right now. Go to explore to find fan zones"
        />
      </View>
      <View style={styles.explore}>
        <AnimatedButton
          title="Explore Fan zones"
          height={40}
          borderRadius={30}
          textStyle={styles.exploreText}
          onPress={explore}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlue,
  },
  wayText: { color: colors.secondary, fontFamily: font.medium, fontSize: fontSize.average },
  head: { gap: 10, paddingHorizontal: 20, paddingVertical: 15 },
  heading: { color: colors.black, fontFamily: font.bold, fontSize: fontSize.medium },
  done: { paddingHorizontal: 20, paddingTop: 10 },
  none: { alignItems: 'center', gap: 15 },
  explore: { width: 200 },
  exploreText: { fontSize: fontSize.average },
});
