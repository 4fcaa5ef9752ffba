/*
 * Joins the clipping of TextView with the tappable words of TappableText. The text loses its
 * markup first, and the key on the raw text gives every new text a fresh, closed TextView.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { openLink } from '../../platform/openLink';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import type { MentionTag } from '../../types/records';
import { TappableText } from './MentionParser';
import { withoutMarkup } from './postText';
import { TextView } from './TextView';

type PostTextProps = {
  text: string;
  tags?: MentionTag[];
  style?: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  isWhole?: boolean;
  /**
   * Without this, TappableText gets no onPressTag and leaves mentions plain, while links still
   * open.
   */
  onPressPerson?: (username: string) => void;
};

/** What somebody wrote: three lines at first, with people and links to tap. */
export const PostText = ({
  text,
  tags,
  style,
  textStyle,
  isWhole,
  onPressPerson,
}: PostTextProps) => (
  // Another post's text is measured anew.
  <TextView key={text} numberOfLines={isWhole ? undefined : 3} style={style} textStyle={textStyle}>
    <TappableText
      tags={tags}
      mentionStyle={mention}
      onPressTag={onPressPerson && (({ user }) => onPressPerson(user))}
      onPressLink={openLink}
    >
      {withoutMarkup(text)}
    </TappableText>
  </TextView>
);

/**
 * Kept outside the component, so each drawing passes the same object.
 */
const mention: TextStyle = { fontFamily: font.medium, color: colors.blueDark };
