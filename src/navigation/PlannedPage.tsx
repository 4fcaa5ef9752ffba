import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';

/** Stands for a page that isn't built yet, and shows what it was told. */
export function PlannedPage() {
  const { name, params } = useRoute();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.title}>
        {name}
      </Text>
      <Text style={styles.params}>
        {JSON.stringify(params ?? {}, (_, value) => (typeof value === 'function' ? '…' : value), 2)}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingTop: 80, gap: 10 },
  title: { fontFamily: font.semiBold, fontSize: fontSize.veryLarge, color: colors.black },
  params: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.drawerText },
});
