/*
 * Draws a link as a card with a picture and a title. A press either swaps the picture for a web
 * frame, when `isVideoLink` accepts the link, or hands the link to `openLink`. The swap goes one
 * way: nothing here sets `isPlaying` back, so the frame stays for as long as the card is mounted
 * with a link.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { WebFrame } from '../../components/WebFrame';
import { Box } from '../../platform/box';
import { openLink } from '../../platform/openLink';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { PlaceholderFastImage } from './PlaceholderFastImage';
import { PlayIcon } from './PlayIcon';
import { isVideoLink } from './postText';

type LinkPreviewProps = { title?: string; image?: string; link?: string };

/** What a link leads to. Videos of the one site that we know play here, everything else opens outside. */
export function LinkPreview({ title, image, link }: LinkPreviewProps) {
  const [isPlaying, setIsPlaying] = useState(false);
  const isVideo = Boolean(link && isVideoLink(link));

  // Without a link a press does nothing: `isVideo` is false then, and the second branch asks for
  // the link as well.
  const open = () => {
    if (isVideo) setIsPlaying(true);
    else if (link) openLink(link);
  };

  return (
    <Box style={styles.box}>
      <Box style={styles.media}>
        {isPlaying && link ? (
          <WebFrame url={link} title={title ?? ''} isCached={false} playsByItself />
        ) : (
          <Pressable
            role={isVideo ? 'button' : 'link'}
            aria-label={isVideo ? `Play ${title ?? ''}` : title}
            onPress={open}
          >
            <PlaceholderFastImage
              source={{ uri: image }}
              defaultSource={Images.main.placeholderNews}
              style={styles.media}
            />
            {isVideo && <PlayIcon />}
          </Pressable>
        )}
      </Box>
      <Text numberOfLines={3} style={styles.title}>{` ${title ?? ''}`}</Text>
    </Box>
  );
}

/**
 * The box and the picture in it share the height of 200, so the card keeps its size when the frame
 * takes the picture's place. Hiding the overflow cuts the picture to the round corners.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.lightGray },
  media: { width: '100%', height: 200 },
  title: {
    padding: 10,
    fontFamily: font.medium,
    fontSize: fontSize.normal,
    lineHeight: 18,
    color: colors.black3,
  },
});
