import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Strings } from '../theme/strings';
import { AnimatedButton } from './AnimatedButton';
import { ListEmptyComponent } from './lists/ListEmptyComponent';

type FailureProps = {
  tryAgain: () => void;
  /** Other ways on. */
  children?: ReactNode;
};

/** Stands in for what didn't come or can't be drawn. */
export const Failure = ({ tryAgain, children }: FailureProps) => (
  <View role="alert" style={styles.failure}>
    <View>
      <ListEmptyComponent title={Strings.commonStrings.somethingWentWrong} />
    </View>
    <AnimatedButton title="Try again" onPress={tryAgain} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', paddingHorizontal: 40, gap: 20 },
});
