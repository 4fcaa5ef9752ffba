import {
  createContext,
  use,
  useEffect,
  useId,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  View,
  type TextInput as Input,
  type TextInputProps,
} from 'react-native';

import { Avatar } from '../../components/Avatar';
import { DoneBar } from '../../components/DoneBar';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { useHeightAboveKeyboard } from '../../platform/keyboard';
import { isOffline } from '../../platform/network';
import { Pressable } from '../../platform/pressable';
import { showErrorMessage } from '../../services/snackbar';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { MentionTag, UserRow } from '../../types/records';
import { emptyDraft, mention, retype, soughtIn, type Draft } from './mentions';

/**
 * A page that scrolls shows them right above its bar: there they are in sight, however long the text
 * is. Elsewhere they stand above the field.
 */
export const PeopleAboveBar = createContext<((people: ReactNode) => void) | undefined>(undefined);

/** Where the keyboard leaves no more than that, two people would cover the field. In points. */
const LITTLE_ROOM = 350;

type MentionFieldProps = Pick<TextInputProps, 'autoFocus' | 'multiline' | 'readOnly' | 'style'> & {
  placeholder: string;
  /** What has been written so far. The page may put another text in its place, as one that comes back. */
  written?: Pick<Draft, 'text' | 'tags'>;
  /** So many people are sought at a time. */
  perPage?: number;
  /** The tags go to the server beside the text, which must stay as it is: they count its units. */
  onChange: (text: string, tags: MentionTag[]) => void;
};

/**
 * A field for texts that name people: after an "@" it offers those whom the word may mean.
 * It keeps its text itself; another `key` empties it.
 */
export function MentionField({
  placeholder,
  written,
  perPage = 10,
  onChange,
  style,
  ...look
}: MentionFieldProps) {
  const input = useRef<Input>(null);
  const doneBar = useId();
  const [draft, setDraft] = useState<Draft>(written ?? emptyDraft);
  if (written && written.text !== draft.text) setDraft(written);
  const sought = soughtIn(draft);
  const { people, isSearching } = usePeopleNamed(sought, perPage);

  const change = (next: Draft) => {
    setDraft(next);
    onChange(next.text, next.tags);
  };
  const choose = (person: UserRow) => {
    change(mention(draft, person));
    input.current?.focus();
  };

  // Given once, when the text has become another than was typed. From then on the caret is the writer's.
  const selection = useMemo(
    () => (draft.caret === undefined ? undefined : { start: draft.caret, end: draft.caret }),
    [draft],
  );
  const letCaretGo = () => selection && setDraft((now) => ({ ...now, caret: undefined }));

  const showAboveBar = use(PeopleAboveBar);
  const isTight = useHeightAboveKeyboard() < LITTLE_ROOM;
  const offer = sought && (people.length > 0 || isSearching) && (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.people, isTight && styles.one, showAboveBar && styles.line]}
    >
      {people.map((person) => (
        <Person key={person._id} person={person} onPress={() => choose(person)} />
      ))}
      {people.length === 0 && (
        <ActivityIndicator aria-label="Loading" color={colors.primary} style={styles.wait} />
      )}
    </ScrollView>
  );
  useEffect(() => showAboveBar?.(offer));

  return (
    <View>
      {!showAboveBar && offer}
      <TextInput
        ref={input}
        multiline
        maxLength={1000}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.idleTab}
        value={draft.text}
        onChangeText={(text) => change(retype(draft, text))}
        // On a page that scrolls it grows.
        scrollEnabled={!showAboveBar}
        selection={selection}
        onSelectionChange={letCaretGo}
        inputAccessoryViewID={look.multiline === false ? undefined : doneBar}
        style={[styles.input, growing, style]}
        {...look}
      />
      {look.multiline !== false && <DoneBar id={doneBar} />}
    </View>
  );
}

/** Whom a word with an "@" may mean. Those found before stay until the next ones are there. */
function usePeopleNamed(sought: string | undefined, perPage: number) {
  const ask = useRequest();
  const user = useUserId();
  const [found, setFound] = useState<{ sought?: string; people: UserRow[] }>({ people: [] });

  useEffect(() => {
    if (!sought || !user) return;
    ask(lockerRoomActions.searchUserTeammates, {
      keyword: sought,
      page: 1,
      perPage,
      user,
    }).then(
      (people) => setFound({ sought, people: people.filter((person) => person.display_name) }),
      async (failure) => {
        setFound(({ people }) => ({ sought, people }));
        // Without a network, that is said already.
        if (!(await isOffline())) showErrorMessage(failure);
      },
    );
  }, [ask, sought, user, perPage]);

  const word = sought?.slice(1).toLowerCase() ?? '';
  const named = found.people.filter((person) => person.display_name.toLowerCase().includes(word));
  return {
    // The server also finds people by their other names.
    people: named.length > 0 ? named : found.people,
    // Guests find nobody.
    isSearching: user !== '' && found.sought !== sought,
  };
}

const Person = ({ person, onPress }: { person: UserRow; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={`@${person.display_name}`}
    onPress={onPress}
    style={styles.person}
  >
    <Avatar size="small" title={person.display_name} source={{ uri: person.picture }} />
    <Text numberOfLines={1} style={styles.name}>
      @{person.display_name}
    </Text>
  </Pressable>
);

/** A phone lets a field grow with its text, a browser must be told. */
const growing = { fieldSizing: 'content' } as object;

const styles = StyleSheet.create({
  people: { flexGrow: 0, maxHeight: 100, backgroundColor: colors.white },
  one: { maxHeight: 50 },
  line: { borderTopWidth: 1, borderTopColor: colors.lightGray },
  wait: { margin: 10 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 50,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(0, 0, 0, 0.05)',
  },
  name: { flex: 1, color: colors.black, fontFamily: font.regular, fontSize: fontSize.small },
  input: {
    minHeight: 40,
    marginVertical: 5,
    paddingVertical: 10,
    paddingHorizontal: 20,
    textAlignVertical: 'top',
    color: colors.black,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
