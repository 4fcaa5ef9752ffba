/*
 * Joins two separately loaded lists into one scrolling page: the news stands in the header of the
 * zone grid and scrolls away with it. Each list has its own state, so news that failed shows its
 * own way to try again while the zones stay usable. When both have failed the header goes, and the
 * grid's single retry has to serve both.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '../../../components/ErrorBoundary';
import { Failure } from '../../../components/Failure';
import { ListEmptyComponent } from '../../../components/lists/ListEmptyComponent';
import { NewsShimmer } from '../../../components/lists/firstShimmers';
import type { PagedRows } from '../../../components/lists/usePagedList';
import { SectionHeading } from '../../../components/SectionHeading';
import { openPage } from '../../../services/navigation';
import { colors } from '../../../theme/colors';
import { Dimension } from '../../../theme/designFrame';
import { Strings } from '../../../theme/strings';
import type { FanZone, NewsItem } from '../../../types/records';
import { NEWS_CAROUSEL_HEIGHT, NewsCarousel } from '../../news/NewsCarousel';
import { teamNewsOf, type TeamScope } from '../../sports/TeamScope';
import { ZoneGrid } from '../ZoneGrid';

type TeamNewsFanzoneListProps = {
  league: string;
  scope?: TeamScope;
  zones: PagedRows<FanZone>;
  news: PagedRows<NewsItem>;
};

/** The latest news of a league or of some teams, and below them their fan zones. */
export function TeamNewsFanzoneList({ league, scope, zones, news }: TeamNewsFanzoneListProps) {
  // Offered as "view all" only when there is at least one news item.
  const openAllNews = () => openPage('TeamNews', { league, ...teamNewsOf(scope) });
  // Then one way to try again is enough.
  const isAllLost = zones.state === 'failed' && news.state === 'failed';

  return (
    <ZoneGrid
      zones={{
        ...zones,
        // Both overrides must come after the spread, or the zones' own functions would win.
        // Pulling down renews both lists, but the zones' result alone is returned, so a caller
        // that waits on it doesn't wait for the news.
        refresh: () => {
          news.refresh();
          return zones.refresh();
        },
        // Starts the news as well, since with both lists lost the news has no button of its own on
        // the page.
        tryAgain: () => {
          news.tryAgain();
          zones.tryAgain();
        },
      }}
      above={
        isAllLost ? undefined : (
          <View style={styles.above}>
            <SectionHeading
              title={league + Strings.fanzone.teamNews}
              onViewAll={news.rows.length > 0 ? openAllNews : undefined}
            />
            <View style={styles.news}>
              <News {...news} />
            </View>
            <SectionHeading title={league + Strings.fanzone.teamFanzone} />
          </View>
        )
      }
      empty={
        <ListEmptyComponent
          icon="feedEmpty"
          iconSize={pictureSize}
          title="No Active Fanzones"
          subTitle="Change the league and the sports team for more Fanzones"
        />
      }
    />
  );
}

const openNews = (item: NewsItem) => openPage('FullScreenNews', { shareData: item });

/**
 * Loading and failure are checked before the number of rows, because an empty list means "no news"
 * only after it has loaded. The retry here concerns the news alone and leaves the zones as they
 * are.
 */
function News({ state, rows, tryAgain }: PagedRows<NewsItem>) {
  if (state === 'loading') return <NewsShimmer />;
  if (state === 'failed') return <Failure tryAgain={tryAgain} />;
  if (rows.length === 0) {
    return (
      <View style={styles.noNews}>
        <ListEmptyComponent
          icon="feedEmpty"
          iconSize={pictureSize}
          title="No Active News"
          subTitle="Change the league and the sports team for more news"
        />
      </View>
    );
  }
  return (
    <ErrorBoundary of={rows}>
      <NewsCarousel newsData={rows} navigateToBreakingNewsWithData={openNews} />
    </ErrorBoundary>
  );
}

/**
 * A square a quarter of the frame's width, so a width of 400 gives 100. The empty news and the
 * empty grid share it.
 */
const pictureSize = { width: Dimension.width / 4, height: Dimension.width / 4 };

const styles = StyleSheet.create({
  // The grid has margins, which its tiles want.
  above: { marginTop: -15, marginHorizontal: -10 },
  news: {
    minHeight: NEWS_CAROUSEL_HEIGHT,
    marginBottom: 10,
    backgroundColor: colors.lightBlue,
  },
  noNews: { paddingVertical: 10 },
});
