/*
 * Draws the picture and the text of an article for the pages that show one. The two parts are
 * separate, so a page can put them in either order. The text can be cut to a number of lines, and
 * can be made to unfold on a tap; whether it is unfolded is kept here and not by the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { NewsItem } from '../../types/records';
import { PlaceholderFastImage } from '../post/PlaceholderFastImage';
import { newsDate } from './newsDate';
import { NewsStyles } from './NewsStyles';

/** What a page about one piece of news is put together from. */

/** The whole picture. News without any comes with an empty address. */
export const NewsPicture = ({ news: { image } }: { news: NewsItem }) =>
  image === '' ? null : (
    <PlaceholderFastImage
      source={{ uri: image }}
      defaultSource={Images.main.placeholderNews}
      contentFit="contain"
      style={styles.picture}
    />
  );

type NewsTextProps = {
  news: NewsItem;
  /**
   * Applies to the content only, never to the title. Left out, the content is shown in full and
   * unfolding changes nothing.
   */
  numberOfLines?: number;
  /** A tap shows all lines, and the next one the few again. */
  unfolds?: boolean;
};

/** The title, then league, source and time, then what has happened. */
export function NewsText({ news, numberOfLines, unfolds = false }: NewsTextProps) {
  // Only the tap below changes this, so without `unfolds` the cut stays as it was given.
  const [isWhole, setIsWhole] = useState(false);
  // Built once for both cases below, with or without the button around it. `undefined` lifts the
  // limit on lines.
  const content = (
    <Text numberOfLines={isWhole ? undefined : numberOfLines} style={styles.content}>
      {news.content}
    </Text>
  );
  // Source and date are filtered before joining: `newsDate` gives an empty text for a missing
  // time, and the source then stands without a trailing space.
  return (
    <View style={styles.text}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {news.title}
      </Text>
      <View style={styles.line}>
        {news.game ? <Text style={NewsStyles.game}>{news.game}</Text> : null}
        <Text style={styles.source}>
          {[news.original_source, newsDate(news.time_ago)].filter(Boolean).join(' ')}
        </Text>
      </View>
      {unfolds ? (
        <Pressable role="button" aria-expanded={isWhole} onPress={() => setIsWhole(!isWhole)}>
          {content}
        </Pressable>
      ) : (
        content
      )}
    </View>
  );
}

/**
 * The picture's height follows from its width: 300 wide makes 200 high. As the picture is fitted
 * whole, one of another shape leaves the gray background showing beside it.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 3 / 2, backgroundColor: colors.lightGray },
  text: { gap: 10, padding: 15 },
  title: {
    color: colors.black3,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
    lineHeight: 24,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  source: {
    flex: 1,
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.mediumSmall,
  },
  content: {
    color: colors.black3,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 22,
  },
});
