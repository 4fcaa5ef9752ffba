import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { BackIcon } from '../../components/HeaderChrome';
import { Text } from '../../components/Text';
import { lockScreen } from '../../platform/screen';
import { useDispatch, useStore, useUserId } from '../../store/hooks';
import { setOrientationValue } from '../../store/orientation';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { ScreenProps } from '../../types/screens';
import { FullScreenMedium } from '../post/FullScreenMedium';
import { Pager } from '../post/Pager';

/** The photos and videos of a post, one at a time over the whole screen. */
export function FeedMediaFullView({ route }: ScreenProps<'FeedMediaFullView'>) {
  const { feedData, selectedMediaIndex = 0, isFanzone } = route.params;
  const media = feedData.medias ?? [];
  const [current, setCurrent] = useState(selectedMediaIndex);
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const isLandscape = useLandscape();
  const viewer = useUserId();

  return (
    <View style={styles.page}>
      <FocusAwareStatusBar
        translucent
        backgroundColor="transparent"
        barStyle="light-content"
        hidden={media[current]?.type === 'video'}
      />
      <Pager
        pages={media.length}
        width={width}
        height={height}
        firstPage={selectedMediaIndex}
        onPage={setCurrent}
        renderPage={(page) => (
          <FullScreenMedium
            medium={media[page]}
            isCurrent={page === current}
            isLandscape={isLandscape}
            viewer={viewer}
            isSharable={!isFanzone}
          />
        )}
      />
      <View style={[styles.bar, { top: top + 10 }]}>
        <BackIcon color={colors.white} />
        <Text style={styles.count}>{`${current + 1} / ${media.length}`}</Text>
      </View>
    </View>
  );
}

/** Whether a player has turned the screen. Every other page stands upright, however one gets there. */
function useLandscape() {
  const isLandscape = useStore(
    ({ orientationSreen }) => orientationSreen.orientationState === 'LANDSCAPE',
  );
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      if (!isLandscape) return;
      return () => {
        lockScreen('PORTRAIT');
        dispatch(setOrientationValue('PORTRAIT'));
      };
    }, [isLandscape, dispatch]),
  );
  return isLandscape;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  bar: {
    position: 'absolute',
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  count: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.large },
});
