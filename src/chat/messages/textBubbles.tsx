/*
 * Draws a text message in one of three ways: a card for the link that the service described, a
 * card for a video found in the text, or a plain bubble with a tail. `TextContent` chooses in that
 * order. In each of them `TextWithLinks` shows the text, cut by `piecesOf` into plain pieces and
 * tappable links, and `Card` adds a button that opens the address.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { isWebAddress, openLink } from '../../platform/openLink';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { checkMessageForExtensionsData } from '../extensions';
import { useFeature } from '../features';
import { chatTheme } from '../theme';
import { bubblesWith, type Content } from './bubbles';
import { piecesOf, videoIn } from './links';

/** A text; in place of a link's bare address, a card of what it leads to, where the service knows it. */
const TextContent: Content = ({ message, isOwn }) => {
  const arePreviewsOn = useFeature('isLinkPreviewEnabled');
  const { text = '' } = message;
  const preview = checkMessageForExtensionsData(message, 'link-preview');
  // Only the first link gets a card. Without a preview, or with an empty list, `link` is undefined
  // and the cases below decide.
  const [link] = preview?.links ?? [];
  // A video is looked for only where the service left preview data; it does not depend on the
  // feature being on, as the described link does.
  const video = preview && videoIn(text);

  if (link && arePreviewsOn) {
    const { url = '', title, description, image, favicon } = link;
    // The favicon stands in for a missing picture and gets a lower box, 50 instead of 150 high.
    const picture = image ?? favicon;
    return (
      <Card title={title} description={description} text={text} address={url}>
        {picture && (
          <Picture
            source={picture}
            contentFit="contain"
            style={image ? styles.picture : styles.icon}
          />
        )}
      </Card>
    );
  }
  if (video) {
    return (
      <Card text={text} address={video.link}>
        <Picture
          source={video.picture}
          placeholder={Images.main.videoPlaceHolder}
          style={styles.picture}
        />
      </Card>
    );
  }
  return (
    <Box style={[styles.bubble, isOwn && styles.own]}>
      <Box style={[styles.tail, isOwn && styles.ownTail]}>
        <SvgImage
          icon="chatTail"
          width={20}
          height={16}
          color={isOwn ? colors.chatSecodary : OTHERS}
        />
      </Box>
      <TextWithLinks
        text={text}
        style={[styles.text, isOwn && styles.white]}
        linkStyle={[styles.link, isOwn && styles.white]}
      />
    </Box>
  );
};

export const [FanChatSenderTextMessageBubble, FanChatReceiverTextMessageBubble] =
  bubblesWith(TextContent);

type TextWithLinksProps = {
  text: string;
  style: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  /** So many letters of a link show. */
  longest?: number;
};

/**
 * Links are texts within the text, so they wrap along with the words around them. Without
 * `longest`, as in the bubble, no limit is handed to `piecesOf`; a card passes 28.
 */
const TextWithLinks = ({ text, style, linkStyle, longest }: TextWithLinksProps) => (
  <Text selectable style={style}>
    {piecesOf(text, longest).map(({ text: piece, address }, index) =>
      address ? (
        <Text
          key={index}
          role="link"
          onPress={() => openLink(address, { orMail: true })}
          style={linkStyle}
        >
          {piece}
        </Text>
      ) : (
        piece
      ),
    )}
  </Text>
);

type CardProps = {
  title?: string;
  description?: string;
  text: string;
  /**
   * What the button opens. It is handed over separately from `text`, and without a web address
   * here the button is left out.
   */
  address: string;
  /** The picture. */
  children: ReactNode;
};

/** Where a link leads. */
const Card = ({ title, description, text, address, children }: CardProps) => (
  <Box style={styles.card}>
    {children}
    <Box style={styles.words}>
      {title && <Text style={styles.title}>{title}</Text>}
      {description && (
        <Text numberOfLines={3} style={styles.description}>
          {description}
        </Text>
      )}
      <TextWithLinks text={text} longest={28} style={styles.small} linkStyle={styles.link} />
    </Box>
    {isWebAddress(address) && (
      <Pressable role="link" onPress={() => openLink(address)} style={styles.visit}>
        <Text style={styles.label}>{videoIn(address) ? 'View on Youtube' : 'Visit'}</Text>
      </Pressable>
    )}
  </Box>
);

/**
 * Bubble and tail share this colour, or the tail would stand out. It has to be set before
 * `styles`, which reads it while the module loads; `TextContent` reads it only when drawn.
 */
const OTHERS = '#EEF4FF';
/**
 * This `blue` colours the label of the card's button. The 'blue' of a link in the text is the
 * plain colour name and doesn't follow the theme.
 */
const { primary, white, helpText, blue } = chatTheme.color;

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: OTHERS,
  },
  own: { maxWidth: '70%', backgroundColor: colors.chatSecodary },
  tail: { position: 'absolute', left: -6, bottom: 0, transform: [{ scaleX: -1 }] },
  ownTail: { left: 'auto', right: -6, transform: [] },
  text: { fontFamily: font.regular, fontSize: 15, lineHeight: 20, color: primary },
  link: { textDecorationLine: 'underline', color: 'blue' },
  white: { color: white },
  card: {
    width: 240,
    maxWidth: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.25)',
    borderRadius: 12,
    backgroundColor: chatTheme.backgroundColor.white,
  },
  picture: { width: '100%', height: 150 },
  icon: { width: '100%', height: 50, marginTop: 12 },
  words: {
    gap: 4,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: chatTheme.borderColor.primary,
  },
  title: { fontFamily: font.bold, fontSize: 15, color: helpText },
  description: { fontFamily: font.italic, fontSize: 13, color: helpText },
  small: { fontFamily: font.regular, fontSize: 13, lineHeight: 18, color: helpText },
  visit: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: font.bold, fontSize: 15, color: blue },
});
