/*
 * Draws one row of a sports history, as a task to tick off or as an entry with words and photos.
 * The data decides which: whatever has a `task` becomes a checkbox, and the rest are entries.
 * Ticking sends a request and then calls `onDone`, which is expected to bring fresh data. The row
 * keeps no state of its own about being done.
 */
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { Pressable } from '../../platform/pressable';
import { useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import type { BucketListTask, FandomEntry } from '../../types/records';
import type { SportsHistorySection } from '../../types/routes';
import { MediaTile } from '../media/MediaTile';

/** Anything in a sports history. What somebody did in sports has no photos. */
export type Moment = FandomEntry | BucketListTask;

/**
 * The section matters for entries only, where it decides about the bullet in front.
 */
type MomentRowProps = {
  moment: Moment;
  section: SportsHistorySection;
  /** Only whose tasks they are can call them done. */
  onDone?: () => unknown;
};

/**
 * Checking for `task` also tells TypeScript which of the two types it has. It comes first, so a
 * task is a checkbox in any section.
 */
export const MomentRow = ({ moment, section, onDone }: MomentRowProps) =>
  'task' in moment ? (
    <Task task={moment} onDone={onDone} />
  ) : section === 'Athletics' ? (
    <View style={styles.feat}>
      <View style={styles.bullet} />
      <Entry entry={moment} />
    </View>
  ) : (
    <Entry entry={moment} />
  );

function Entry({ entry }: { entry: FandomEntry }) {
  // Entries without photos may lack `medias` altogether. Each tile gets the whole list together
  // with its own position in it.
  const photos = (entry.medias ?? []).map(({ url }) => ({ url, type: 'image' as const }));
  return (
    <View style={styles.entry}>
      <Text style={styles.title}>{entry.title}</Text>
      <Text style={styles.description}>{entry.description}</Text>
      {photos.length > 0 && (
        <View style={styles.photos}>
          {photos.map((_photo, index) => (
            <MediaTile key={index} media={photos} index={index} size={PHOTO} />
          ))}
        </View>
      )}
    </View>
  );
}

function Task({ task, onDone }: { task: BucketListTask; onDone?: () => unknown }) {
  const ask = useRequest();
  const { run, isRunning } = useAsyncAction();
  // Anything but 'No' counts as done, and a task that is done can't be pressed again: there is no
  // way back from here.
  const isDone = task.performed !== 'No';
  // While this runs the row is dimmed and disabled, so a second press can't send the request
  // twice.
  const finish = () =>
    run(async () => {
      await ask(lockerRoomActions.performBucketListTask, { task: task._id, status: true });
      // Waiting for the reload inside `run` keeps the row busy until `onDone` has finished. The
      // tick comes from the `task` passed in, so it appears with the new data and not with the
      // press. If the request fails, this line isn't reached.
      await onDone?.();
    });
  return (
    <Pressable
      role="checkbox"
      aria-label={task.task}
      aria-checked={isDone}
      disabled={isDone || isRunning || !onDone}
      onPress={finish}
      style={[styles.task, isRunning && styles.busy]}
    >
      <SvgImage icon={isDone ? 'bucketListDone' : 'bucketListNotDone'} width={18} height={18} />
      <Text style={[styles.title, styles.words, isDone ? styles.done : styles.open]}>
        {task.task}
      </Text>
    </Pressable>
  );
}

/**
 * The size of a tile. As many as fit stand side by side, and the others wrap.
 */
const PHOTO = 90;

/**
 * The bullet's negative margin pulls it 8 into the entry's padding of 20, which leaves 12 between
 * the bullet and the words.
 */
const styles = StyleSheet.create({
  feat: { flexDirection: 'row', paddingLeft: 20 },
  bullet: {
    ...disc(16),
    marginTop: 10,
    marginRight: -8,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: colors.primary,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
  entry: { flexShrink: 1, gap: 4, paddingHorizontal: 20, paddingVertical: 10 },
  title: { color: colors.black3, fontFamily: font.semiBold, fontSize: fontSize.average },
  description: {
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.normal,
    lineHeight: 19,
  },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingTop: 6 },
  task: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 20,
  },
  words: { flex: 1, minWidth: 0 },
  done: { color: colors.idleTab },
  open: { color: colors.primary },
  busy: { opacity: 0.4 },
});
