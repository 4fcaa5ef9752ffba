/*
 * Shows the favourite zones held in the store as a row of cards that scrolls sideways, or a box of
 * the same height when there are none. The caller's isDue matters only for that box: it stays
 * blank while the zones are awaited and otherwise says that there are none. Being signed in
 * decides where each tap leads. The heading and the cards ask a signed-out viewer to log in, but
 * the link in the box takes them exploring instead.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { ErrorBoundary } from '../../components/ErrorBoundary';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { getAcronym } from '../../components/letters';
import { SectionHeading } from '../../components/SectionHeading';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { useIsSignedIn, useStore } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { FanZone } from '../../types/records';
import { PlaceholderFastImage } from '../post/PlaceholderFastImage';
import { useExplorePage } from '../zones/useExplorePage';

/** The viewer's favourite zones, side by side. They may be on their way for the first time. */
export function FavZoneStrip({ isDue }: { isDue: boolean }) {
  const isSignedIn = useIsSignedIn();
  // Called on every drawing, as a hook must be, though only the link for signed-out viewers uses
  // it.
  const explore = useExplorePage();
  // What the store holds goes before isDue. Three zones with isDue set draw three cards; no zones
  // with isDue set draw a blank box; no zones without it draw the words and the link.
  const zones = useStore(({ fanzone }) => fanzone.fanzoneFavList);

  // Each card has an error boundary of its own, so one zone that fails to draw doesn't take the
  // others with it. The zone's "_id" is the key and has to be unique in the list.
  return (
    <Box>
      <SectionHeading
        title={Strings.favoriteFanzone}
        onViewAll={() => (isSignedIn ? openPage('MyFavZone') : askToLogIn())}
      />
      {zones.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.zones}
        >
          {zones.map((zone) => (
            <ErrorBoundary key={zone._id} of={zone}>
              <Zone
                zone={zone}
                onPress={() =>
                  isSignedIn ? openPage('FanzoneDetails', { fanzone: zone }) : askToLogIn()
                }
              />
            </ErrorBoundary>
          ))}
        </ScrollView>
      ) : (
        // As high as the zones, so that the feed below keeps its place when the first one comes.
        <Box style={styles.empty}>
          {isDue ? null : (
            <>
              <Text style={styles.none}>No fan zones added to favorites yet.</Text>
              <Text
                role="link"
                style={styles.find}
                onPress={isSignedIn ? () => openPage('AddFavZones') : explore}
              >
                {isSignedIn ? Strings.fanzone.addFavouriteZones : Strings.fanzone.findTeamZone}
              </Text>
            </>
          )}
        </Box>
      )}
    </Box>
  );
}

/**
 * One card: the picture with the acronym over its left part, then the name and, if the zone has
 * one, its channel. The whole card is a single link read out by the zone's full name. Whether a
 * tap opens the zone or asks for a login is settled by the handler passed in.
 */
const Zone = ({ zone, onPress }: { zone: FanZone; onPress: () => void }) => (
  <Pressable role="link" aria-label={zone.name} onPress={onPress} style={styles.zone}>
    <Box>
      <PlaceholderFastImage
        source={{ uri: zone.cover_picture }}
        defaultSource={Images.fanZone.zoneCover}
        style={styles.picture}
      />
      <Box style={styles.acronymBox}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.acronym}>
          {getAcronym(zone.name)}
        </Text>
      </Box>
    </Box>
    <Box style={styles.text}>
      <Text numberOfLines={1} style={styles.name}>
        {zone.name}
      </Text>
      {zone.channel_name ? (
        <Text numberOfLines={1} style={styles.channel}>
          {zone.channel_name}
        </Text>
      ) : null}
    </Box>
  </Pressable>
);

/**
 * A card is 72 high because the picture's 60 and a padding of 6 above and below fill it; "empty"
 * repeats that number and has to change with it. The width limit leaves part of the next card in
 * sight: on a frame 390 wide a card gets at most 300. Since the text may shrink, a long name is
 * cut off rather than pushing past that limit. The acronym covers 60 of the picture's 80.
 */
const styles = StyleSheet.create({
  zones: { gap: 10, paddingLeft: 15, paddingRight: 40 },
  empty: { height: 72, alignItems: 'center', justifyContent: 'center' },
  none: { color: colors.drawerText, fontFamily: font.regular, fontSize: fontSize.average },
  find: {
    paddingVertical: 10,
    paddingHorizontal: 20,
    color: colors.blueDark,
    fontFamily: font.medium,
    fontSize: fontSize.average,
  },
  zone: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: Dimension.width / 1.3,
    height: 72,
    padding: 6,
    paddingRight: 12,
    gap: 12,
    borderRadius: 10,
    backgroundColor: colors.lightBlue,
  },
  picture: { width: 80, height: 60, borderRadius: 5 },
  acronymBox: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 60,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  acronym: {
    color: colors.white,
    fontFamily: font.bold,
    fontSize: fontSize.large,
    textTransform: 'uppercase',
  },
  text: { flexShrink: 1, alignItems: 'flex-start', gap: 6 },
  name: { color: colors.black3, fontFamily: font.semiBold, fontSize: fontSize.average },
  channel: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.primary,
    color: colors.white,
    fontFamily: font.medium,
    fontSize: fontSize.smallest,
  },
});
