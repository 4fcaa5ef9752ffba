/*
 * Lets a person look for a bar, pick one from the list and vote for it. The search text belongs to
 * the parent, while the id of the chosen bar is kept here. Typing drops that id, and choosing puts
 * the bar's title into the search text. The button then votes with the id, or leads a guest to the
 * sign-up page.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { useUserId } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import type { Id, VoteCandidate } from '../../types/records';
import { SearchBarAutoComplete } from './SearchBarAutoComplete';
import type { useVote } from './useVote';

/**
 * Taken from what the hook returns, so a change there shows up here as a type error.
 */
type VoteBoxProps = Pick<
  ReturnType<typeof useVote>,
  'bars' | 'isComingSoon' | 'isSearched' | 'voteFor'
> & {
  term: string;
  search: (term: string) => void;
};

/** Where a bar is looked for, chosen and voted for. */
export function VoteBox({ term, search, bars, isComingSoon, isSearched, voteFor }: VoteBoxProps) {
  const viewer = useUserId();
  // An empty id means that no bar is chosen: the list may show and the button is disabled.
  const [chosen, setChosen] = useState<Id>('');

  // Edited text may no longer name the chosen bar. If the id stayed, the vote could go to another
  // bar than the one in the field.
  const type = (text: string) => {
    setChosen('');
    search(text);
  };
  // Calls `search` itself and not `type`, which would drop the id again. The id closes the list
  // and enables the button.
  const choose = ({ _id, title }: VoteCandidate) => {
    setChosen(_id);
    search(title);
    Keyboard.dismiss();
  };

  return (
    <View style={styles.box}>
      <SearchBarAutoComplete
        value={term}
        placeholder="Choose a Bar"
        editable={!isComingSoon}
        onChangeText={type}
      />
      {bars.length > 0 && !chosen && !isComingSoon && (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
          {bars.map((bar) => (
            <Pressable key={bar._id} role="button" onPress={() => choose(bar)} style={styles.row}>
              <Text style={styles.text}>{bar.title}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
      {bars.length === 0 && term.trim() !== '' && <Text style={styles.text}>No Bars Found</Text>}
      {isSearched && (
        <AnimatedButton
          title={isComingSoon ? 'Voting opens soon' : 'Vote Now'}
          disabled={!chosen}
          btnColor={chosen ? colors.primary : colors.mediumGray}
          borderColor={chosen ? colors.primary : colors.mediumGray}
          onPress={() => (viewer ? voteFor(chosen) : openPage('SignUp', { from: 'PollBanner' }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10, padding: 12, borderRadius: 10, backgroundColor: colors.white },
  list: { maxHeight: 150, borderWidth: 1, borderRadius: 8, borderColor: colors.borderLine },
  row: { padding: 12 },
  text: { color: colors.black, fontFamily: font.regular, fontSize: fontSize.average },
});
