import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { breakingNewsApi } from '../../api/sports';
import { useRefetchAfterActions } from '../../components/useRefetchAfterActions';
import { useOnReconnect } from '../../components/useOnReconnect';
import { log } from '../../platform/log';
import { firstScreenReady } from '../../services/firstScreen';
import { fanzoneActions } from '../../store/fanzone';
import { CANCELLED, useRequest, useIsSignedIn } from '../../store/hooks';
import { result } from '../../store/request';
import type { NewsItem } from '../../types/records';
import type { NewsQuery } from '../../types/requests';
import { breakingNewsOf } from '../sports/TeamScope';

const NEWS: NewsQuery = {
  page: 1,
  perPage: 8,
  sport: [],
  ...breakingNewsOf('mine'),
  excluded_news_id: null,
  initialLoading: 'true',
};

const ZONES = { page: 1, perPage: 10, league: '', channel_id: '', searchTerm: '' };

/** The news and the favourite zones above the feed. Once there, they stay while they are renewed. */
export function useHomeNews() {
  const ask = useRequest();
  const isSignedIn = useIsSignedIn();
  const [news, setNews] = useState<NewsItem[]>();
  const [isNewsDue, setIsNewsDue] = useState(true);
  const [isNewsLost, setIsNewsLost] = useState(false);
  const [zones, setZones] = useState<'due' | 'there' | 'lost'>('due');

  // Whoever signs in has other zones.
  const [isMember, setIsMember] = useState(isSignedIn);
  if (isMember !== isSignedIn) {
    setIsMember(isSignedIn);
    setZones('due');
  }

  const loadNews = useCallback(async () => {
    try {
      const reply = result(await breakingNewsApi(NEWS));
      if (reply.news) setNews(reply.news);
      setIsNewsLost(false);
    } catch (failure) {
      log('No news:', failure);
      setIsNewsLost(true);
    }
    setIsNewsDue(false);
  }, []);

  const loadZones = useCallback(
    () =>
      ask(fanzoneActions.getFavZones, ZONES).then(
        () => setZones('there'),
        (failure) =>
          failure === CANCELLED || setZones((before) => (before === 'there' ? before : 'lost')),
      ),
    [ask],
  );

  useFocusEffect(useCallback(() => void firstScreenReady.then(loadNews), [loadNews]));
  useFocusEffect(
    useCallback(() => {
      firstScreenReady.then(loadZones);
      // eslint-disable-next-line react-hooks/exhaustive-deps -- see above
    }, [loadZones, isSignedIn]),
  );

  useRefetchAfterActions(loadZones);
  useOnReconnect(isNewsLost, loadNews);
  useOnReconnect(zones === 'lost', loadZones);

  return { news, isNewsDue, zones, loadNews, loadZones };
}

export type HomeNews = Pick<ReturnType<typeof useHomeNews>, 'news' | 'isNewsDue' | 'zones'>;
