import { StyleSheet } from 'react-native';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { VarnoTvShimmer } from '../../components/lists/Shimmers';
import { usePagedList } from '../../components/lists/usePagedList';
import { openPage } from '../../services/navigation';
import { useRequest } from '../../store/hooks';
import { varnoTvActions } from '../../store/varnoTv';
import { beginFetch, useReelUpdates } from './reelUpdates';
import { TvVideoCard } from './TvVideoCard';

/** All short videos. One that is tapped opens over the whole screen, and the others follow it there. */
export function VarnoTvScreen() {
  const ask = useRequest();
  const videos = usePagedList(
    async (page) => {
      const applyUpdates = beginFetch();
      const { result } = await ask(varnoTvActions.fetchVarnoTVContents, { page, perPage: 10 });
      return { rows: applyUpdates(result), last: result.length === 0 };
    },
    { renewOnFocus: true },
  );
  useReelUpdates(videos.changeShown);

  return (
    <>
      <FocusAwareStatusBar barStyle="dark-content" />
      <PagedList
        {...videos}
        numColumns={2}
        masonry
        // One to the left, one to the right: no card changes its column when more arrive.
        optimizeItemArrangement={false}
        renderRow={(video) => (
          <TvVideoCard item={video} onCardPress={(item) => openPage('ReelView', { item })} />
        )}
        placeholder={<VarnoTvShimmer />}
        empty={<ListEmptyComponent icon="feedEmpty" title="No Varno TV Videos" />}
        contentContainerStyle={styles.grid}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Each card brings half of the gap between two.
  grid: { padding: 10 },
});
