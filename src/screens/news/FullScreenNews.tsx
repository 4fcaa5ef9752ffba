/*
 * Shows one piece of news in one of two modes, reading or sharing, and keeps the header in step
 * with the mode. The share button in the header turns reading into sharing; nothing here turns it
 * back. In sharing mode the caption is kept as a draft, and sending joins its text and tags to the
 * news.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ShareBtn } from '../../components/HeaderChrome';
import { openPage } from '../../services/navigation';
import { colors } from '../../theme/colors';
import type { NewsItem } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { Caption } from '../write/Caption';
import { emptyDraft } from '../write/mentions';
import { useDraft } from '../write/useDraft';
import { WhereToShare } from '../write/WhereToShare';
import { NewsPicture, NewsText } from './NewsArticle';
import { useShareNews } from './useShareNews';

/** A piece of news to read, and to share with a word of one's own. */
export function FullScreenNews({ route, navigation }: ScreenProps<'FullScreenNews'>) {
  const { shareData: news, isShare = false } = route.params;
  const { bottom } = useSafeAreaInsets();
  // The param gives only the starting mode. Later changes to it do not switch a page that is
  // already mounted.
  const [isSharing, setIsSharing] = useState(isShare);

  // A layout effect sets title and button before the page is painted, so the header does not show
  // the old mode first. While sharing, the button is taken away.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        title: isSharing ? 'Share News' : 'Breaking News',
        headerRight: isSharing
          ? undefined
          : () => <ShareBtn color={colors.white} onPress={() => setIsSharing(true)} />,
      }),
    [navigation, isSharing],
  );

  if (isSharing) return <ShareNews news={news} />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <NewsPicture news={news} />
      <NewsText news={news} />
    </ScrollView>
  );
}

/**
 * A component of its own, so the draft and share hooks run only once sharing has begun.
 */
function ShareNews({ news }: { news: NewsItem }) {
  // The key holds the news id, which gives each article its own draft.
  const { draft: words, keep, send } = useDraft(`news ${news._id}`, emptyDraft);
  // `share` also gets the draft's `send` and a way to reopen this page, with `isShare` set so that
  // it starts with the caption and not with reading.
  const { share, isSharing } = useShareNews('News shared successfully.');

  return (
    <WhereToShare
      what="news"
      isSending={isSharing}
      send={(shareId) =>
        share(
          {
            news: { ...news, news_share_text: words.text, is_news_post: 1 },
            shareId,
            tags: words.tags,
          },
          { send, reopen: () => openPage('FullScreenNews', { shareData: news, isShare: true }) },
        )
      }
    >
      <Caption words={words} keep={keep} isSending={isSharing} style={styles.words} />
      <NewsPicture news={news} />
      <NewsText unfolds news={news} numberOfLines={2} />
      <View style={styles.line} />
    </WhereToShare>
  );
}

const styles = StyleSheet.create({
  words: { minHeight: 60, paddingHorizontal: 15 },
  line: { height: 1, backgroundColor: colors.lightBlue },
});
