/*
 * Stacks the banners, the news, the favourite zones and the heading of the feed. The state of the
 * news and the zones comes in as props, while the token and the loading flag are read from the
 * store. Being memoized, it is drawn again only when one of those props or store values changes.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { ErrorBoundary } from '../../components/ErrorBoundary';
import { NewsShimmer } from '../../components/lists/firstShimmers';
import { SectionHeading } from '../../components/SectionHeading';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { openPage } from '../../services/navigation';
import { useStore } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import { NEWS_CAROUSEL_HEIGHT, NewsCarousel } from '../news/NewsCarousel';
import { FavZoneStrip } from './FavZoneStrip';
import { HomeBanner } from './HomeBanner';
import type { HomeNews } from './useHomeNews';

/** What stands above the feed and scrolls away with it. A new post or a like doesn't redraw it. */
export const HomeSections = memo(function HomeSections({ news, isNewsDue, zones }: HomeNews) {
  // Without a token the third banner appears, and the tournament page is given undefined.
  const token = useStore(({ auth }) => auth.userToken);
  // Brings the shimmer back even when there is news to show.
  const isLoading = useStore(({ homeplate }) => homeplate.isLoading);
  // With nothing loading, news can stand in three ways. A filled list gives the heading and the
  // carousel; an empty one still gives the heading, as an empty array is truthy, and a line saying
  // so; undefined gives neither. Zones that are "lost" drop the whole strip, and "due" leaves room
  // for it.
  return (
    <Box>
      <HomeBanner
        title="Varno March Madness is Live!"
        icon="varnoTourney"
        imageSource={Images.main.varnoTourney}
        color={colors.primary}
        onPress={() => openPage('VarnoTourney', { token: token || undefined })}
      />
      <HomeBanner
        title="Verazar Oviv - AI Generated Best Bets"
        icon="cristalBall"
        imageSource={Images.main.sportsbookBanner}
        color={colors.secondary}
        onPress={() => openPage('SportsBook')}
      />
      {/* Others find them in the menu. */}
      {!token && (
        <HomeBanner
          title="Varno Sports TV"
          icon="videoPlay"
          color={colors.naviBlue}
          onPress={() => openPage('VarnoTv')}
        />
      )}
      {(news || isNewsDue) && (
        <SectionHeading title={Strings.breakingNews} onViewAll={() => openPage('BreakingNews')} />
      )}
      <Box style={styles.news}>
        {isNewsDue || isLoading ? (
          <Box style={styles.newsToCome}>
            <NewsShimmer />
          </Box>
        ) : news && news.length > 0 ? (
          <ErrorBoundary of={news}>
            <NewsCarousel
              newsData={news}
              navigateToBreakingNewsWithData={(item) =>
                openPage('FullScreenNews', { shareData: item })
              }
            />
          </ErrorBoundary>
        ) : null}
      </Box>
      {news?.length === 0 && <Text style={styles.noNews}>No news right now.</Text>}
      {zones !== 'lost' && <FavZoneStrip isDue={zones === 'due'} />}
      <SectionHeading title={Strings.feeds} />
    </Box>
  );
});

/**
 * The shimmer gets the carousel's own height, so what lies below needn't move when the news comes.
 */
const styles = StyleSheet.create({
  news: { backgroundColor: colors.lightBlue },
  noNews: {
    paddingVertical: 25,
    textAlign: 'center',
    color: colors.drawerText,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
  newsToCome: { height: NEWS_CAROUSEL_HEIGHT },
});
