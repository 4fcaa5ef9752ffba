/*
 * Shows one fixed line of text in place of a page; it takes no props and asks for no data.
 */
import { StyleSheet } from 'react-native';

import { Text } from '../../components/Text';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

/** Nothing leads here. */
export const PostDetails = () => <Text style={styles.text}>Comming Soon </Text>;

const styles = StyleSheet.create({
  text: { padding: 20, fontFamily: font.regular, fontSize: fontSize.average, color: colors.black },
});
