/*
 * Shows a zone as a feed of posts with the cover, the follow button and the pictures above it.
 * `useZone` tells what is known of the zone and how the viewer stands to it, and those answers
 * decide what appears: the chat button and new posts need a member, while pictures and the menu
 * need an open zone. The feed is told by `isOpen` whether the posts may be seen. The header of the
 * navigator lies outside this tree, so its title and buttons are handed over in an effect.
 */
import { useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Failure } from '../../../components/Failure';
import { ChatButton } from '../../../components/HeaderChrome';
import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { FanzoneDetailsShimmer } from '../../../components/lists/Shimmers';
import { SvgImage } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { useDelayedLoading } from '../../../components/useDelayedLoading';
import { Pressable } from '../../../platform/pressable';
import { useStore } from '../../../store/hooks';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { FanZone } from '../../../types/records';
import type { ScreenProps } from '../../../types/screens';
import { PostFeed } from '../../feed/PostFeed';
import { FollowButton } from './FollowButton';
import { useZone } from './useZone';
import { useZoneChat } from './useZoneChat';
import { useZoneFeed } from './useZoneFeed';
import { ZoneCover } from './ZoneCover';
import { ZoneGone } from './ZoneGone';
import { ZoneMedia } from './ZoneMedia';
import { ZoneMenu } from './ZoneMenu';

/** The page of a fan zone: its posts, its pictures, and the ways in. */
export function FanzoneDetails({ route, navigation }: ScreenProps<'FanzoneDetails'>) {
  const { bottom } = useSafeAreaInsets();
  // What isn't taken out by name stays together in `place`, which goes on to `FollowButton` as a
  // whole.
  const { zone, details, failure, ...place } = useZone(route.params.fanzone);
  const { isOwner, isMember, isOpen, load } = place;
  // The title comes from the route until the zone has loaded, then from the zone alone. A name
  // that is missing gives an empty title.
  const { name = '' } = zone ?? route.params.fanzone;
  const feed = useZoneFeed(route.params.fanzone._id, 20, isOpen);
  // Given to the feed in place of its own `tryAgain`, so that a retry there fetches the zone along
  // with the posts.
  const tryAgain = () => {
    load();
    feed.tryAgain();
  };
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  // A layout effect sets the header before the screen is painted, so the title doesn't flash. The
  // buttons are a closure over `zone`, `isMember` and `isOpen`; left out of the dependencies, any
  // of them would leave the header showing an old state, such as no chat button after joining.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: name,
      headerRight: () => (
        <View style={styles.buttons}>
          {zone && isMember && <ZoneChatButton zone={zone} />}
          {zone && isOpen && (
            <Pressable
              role="button"
              aria-label="Fan zone options"
              onPress={() => setIsMenuOpen(true)}
            >
              <SvgImage icon="dotMenu" width={15} height={15} color={colors.black} />
            </Pressable>
          )}
        </View>
      ),
    });
  }, [navigation, name, zone, isMember, isOpen]);

  // These returns must stay below all the hooks, which have to run in the same order on every
  // render.
  if (failure === 'gone') return <ZoneGone />;
  // A failure takes the page away only while there is no zone. If a later `load` fails, the zone
  // already known stays in view.
  if (!zone) return failure ? <Failure tryAgain={load} /> : <FanzoneDetailsShimmer />;

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <PostFeed
        feed={{ ...feed, tryAgain }}
        place="zone"
        renew={load}
        newPost={isMember && !zone.is_official ? { zone_id: zone._id } : undefined}
        header={
          <>
            <ZoneCover zone={zone} isOwner={isOwner} isOpen={isOpen}>
              <FollowButton zone={zone} {...place} />
            </ZoneCover>
            {isOpen && (
              <>
                {(details || !failure) && <ZoneMedia zoneId={zone._id} details={details} />}
                <Text role="heading" style={styles.posts}>
                  {Strings.posts}
                </Text>
              </>
            )}
          </>
        }
        empty={
          <ListEmptyComponent
            icon="feedEmpty"
            title={isOpen ? 'No Feeds Found' : 'This zone is private'}
          />
        }
      />
      <ZoneMenu
        zone={zone}
        isOwner={isOwner}
        isOpen={isMenuOpen}
        close={() => setIsMenuOpen(false)}
        reload={load}
      />
    </View>
  );
}

/**
 * A component of its own because `useZoneChat` is called with a zone, which the page may not have
 * yet. It also keeps the subscription to the unread count here, so that a new message redraws the
 * button and not the whole page.
 */
function ZoneChatButton({ zone }: { zone: FanZone }) {
  const guid = zone.chat_info?.guid ?? '';
  // A group without an entry in the store counts as 0 unread.
  const unread = useStore(({ homeplate }) => homeplate.unreadInGroups[guid]) ?? 0;
  const { openChat, isOpening } = useZoneChat(zone);
  // The spinner takes the button's place, so the chat can't be opened a second time while it
  // shows.
  return useDelayedLoading(isOpening) ? (
    <ActivityIndicator aria-label="Opening the chat" size="small" color={colors.drawerText} />
  ) : (
    <ChatButton size={20} color={colors.drawerText} count={unread} onPress={openChat} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 22, marginRight: 20 },
  posts: {
    paddingHorizontal: 15,
    paddingTop: 18,
    paddingBottom: 8,
    borderBottomWidth: 4,
    borderBottomColor: colors.lightBlue,
    color: colors.black,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
  },
});
