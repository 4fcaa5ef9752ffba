import { memo, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { SearchBar } from '../../components/lists/SearchBars';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { DraggableList } from '../../platform/drag';
import { useHeightAboveKeyboard } from '../../platform/keyboard';
import { Pressable } from '../../platform/pressable';
import { getSkinTone, saveSkinTone } from '../../services/session';
import { font, fontSize } from '../../theme/fonts';
import { useOpenConversation, type Over } from '../openConversation';
import { canTakePart } from '../partner';
import { chatTheme } from '../theme';
import { allEmojis, colonsOf, emojiWith, signOf, tones, type Emoji } from './emojis';

export function EmojiPicker({ over }: { over?: Over }) {
  const { partner, showOver } = useOpenConversation();
  const isShown = over?.shows === 'pickEmoji';
  // Who is removed from a group meanwhile can't react any more.
  const isOver = isShown && !canTakePart(partner);
  useEffect(() => {
    if (isOver) showOver();
  }, [isOver, showOver]);
  const pick = (emoji: string) => {
    if (!isShown) return;
    showOver();
    over.pick(emoji);
  };
  return (
    <ActionSheet title="" isModalVisible={isShown} closeModal={() => showOver()}>
      <Emojis pick={pick} />
    </ActionSheet>
  );
}

/** What most people look for. */
const popular = ['+1', 'heart', 'joy', 'open_mouth', 'cry', 'pray', 'fire', 'tada'];

/** In points: an emoji with the room around it, and the sheet's own edges. */
const CELL = 53;
const EDGE = 8;
/** The head of the sheet and what shows of the page above it, in points. */
const ABOVE = 130;

function Emojis({ pick }: { pick: (emoji: string) => void }) {
  const { width, height } = useWindowDimensions();
  const room = useHeightAboveKeyboard();
  const columns = Math.round((width - 2 * EDGE) / CELL);
  const [typed, setTyped] = useState('');
  const words = useWords();
  const [tone, setTone] = useState<number>();
  useEffect(() => void getSkinTone().then((chosen) => setTone(chosen || undefined)), []);
  const changeTone = () => {
    const next = tones[tone ? tones.indexOf(tone) + 1 : 0];
    setTone(next);
    saveSkinTone(next);
  };

  const groups = allEmojis();
  const terms = typed.toLowerCase().split(/\s+/).filter(Boolean);
  const isMeant = ({ codes }: Emoji) => {
    const names = ` ${codes.join(' ')} ${words[codes[0]]}`.replaceAll('_', ' ');
    return terms.every((term) => names.includes(` ${term}`));
  };
  const rows: (string | Emoji[])[] =
    terms.length > 0
      ? inRows(groups.flatMap(({ emojis }) => emojis).filter(isMeant), columns)
      : [
          popular.slice(0, columns).map((code) => emojiWith(code)!),
          ...groups.flatMap(({ title, emojis }) => [title, ...inRows(emojis, columns)]),
        ];
  const list = useRef<FlatList>(null);

  return (
    <View style={{ height: Math.min(0.55 * height, room - ABOVE) }}>
      <View style={styles.head}>
        <View style={styles.search}>
          <SearchBar
            placeholder="Search emojis"
            value={typed}
            onChangeText={setTyped}
            onClear={() => setTyped('')}
          />
        </View>
        <Pressable
          role="button"
          aria-label={`Skin tone ${signOf(emojiWith('+1')!, tone)}`}
          onPress={changeTone}
          style={styles.tone}
        >
          <Text style={styles.small}>{signOf(emojiWith('+1')!, tone)}</Text>
        </Pressable>
      </View>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={(row, index) => (typeof row === 'string' ? row : String(index))}
        getItemLayout={(_, index) => ({ length: CELL, offset: CELL * index, index })}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Text role="heading" style={styles.title}>
              {item}
            </Text>
          ) : (
            <EmojiRow emojis={item} columns={columns} tone={tone} pick={pick} />
          )
        }
        renderScrollComponent={(props) => <DraggableList {...props} />}
        keyboardShouldPersistTaps="handled"
        windowSize={5}
        ListEmptyComponent={<Text style={styles.nothing}>No emoji found</Text>}
      />
      {terms.length === 0 && (
        <View style={styles.groups}>
          {groups.map(({ title, emojis: [first] }) => (
            <Pressable
              key={title}
              role="button"
              aria-label={title}
              onPress={() =>
                list.current?.scrollToIndex({ index: rows.indexOf(title), animated: false })
              }
            >
              <Text style={styles.small}>{first.sign}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/** What else people call each emoji. It comes with the first picker; until then their codes do. */
function useWords() {
  const [words, setWords] = useState<Partial<Record<string, string>>>({});
  useEffect(() => {
    import('./emojiWords.json').then(
      (file) => setWords(file.default),
      () => {},
    );
  }, []);
  return words;
}

const inRows = (emojis: Emoji[], columns: number) =>
  Array.from({ length: Math.ceil(emojis.length / columns) }, (_, row) =>
    emojis.slice(row * columns, (row + 1) * columns),
  );

type EmojiRowProps = {
  emojis: Emoji[];
  columns: number;
  tone?: number;
  pick: (emoji: string) => void;
};

const EmojiRow = memo(function EmojiRow({ emojis, columns, tone, pick }: EmojiRowProps) {
  return (
    <Box style={styles.row}>
      {emojis.map((emoji) => (
        <Pressable
          key={emoji.codes[0]}
          role="button"
          onPress={() => pick(colonsOf(emoji, tone))}
          style={[styles.cell, { width: `${100 / columns}%` }]}
        >
          <Text style={styles.emoji}>{signOf(emoji, tone)}</Text>
        </Pressable>
      ))}
    </Box>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', height: 40, paddingLeft: 16, paddingRight: EDGE },
  search: { flex: 1 },
  row: { flexDirection: 'row', height: CELL, paddingHorizontal: EDGE },
  tone: { width: CELL, alignItems: 'center', justifyContent: 'center' },
  cell: { height: CELL, alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 35, lineHeight: 42 },
  small: { fontSize: 22 },
  title: {
    height: CELL,
    paddingTop: 28,
    paddingHorizontal: 16,
    fontFamily: font.medium,
    fontSize: fontSize.small,
    color: chatTheme.color.helpText,
  },
  groups: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: chatTheme.borderColor.primary,
  },
  nothing: { marginTop: 40, textAlign: 'center', color: chatTheme.color.helpText },
});
