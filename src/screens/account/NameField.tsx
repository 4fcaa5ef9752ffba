/*
 * A field that isn't typed in opens a sheet with a list of names. A choice is written into the
 * form at once, and the sheet closes a little later; the check mark and the list's starting place
 * both come from the form's text.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { CustomCheckButton } from '../../components/CheckBoxes';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { useTimeouts } from '../../components/useTimeouts';
import { DraggableList } from '../../platform/drag';
import { colors } from '../../theme/colors';
import { PickedField } from './FormField';
import type { Form } from './useForm';

type NameFieldProps<Name extends string> = {
  form: Form<Name>;
  name: Name;
  label: string;
  /**
   * `code` is the key of a row and has to be unique. The choice is kept and compared by `name`, so
   * two rows of the same name would both be checked.
   */
  rows: { name: string; code: string }[];
  onChoose?: (name: string) => void;
};

/** In milliseconds: one sees what one has chosen. */
const FILLED = 300;
/**
 * The list computes its offsets from this height and the row's style sets it, so both must use the
 * same number.
 */
const ROW = 52;

/**
 * One of many names. The sheet opens where the chosen one stands, and draws no more than one sees.
 */
export function NameField<Name extends string>({ rows, onChoose, ...field }: NameFieldProps<Name>) {
  // Taken from `field` without removing them, since `PickedField` needs both as well.
  const { form, name: fieldName } = field;
  const [isOpen, setIsOpen] = useState(false);
  const { after } = useTimeouts();
  const chosen = form.texts[fieldName];
  // Gives -1 while nothing matches, and the list then starts at row 0. A name at 10 starts it at
  // row 8, which is 8 * 52 = 416 points down.
  const position = rows.findIndex(({ name }) => name === chosen);

  const choose = (name: string) => {
    form.write(fieldName, name);
    onChoose?.(name);
    after(FILLED, () => setIsOpen(false));
  };

  return (
    <>
      <PickedField {...field} look="stacked" onPress={() => setIsOpen(true)} />
      <ActionSheet title="" isModalVisible={isOpen} closeModal={() => setIsOpen(false)}>
        <FlatList
          data={rows}
          keyExtractor={({ code }) => code}
          renderScrollComponent={(props) => <DraggableList {...props} />}
          getItemLayout={(_rows, index) => ({ length: ROW, offset: ROW * index, index })}
          // Two rows above it tell that the list begins further up.
          initialScrollIndex={Math.max(0, position - 2)}
          initialNumToRender={20}
          contentContainerStyle={styles.rows}
          renderItem={({ item: { name, code } }) => (
            <View style={styles.row}>
              <CustomCheckButton
                id={code}
                label={name}
                inactiveTextColor={colors.black}
                active={name === chosen}
                onPress={() => choose(name)}
              />
            </View>
          )}
        />
      </ActionSheet>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20 },
  row: { height: ROW, justifyContent: 'center' },
});
