import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dimension } from '../theme/designFrame';
import { Strings } from '../theme/strings';
import { AnimatedButton } from './AnimatedButton';
import { ListEmptyComponent } from './lists/ListEmptyComponent';

type FailureProps = {
  title?: string;
  tryAgain: () => void;
  /** Other ways on. */
  children?: ReactNode;
};

/** Stands in for what didn't come or can't be drawn. */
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

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: 20 },
  // As wide in a list with margins as on a whole page.
  ways: { alignSelf: 'center', width: Dimension.width - 80, maxWidth: '100%', gap: 20 },
});
