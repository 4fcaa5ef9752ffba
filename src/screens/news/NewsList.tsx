import type { ReactElement } from 'react';

import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { PagedList } from '../../components/lists/PagedList';
import { NewsShimmer } from '../../components/lists/firstShimmers';
import type { PagedRows } from '../../components/lists/usePagedList';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import type { NewsItem } from '../../types/records';
import { NewsCell } from './NewsCell';

type NewsListProps = {
  /** From `usePagedList`: it knows where the news come from and when they end. */
  news: PagedRows<NewsItem>;
  /** Scrolls away with the news. */
  header?: ReactElement;
  /** What to do when there are none. Without it nothing stands in for them. */
  empty?: string;
};

const openNews = (item: NewsItem) => openPage('FullScreenNews', { shareData: item });

const newsToCome = (
  <>
    <NewsShimmer />
    <NewsShimmer />
    <NewsShimmer />
    <NewsShimmer />
  </>
);

/** News below each other. */
export const NewsList = ({ news, header, empty }: NewsListProps) => (
  <PagedList
    {...news}
    header={header}
    renderRow={(item) => (
      <NewsCell
        item={item}
        bgcolor={colors.white}
        renderBottomLine
        navigateToBreakingNewsWithData={openNews}
      />
    )}
    placeholder={newsToCome}
    empty={
      empty ? (
        <ListEmptyComponent icon="feedEmpty" title="No Active News" subTitle={empty} />
      ) : (
        <></>
      )
    }
  />
);
