import { useState } from 'react';

import { usePagedList, type Page } from '../../components/lists/usePagedList';
import { isLastPage } from '../../services/records';
import { breakingNewsActions } from '../../store/breakingNews';
import { useRequest } from '../../store/hooks';
import type { NewsItem } from '../../types/records';
import { ALL_LEAGUES, breakingNewsOf, teamGroups, type TeamScope } from '../sports/TeamScope';

const PER_PAGE = 26;

type Chosen = {
  league: string;
  scope: TeamScope;
  /** What the reader chose last. Before that, the server may choose whose news they are. */
  latest?: 'league' | 'teams';
};

/** The breaking news of a league and of teams, and the ways to choose others. */
export function useBreakingNews() {
  const ask = useRequest();
  const [chosen, setChosen] = useState<Chosen>({ league: ALL_LEAGUES, scope: 'mine' });
  const { league, latest } = chosen;

  // Where none of one's own teams plays there are everybody's news, and the button says so.
  const [isForAll, setIsForAll] = useState(false);
  const scope = isForAll && chosen.scope === 'mine' ? 'all' : chosen.scope;
  // Nobody has chosen that: it ends with the league. What the server says at the start stays.
  const isForNow = latest !== undefined && scope !== chosen.scope;

  const getNews = async (page: number, teams: TeamScope): Promise<Page<NewsItem>> => {
    const { result } = await ask(breakingNewsActions.getBreakingNews, {
      page,
      perPage: PER_PAGE,
      sport: league === ALL_LEAGUES ? '' : league.toLowerCase(),
      ...breakingNewsOf(teams),
      excluded_news_id: null,
      initialLoading: latest ? 'false' : 'true',
    });
    const rows = result.news ?? [];
    const isNobodys = page === 1 && rows.length === 0 && teams === 'mine';
    if (isNobodys && latest === 'league') return getNews(page, 'all');
    if (page === 1) setIsForAll(teams === 'all' || result.newsType === teamGroups.all.name);
    return { rows, last: isLastPage(rows, PER_PAGE) };
  };
  const news = usePagedList((page) => getNews(page, scope), { filter: JSON.stringify(chosen) });

  const choose = (next: Chosen) => {
    setIsForAll(false);
    setChosen(next);
  };
  return {
    news,
    league,
    scope,
    chooseLeague: (next: string) => {
      // Another league has other teams.
      const teams = scope === 'all' && !isForNow ? 'all' : 'mine';
      if (next !== league) choose({ league: next, scope: teams, latest: 'league' });
    },
    chooseTeams: (next: TeamScope) => {
      // Until news have come, they may turn out to be others than the button says.
      const isShown = next === scope && !isForNow && news.state !== 'loading';
      if (!isShown) choose({ league, scope: next, latest: 'teams' });
    },
  };
}
