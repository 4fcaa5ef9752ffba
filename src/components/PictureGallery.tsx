import { useState } from 'react';
import { Modal, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from '../platform/gestures';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gallery } from 'react-native-zoom-toolkit';

import { Image } from '../platform/image';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { SvgImage } from './SvgImage';
import { Text } from './Text';

type PictureGalleryProps = { pictures: string[]; index: number; onClose: () => void };

/** Pictures to swipe through and to look at closely. Pulling one away closes them. */
export function PictureGallery({ pictures, index, onClose }: PictureGalleryProps) {
  const size = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [current, setCurrent] = useState(index);

  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.screen}>
        <Gallery
          data={pictures}
          initialIndex={index}
          onIndexChange={setCurrent}
          onVerticalPull={({ released, translateY }) => {
            if (released && Math.abs(translateY) > 100) onClose();
          }}
          renderItem={(picture) => (
            <Image source={picture} contentFit="contain" style={size} alt="Photo" />
          )}
        />
        <View style={[styles.bar, { top: top + 10 }]}>
          <Text style={styles.count}>
            {pictures.length > 1 ? `${current + 1} / ${pictures.length}` : ''}
          </Text>
          <Pressable role="button" aria-label="Close" hitSlop={10} onPress={onClose}>
            <SvgImage icon="closeCross" width={18} height={18} color={colors.white} />
          </Pressable>
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  bar: {
    position: 'absolute',
    left: 20,
    right: 20,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  count: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.average },
});
