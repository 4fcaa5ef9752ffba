import { StyleSheet, View } from 'react-native';

import { HeaderBar } from '../../components/HeaderBar';
import { capitalizeFirstLetter } from '../../components/letters';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { FandomEntry } from '../../types/records';
import type { AlbumKind } from './albumKinds';

/** So many entries stand for an album that can be opened. */
export const SHOWN = 4;

type AlbumProps = {
  kind: AlbumKind;
  entries: FandomEntry[];
  onOpen: (entry: FandomEntry) => void;
  /** Asks first, and then runs what removes it. Only the owner has it. */
  onDelete?: (entry: FandomEntry, run: (action: () => Promise<void>) => void) => void;
  onAdd?: () => void;
  /** With it only the first entries show. It leads to the others. */
  onSeeAll?: () => void;
};

/** One album of a trophy room. */
export function Album({ kind, entries, onOpen, onDelete, onAdd, onSeeAll }: AlbumProps) {
  const isOwn = onDelete !== undefined;
  const shown = onSeeAll ? entries.slice(0, SHOWN) : entries;
  return (
    <View
      role="group"
      aria-label={kind.title}
      style={[styles.album, { backgroundColor: kind.tint }]}
    >
      <HeaderBar {...kind} onAdd={onAdd} />
      {entries.length === 0 && (
        <View style={styles.empty}>
          {isOwn && <Text style={styles.emptyTitle}>{kind.emptyTitle}</Text>}
          <Text style={styles.emptyText}>{isOwn ? kind.emptyDesc : '- No data found -'}</Text>
        </View>
      )}
      <View style={styles.tiles}>
        {shown.map((entry, index) => (
          <TrophyCell
            key={keyIn(entries, index)}
            entry={entry}
            onOpen={onOpen}
            onDelete={onDelete}
          />
        ))}
      </View>
      {onSeeAll && entries.length > SHOWN && (
        <Pressable
          role="button"
          aria-label={`${Strings.seeAll}: ${kind.title}`}
          onPress={onSeeAll}
          style={styles.more}
        >
          <Text style={styles.moreText}>{Strings.seeAll}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * A new entry gets its id only when the server's record takes its place. A cell that is drawn anew then
 * would lose the press that is on it, so a title tells it apart, counted from the oldest of its name.
 */
const keyIn = (entries: FandomEntry[], index: number) => {
  const { title } = entries[index];
  return `${title} ${entries.slice(index).filter((entry) => entry.title === title).length}`;
};

type TrophyCellProps = Pick<AlbumProps, 'onOpen' | 'onDelete'> & { entry: FandomEntry };

function TrophyCell({ entry, onOpen, onDelete }: TrophyCellProps) {
  const { run, isRunning } = useAsyncAction();
  const title = capitalizeFirstLetter(entry.title);
  return (
    <View style={[styles.cell, isRunning && styles.leaving]}>
      <Pressable role="button" aria-label={title || 'Open'} onPress={() => onOpen(entry)}>
        <Picture source={entry.medias?.[0]?.url ?? entry.thumbnail_url} style={styles.picture} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Pressable>
      {onDelete && entry._id !== '' && !isRunning && (
        <Pressable
          role="button"
          aria-label={`${Strings.delete}: ${title}`}
          onPress={() => onDelete(entry, run)}
          style={styles.delete}
        >
          <SvgImage icon="closeCrossFilled" width={18} height={18} color={colors.black} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  album: { marginBottom: 15, borderRadius: 10 },
  empty: { gap: 6, paddingHorizontal: 25, paddingVertical: 30 },
  emptyTitle: {
    textAlign: 'center',
    color: colors.black3,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
  },
  emptyText: {
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 5 },
  cell: { width: '50%', padding: 5 },
  leaving: { opacity: 0.4 },
  picture: {
    width: '100%',
    height: 'auto',
    aspectRatio: 1.5,
    borderRadius: 10,
    backgroundColor: colors.borderImg,
  },
  title: {
    paddingVertical: 7,
    paddingHorizontal: 2,
    color: colors.black3,
    fontFamily: font.medium,
    fontSize: fontSize.normal,
  },
  delete: { position: 'absolute', top: 11, right: 11 },
  more: { alignItems: 'center', paddingBottom: 14, paddingTop: 4 },
  moreText: { color: colors.secondary, fontFamily: font.semiBold, fontSize: fontSize.average },
});
