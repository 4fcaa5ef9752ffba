/*
 * Shares a piece of news in two steps held by one flag: a preview with a button, then the choice
 * of where to share. Choosing sends the untouched news with the ids, without caption or tags.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { WhereToShare } from '../write/WhereToShare';
import { NewsPicture, NewsText } from './NewsArticle';
import { useShareNews } from './useShareNews';

/** Shares a piece of news without a word: first a look at it, then the choice of where. */
export function SharePageNews({ route }: ScreenProps<'BreakingNewsShare'>) {
  const { shareData: news } = route.params;
  const { bottom } = useSafeAreaInsets();
  // Goes only from false to true, so the preview does not come back while this page stays mounted.
  const [isSeen, setIsSeen] = useState(false);
  const { share, isSharing } = useShareNews('News shared successfully to your timeline.');

  if (isSeen) {
    return (
      <WhereToShare
        what="news"
        isSending={isSharing}
        send={(shareId) => share({ news, shareId })}
      />
    );
  }
  // Without a picture there is more space for text, so the preview shows 7 lines of content
  // instead of 2.
  return (
    <>
      <ScrollView>
        <NewsText news={news} numberOfLines={news.image ? 2 : 7} />
        <NewsPicture news={news} />
      </ScrollView>
      <View style={[styles.next, { marginBottom: bottom + 15 }]}>
        <AnimatedButton title={Strings.next} height={40} onPress={() => setIsSeen(true)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ next: { width: 160, alignSelf: 'center', marginTop: 15 } });
