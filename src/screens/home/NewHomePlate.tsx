/*
 * Puts the home tab together: the scores on top, then the feed with the other sections as its
 * header. It also tells the rest of the app when the first screen is ready, either once the feed
 * has left its loading state or when patience runs out.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { afterPaint } from '../../components/afterPaint';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { ScoreCardPlaceHolder } from '../../components/ticker/ScoreCardTicker';
import { Box } from '../../platform/box';
import { markFirstScreenReady } from '../../services/firstScreen';
import { Strings } from '../../theme/strings';
import { PostFeed } from '../feed/PostFeed';
import { usePushTaps } from '../notifications/usePushTaps';
import { HomeSections } from './HomeSections';
import { useHomeFeed } from './useHomeFeed';
import { useHomeNews } from './useHomeNews';
import { useUnreadChats } from './useUnreadChats';
import { useUnreadNotifications } from './useUnreadNotifications';
import { useVisit } from './useVisit';

/** So long the rest of the app waits for the first posts, in milliseconds. */
const FEED_PATIENCE = 1000;

/** The first tab: the scores, the news, and what fans have to say. */
export function NewHomePlate() {
  const navigation = useNavigation();
  useVisit();
  useUnreadChats();
  useUnreadNotifications();
  usePushTaps(() => navigation.dispatch(DrawerActions.closeDrawer()));
  const feed = useHomeFeed();
  // The loaders are kept for renewing; everything else goes straight to HomeSections as props.
  const { loadNews, loadZones, ...sections } = useHomeNews();

  const stands = feed.state !== 'loading';
  useEffect(() => {
    if (stands) afterPaint(markFirstScreenReady);
    else {
      // Posts that come after 400 ms cancel this timer and mark the screen after their paint. If
      // they take 3000 ms, the timer marks it at 1000 and the feed marks it again, so marking has
      // to bear being repeated.
      const patience = setTimeout(markFirstScreenReady, FEED_PATIENCE);
      return () => clearTimeout(patience);
    }
  }, [stands]);

  return (
    <Box style={styles.page}>
      <ScoreCardPlaceHolder />
      <PostFeed
        feed={feed}
        place="home"
        header={<HomeSections {...sections} />}
        empty={<ListEmptyComponent icon="feedEmpty" title={Strings.noFeed} />}
        renew={() => {
          // Neither load waits for the other.
          loadNews();
          loadZones();
        }}
        newPost={{}}
        firstRows={1}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
