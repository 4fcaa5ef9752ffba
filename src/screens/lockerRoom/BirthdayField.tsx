import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { askForDay, DayPicker, type DayPickerProps } from '../../platform/dayPicker';
import { PickedField } from '../account/FormField';
import type { Form } from '../account/useForm';
import { FIRST_BIRTHDAY, lastBirthday, turned } from './birthday';

/** A birthday. An Android phone asks for it in a window of its own, the others in a sheet. */
export function BirthdayField({ form }: { form: Form<'birthday'> }) {
  const [isOpen, setIsOpen] = useState(false);
  const picker = {
    label: 'Date of Birth',
    day: turned(form.texts.birthday) || lastBirthday(),
    earliest: FIRST_BIRTHDAY,
    latest: lastBirthday(),
    onPick: (day: string) => form.write('birthday', turned(day)),
  };
  const close = () => setIsOpen(false);

  return (
    <>
      <PickedField
        form={form}
        name="birthday"
        label="DOB"
        look="stacked"
        onPress={() => (askForDay ? askForDay(picker) : setIsOpen(true))}
      />
      <ActionSheet
        title={picker.label}
        isModalVisible={isOpen}
        closeModal={close}
        // A wheel is turned by the same movement.
        propagateSwipe
      >
        <Calendar {...picker} close={close} />
      </ActionSheet>
    </>
  );
}

/** A day counts once it is confirmed. */
function Calendar({ onPick, close, ...picker }: DayPickerProps & { close: () => void }) {
  const [day, setDay] = useState(picker.day);
  const confirm = () => {
    if (!day) return false;
    onPick(day);
    close();
  };
  return (
    <View style={styles.calendar}>
      <DayPicker {...picker} day={day} onPick={setDay} />
      <AnimatedButton title="Confirm" height={45} borderRadius={30} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { gap: 20, padding: 20 } });
