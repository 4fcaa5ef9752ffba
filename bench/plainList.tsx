import { AppRegistry, ScrollView, StyleSheet, Text, View } from 'react-native';

/**
 * The app is measured beside this: a bare page that draws a plain list of 500 rows, all of them, and
 * does nothing else.
 */
const rows = Array.from({ length: 500 }, (_, index) => `Row ${index + 1}`);

const PlainList = () => (
  <ScrollView>
    {rows.map((row) => (
      <View key={row} role="article" style={styles.row}>
        <Text>{row}</Text>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ row: { height: 400, padding: 20 } });

AppRegistry.registerComponent('PlainList', () => PlainList);
AppRegistry.runApplication('PlainList', { rootTag: document.getElementById('root') });
