import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { WebFrame } from '../../components/WebFrame';
import { openLink } from '../../platform/openLink';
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

  const open = () => {
    if (isVideo) setIsPlaying(true);
    else if (link) openLink(link);
  };

  return (
    <View style={styles.box}>
      <View style={styles.media}>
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
      </View>
      <Text numberOfLines={3} style={styles.title}>{` ${title ?? ''}`}</Text>
    </View>
  );
}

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
