/*
 * Shows the cover and facts of a zone with a button for its team's live match. Unlike a page that
 * has to wait, it starts from the zone that the route carries and swaps in the one from `useZone`
 * when it arrives. How the viewer stands to the zone decides the rest: the owner gets an edit
 * button in the navigator's header, and a member may write a post unless the zone is official.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SvgImage } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { Pressable } from '../../../platform/pressable';
import { openPage } from '../../../services/navigation';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { FanZone } from '../../../types/records';
import type { ScreenProps } from '../../../types/screens';
import { NewPostButton } from '../../feed/NewPostButton';
import { editZone } from '../form/editZone';
import { useLiveMatch } from '../useLiveMatch';
import { FollowButton } from './FollowButton';
import { useZone } from './useZone';
import { ZoneCover } from './ZoneCover';
import { ZoneFacts } from './ZoneFacts';
import { ZoneGone } from './ZoneGone';

/** What a fan zone is about, whose it is, and whether its team plays just now. */
export function FanzoneFacts({ route, navigation }: ScreenProps<'FanzoneFacts'>) {
  // Both the button in the corner and the end of the scrolled page are lifted by it. With an inset
  // of 34 the button sits 49 above the edge and the content ends 114 above it, which leaves 65 for
  // the button to cover nothing at the end of the page.
  const { bottom } = useSafeAreaInsets();
  // The default means that there is a zone to draw from the first render on. Hence no shimmer is
  // needed, and a failure other than "gone" leaves the page as it is.
  const { zone = route.params.fanzone, failure, ...place } = useZone(route.params.fanzone);
  const { isOwner, isMember, isOpen } = place;
  const isGone = failure === 'gone';

  // Setting undefined matters as much as setting the button: it takes away one set earlier when
  // the zone turns out to be gone. `zone` is a dependency so that the editor opens with the latest
  // details and not with those from the route.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: isOwner && !isGone ? () => <EditButton zone={zone} /> : undefined,
    });
  }, [navigation, isOwner, isGone, zone]);

  // Comes after the effect, which thereby still runs for a zone that is gone and clears the
  // header.
  if (isGone) return <ZoneGone />;

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 80 }}>
        <ZoneCover zone={zone} isOwner={isOwner} isOpen={isOpen}>
          <FollowButton zone={zone} {...place} />
        </ZoneCover>
        <ZoneFacts
          zone={zone}
          isOwner={isOwner}
          ownerEnd={<Text style={styles.owner}>Owner</Text>}
        />
        <LiveMatch team={zone.channel_name} />
      </ScrollView>
      {isMember && !zone.is_official && (
        <View style={[styles.corner, { bottom: bottom + 15 }]}>
          <NewPostButton zone_id={zone._id} />
        </View>
      )}
    </View>
  );
}

const EditButton = ({ zone }: { zone: FanZone }) => (
  <Pressable
    role="button"
    aria-label={Strings.fanzone.editDetails}
    onPress={() => editZone(zone)}
    style={styles.edit}
  >
    <SvgImage icon="editProfile" width={18} height={18} color={colors.drawerText} />
  </Pressable>
);

/**
 * Kept apart from the page so that a change in the match redraws this button alone.
 */
function LiveMatch({ team }: { team?: string }) {
  // The id alone decides the look: with one there is the icon, a green ground and "Live Match",
  // without one a gray ground and "No Live Match".
  const matchId = useLiveMatch(team);
  return (
    <Pressable
      role="button"
      onPress={() => openPage('LiveMatchTracker', { matchId })}
      style={[styles.match, { backgroundColor: matchId ? colors.greenBgLight : colors.lightGray }]}
    >
      {matchId && <SvgImage icon="liveIcon" width={18} height={18} />}
      <Text style={styles.matchText}>{matchId ? 'Live Match' : 'No Live Match'}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  corner: { position: 'absolute', right: 15 },
  edit: { marginRight: 20 },
  owner: { color: colors.pickerLabel, fontFamily: font.medium, fontSize: fontSize.small },
  match: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 44,
    marginTop: 10,
    marginHorizontal: 20,
    borderRadius: 8,
  },
  matchText: { color: colors.black3, fontFamily: font.semiBold, fontSize: fontSize.average },
});
