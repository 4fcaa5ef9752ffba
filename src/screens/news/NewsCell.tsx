/*
 * Draws one piece of news as a row with its thumbnail, game, title, content and date. A press on
 * the row hands the item to the caller, while a press on the share button opens the full page in
 * sharing mode by itself. Both go through the same check for being signed in, so a guest gets the
 * login prompt from either.
 */
import { View } from 'react-native';

import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { useIsSignedIn } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { Images } from '../../theme/images';
import { Strings } from '../../theme/strings';
import type { NewsItem } from '../../types/records';
import { PlaceholderFastImage } from '../post/PlaceholderFastImage';
import { newsDate } from './newsDate';
import { NewsStyles } from './NewsStyles';

/**
 * Kept apart from the row's other props so that the carousel can take it as its own and pass it on
 * untouched.
 */
export type NewsPress = {
  /** Guests are asked to log in instead. */
  navigateToBreakingNewsWithData: (item: NewsItem) => void;
};

type NewsCellProps = NewsPress & {
  item: NewsItem;
  /** An empty text stands for light blue. */
  bgcolor?: string;
  /**
   * For rows standing below each other, as in `NewsList`; the carousel leaves it out.
   */
  renderBottomLine?: boolean;
};

/** One piece of news as a row. */
export function NewsCell({
  item,
  navigateToBreakingNewsWithData,
  bgcolor,
  renderBottomLine = false,
}: NewsCellProps) {
  const isSignedIn = useIsSignedIn();
  // `||` and not `??`, because an empty text has to fall back to light blue, too.
  const backgroundColor = bgcolor || colors.lightBlue;
  // Chooses the handler while drawing, not at the press; the store hook above redraws the row when
  // signing in changes it. New actions in this row that are for members belong inside it as well.
  const forMembers = (open: () => void) => (isSignedIn ? open : () => askToLogIn());

  // The text for the game is drawn even when there is none: `topLine` spreads its children apart,
  // and a share button left alone there would move to the left edge.
  return (
    <Pressable
      role="link"
      aria-label={item.title}
      onPress={forMembers(() => navigateToBreakingNewsWithData(item))}
      style={[NewsStyles.row, { backgroundColor }, renderBottomLine && NewsStyles.underLine]}
    >
      <View style={NewsStyles.picture}>
        <PlaceholderFastImage
          source={{ uri: item.thumbnail_image }}
          defaultSource={Images.main.placeholderNews}
          style={NewsStyles.thumbnail}
        />
      </View>
      <View style={NewsStyles.text}>
        <View style={NewsStyles.topLine}>
          <Text style={item.game ? NewsStyles.game : undefined}>{item.game}</Text>
          <Pressable
            role="button"
            aria-label={Strings.share}
            onPress={forMembers(() =>
              openPage('FullScreenNews', { shareData: item, isShare: true }),
            )}
          >
            <SvgImage icon="share" width={20} height={20} color={backgroundColor} />
          </Pressable>
        </View>
        <Text numberOfLines={2} style={NewsStyles.title}>
          {item.title}
        </Text>
        <Text numberOfLines={1} style={NewsStyles.content}>
          {item.content}
        </Text>
        <Text numberOfLines={1} style={NewsStyles.date}>
          {newsDate(item.time_ago)}
        </Text>
      </View>
    </Pressable>
  );
}
