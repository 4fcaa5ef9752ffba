import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../theme/colors';
import { Dimension } from '../theme/designFrame';
import { font, fontSize } from '../theme/fonts';
import { Strings } from '../theme/strings';
import { AnimatedButton } from './AnimatedButton';
import { ListEmptyComponent } from './lists/ListEmptyComponent';
import { Text } from './Text';

type FailureProps = {
  title?: string;
  tryAgain: () => void;
  /** More buttons. */
  children?: ReactNode;
};

/** In place of content that is missing or broken. */
export const Failure = ({
  title = Strings.commonStrings.somethingWentWrong,
  tryAgain,
  children,
}: FailureProps) => (
  <View role="alert" style={styles.failure}>
    <View>
      <ListEmptyComponent title={title} />
    </View>
    <View style={styles.ways}>
      <AnimatedButton title="Try again" onPress={tryAgain} />
      {children}
    </View>
  </View>
);

/**
 * Over the lower end of a list that has more above its rows: below that, the button would lie under the edge
 * of the screen. It stays above whatever covers that edge.
 */
export function FailureInReach({ tryAgain }: Pick<FailureProps, 'tryAgain'>) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const view = useRef<View>(null);
  const [below, setBelow] = useState(0);
  useEffect(() => {
    view.current?.measureInWindow((_left, top, _width, own) => setBelow(height - top - own));
  }, [height, bottom]);
  return (
    <View
      ref={view}
      role="alert"
      style={[styles.inReach, { paddingBottom: 15 + Math.max(0, bottom - below) }]}
    >
      <View style={styles.card}>
        <Text style={styles.words}>{Strings.commonStrings.somethingWentWrong}</Text>
        <AnimatedButton title="Try again" height={44} onPress={tryAgain} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: 20 },
  // As wide in a list with margins as on a whole page.
  ways: { alignSelf: 'center', width: Dimension.width - 80, maxWidth: '100%', gap: 20 },
  inReach: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // There is room beside it for the "+".
  card: {
    width: 176,
    gap: 10,
    padding: 10,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  words: {
    textAlign: 'center',
    color: colors.nameColor,
    fontFamily: font.semiBold,
    fontSize: fontSize.normal,
  },
});
