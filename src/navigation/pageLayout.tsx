import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../components/AnimatedButton';
import { ErrorBoundary } from '../components/ErrorBoundary';
import { Failure } from '../components/Failure';
import { PageFrame } from '../platform/pageFrame';
import { colors } from '../theme/colors';
import { Strings } from '../theme/strings';

type PageProps = {
  children: ReactElement;
  /** A new object whenever the page is told something else. */
  route: { key: string };
  options: { title?: string };
  navigation: { canGoBack: () => boolean; goBack: () => void };
};

/** For every navigator: a page that can't be drawn says so, and the rest of the app goes on. */
export const pageLayout = ({ children, route, options, navigation }: PageProps) => (
  <PageFrame id={route.key} title={options.title}>
    <ErrorBoundary
      of={route}
      fallback={(tryAgain) => (
        <View style={styles.page}>
          <Failure tryAgain={tryAgain}>
            {navigation.canGoBack() && (
              <AnimatedButton
                title={Strings.back}
                btnType="outlined"
                btnColor={colors.white}
                onPress={navigation.goBack}
              />
            )}
          </Failure>
        </View>
      )}
    >
      {children}
    </ErrorBoundary>
  </PageFrame>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
