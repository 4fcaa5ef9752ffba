/*
 * Puts together the page of the one zone named by `official_zone_id`: its posts, with cover, facts
 * and pictures as their header, and three sheets for running it. The zone and its feed are asked
 * for separately, by `useZone` and `useZoneFeed`, and both start from the id in the route. `load`
 * fetches the zone anew and is handed to the feed and to the sheets that change something. The
 * tools in the header set `open`, which decides which sheet is in view.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Failure } from '../../../components/Failure';
import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { FanzoneDetailsShimmer } from '../../../components/lists/Shimmers';
import { ScoreCardPlaceHolder } from '../../../components/ticker/ScoreCardTicker';
import { markFirstScreenReady } from '../../../services/firstScreen';
import { Strings } from '../../../theme/strings';
import type { OfficialPages } from '../../../types/routes';
import { PostFeed } from '../../feed/PostFeed';
import { useUnreadChats } from '../../home/useUnreadChats';
import { useUnreadNotifications } from '../../home/useUnreadNotifications';
import { usePushTaps } from '../../notifications/usePushTaps';
import { EditFanZone } from '../form/EditFanZone';
import { TotalRequest } from '../page/TotalRequest';
import { useZone } from '../page/useZone';
import { useZoneFeed } from '../page/useZoneFeed';
import { ZoneCover } from '../page/ZoneCover';
import { ZoneFacts } from '../page/ZoneFacts';
import { ZoneGone } from '../page/ZoneGone';
import { ZoneMedia } from '../page/ZoneMedia';
import { OfficialMenu } from './OfficialMenu';
import { OfficialTools, type OfficialTool } from './OfficialTools';

const PER_PAGE = 5;

/** An official account's fan zone, which is all that it runs, with the tools for it. */
export function ZazarAzoveriz({ route }: { route: { params: OfficialPages['ZazarAzoveriz'] } }) {
  const { official_zone_id } = route.params;
  const { bottom } = useSafeAreaInsets();
  // Only the id is known at first, so `zone` may be missing. Until it comes, the feed stands under
  // a shimmer and no sheet is mounted.
  const { zone, details, failure, load, isOwner } = useZone({ _id: official_zone_id });
  const feed = useZoneFeed(official_zone_id, PER_PAGE);
  // One value for all three sheets, so that two can't be open at once. Undefined means that none
  // is.
  const [open, setOpen] = useState<OfficialTool>();
  const close = () => setOpen(undefined);
  // This and the two hooks below are called for what they do while the page is mounted; nothing
  // they return is used here.
  usePushTaps();
  useUnreadChats();
  useUnreadNotifications();

  // Runs once after the first render, whether or not the zone has come by then: a slow or failed
  // request doesn't hold it up.
  useEffect(markFirstScreenReady, []);

  // The order of the cases matters. A zone that is gone replaces the page even if it was loaded
  // before, whereas another failure does so only when there is no zone to show. With a zone at
  // hand the page stays and the feed goes on.
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScoreCardPlaceHolder />
      {failure === 'gone' ? (
        <ZoneGone />
      ) : !zone && failure ? (
        <Failure
          tryAgain={() => {
            // The failure stands in place of the whole page, feed included, so one press has to
            // ask for both.
            load();
            feed.tryAgain();
          }}
        />
      ) : (
        <PostFeed
          feed={feed}
          place="official"
          renew={load}
          newPost={{ zone_id: official_zone_id }}
          header={
            zone ? (
              <View style={styles.header}>
                <ZoneCover isInWords zone={zone} isOwner={isOwner} />
                {/* Nobody else sees this page: it needn't say "(You)". */}
                <ZoneFacts
                  zone={zone}
                  isOwner={false}
                  ownerEnd={
                    <OfficialTools requests={zone.follow_requests?.length} open={setOpen} />
                  }
                />
                {details && <ZoneMedia zoneId={zone._id} details={details} more={Strings.seeAll} />}
              </View>
            ) : (
              <FanzoneDetailsShimmer />
            )
          }
          empty={<ListEmptyComponent icon="feedEmpty" title="No Feeds Found" />}
        />
      )}
      {zone && (
        <>
          <TotalRequest
            zoneId={zone._id}
            isVisible={open === 'requests'}
            close={close}
            reload={load}
          />
          <OfficialMenu
            zoneId={zone._id}
            isOwner={isOwner}
            isOpen={open === 'menu'}
            close={close}
          />
          <EditFanZone
            zone={zone}
            isVisible={open === 'editor'}
            close={close}
            reopen={() => setOpen('editor')}
            onSaved={load}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { paddingBottom: 15 },
});
