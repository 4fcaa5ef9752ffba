/*
 * Shows a line of text and a bar for the upload that the store's postCard describes. It only reads
 * that state, and draws itself anew as the numbers change.
 */
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useStore } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

/** How far the photos and videos of a new post have got, while the person goes on reading. */
export function PostUploadProgressView({ message }: { message?: string }) {
  const progress = useStore(({ postCard }) => postCard.uploadProgress);
  const item = useStore(({ postCard }) => postCard.uploadingItemNumber);
  const count = useStore(({ postCard }) => postCard.totalMediaCount);
  // Both conditions are needed, because progress alone doesn't tell that the last item has been
  // reached: at 0.95, item 2 of 3 still reads "Uploading 2/3", and item 3 of 3 reads "Finishing
  // upload...". A message from the caller replaces either text.
  const isAlmostDone = progress > 0.9 && item === count;
  return (
    <View role="status" style={styles.strip}>
      <View style={styles.row}>
        <SvgImage icon="galleryBlue" width={20} height={20} color={colors.lightBlue} />
        <Text style={styles.text}>
          {message ?? (isAlmostDone ? 'Finishing upload...' : `Uploading ${item}/${count}`)}
        </Text>
      </View>
      <View style={styles.bar}>
        <View style={[styles.done, { width: `${Math.max(0, progress) * 100}%` }]} />
      </View>
    </View>
  );
}

/**
 * The width of the done part comes from progress as a fraction, so 0.45 fills 45% of the bar, and
 * a negative value counts as 0.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: colors.lightBlue },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  text: { color: colors.drawerText, fontFamily: font.medium, fontSize: fontSize.small },
  bar: { height: 3, backgroundColor: colors.dotLightBlue },
  done: { height: 3, backgroundColor: colors.secondary },
});
