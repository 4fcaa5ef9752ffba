/*
 * Draws a pill whose words and colour follow from a person's relation flags. `useStanding` picks
 * one entry of the caller's `words`; an entry with a `colour` fills the pill and its border and
 * turns text and icon white, while one without keeps the look of `ButtonOutlined`.
 */
import { StyleSheet } from 'react-native';

import { ButtonOutlined } from '../../components/Buttons';
import { useStanding } from '../../store/relations';
import { colors } from '../../theme/colors';
import type { RelationFlags, UserRow } from '../../types/records';

export type RelationWord = {
  /**
   * Left out in the entry for somebody to whom no other entry applies.
   */
  flag?: keyof RelationFlags;
  title: string;
  /** Fills the button. */
  colour?: string;
};

type RelationButtonProps = { person: UserRow; words: RelationWord[]; onPress: () => void };

/** Says how somebody stands to the viewer, and opens the sheet in which that can change. */
export function RelationButton({ person, words, onPress }: RelationButtonProps) {
  const { title, colour } = useStanding(person, words);
  return (
    <ButtonOutlined
      title={title}
      onPress={onPress}
      iconColor={colour && colors.white}
      textStyle={colour ? { color: colors.white } : undefined}
      containerStyle={[
        styles.pill,
        colour ? { backgroundColor: colour, borderColor: colour } : undefined,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  pill: { minWidth: 90, height: 30, paddingHorizontal: 10, borderRadius: 15 },
});
