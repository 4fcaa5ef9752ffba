/*
 * Splits a text into words and makes the mentions and links among them tappable. MentionParser
 * wraps the result in a Text of its own, while TappableText gives bare pieces that must stand
 * inside one.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '../../components/Text';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import type { MentionTag } from '../../types/records';
import { namedBy, wordsOf, type Word } from './postText';

type MentionParserProps = {
  children: string;
  style?: StyleProp<TextStyle>;
  mentionStyle?: StyleProp<TextStyle>;
  tags?: MentionTag[];
  onPressTag?: (person: { user: string }) => void;
  onPressLink?: (link: string) => void;
};

/** A text whose mentions and web addresses stand out and can be tapped, where that leads somewhere. */
export const MentionParser = ({ style, ...text }: MentionParserProps) => (
  <Text style={style}>
    <TappableText {...text} />
  </Text>
);

/** The same for a text that stands in another one. */
export function TappableText({ children, ...tapped }: Omit<MentionParserProps, 'style'>) {
  const words = wordsOf(children);
  // A text without anything to tap is returned as the plain string it was, so the throttled press
  // is set up only where it can be used.
  return words.some(({ is }) => is) ? <TappableWords words={words} {...tapped} /> : children;
}

type TappableWordsProps = Omit<MentionParserProps, 'children' | 'style'> & { words: Word[] };

function TappableWords({ words, mentionStyle, tags, onPressTag, onPressLink }: TappableWordsProps) {
  const pressMention = useThrottledPress((mention: Word) => {
    // A mention that matches none of the tags finds no person, and the tap does nothing.
    const person = namedBy(mention, tags);
    if (person) onPressTag?.({ user: person.username });
  }, PRESS_THROTTLE.request);

  // Links are always tappable, mentions only with onPressTag. The key is the word's start and not
  // its text, because one mention may occur twice.
  return words.map((word) =>
    word.is === 'link' || (word.is && onPressTag) ? (
      <Text
        key={word.start}
        style={mentionStyle}
        onPress={() => (word.is === 'mention' ? pressMention(word) : onPressLink?.(word.text))}
      >
        {word.text}
      </Text>
    ) : (
      word.text
    ),
  );
}
