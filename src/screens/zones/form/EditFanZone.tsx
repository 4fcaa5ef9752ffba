import { ScrollView, StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../../components/AnimatedButton';
import { CardWindow } from '../../../components/sheets/CardWindow';
import { fanzoneActions } from '../../../store/fanzone';
import { useRequest } from '../../../store/hooks';
import { ODD_SIGNS } from '../../../theme/constants';
import { Strings } from '../../../theme/strings';
import type { FanZone } from '../../../types/records';
import { FormField } from '../../account/FormField';
import { zoneValidation } from '../../account/formValidators';
import { useForm } from '../../account/useForm';
import { readZone, textsOf } from './useZoneForm';
import { DescriptionField, PrivacyField } from './zoneFormParts';

type EditFanZoneProps = {
  zone: FanZone;
  isVisible: boolean;
  /** What was typed is there again the next time. */
  close: () => void;
  reopen: () => void;
  onSaved: () => void;
};

/** Changes what an official account's fan zone says of itself. */
export function EditFanZone({ zone, isVisible, close, reopen, onSaved }: EditFanZoneProps) {
  const ask = useRequest();
  const form = useForm<'privacy' | 'name' | 'description'>(
    // The one to pick comes first: "next" on the keyboard leads past it.
    textsOf(zone),
    zoneValidation,
    async (texts, { markSaved, giveUp }) => {
      const { name, privacy } = texts;
      // A zone without a description stays one.
      const description = texts.description || (zone.description === undefined ? undefined : '');
      const changes = { name, privacy: privacy as FanZone['privacy'], description };
      try {
        await ask(fanzoneActions.editFanzone, { zone_id: zone._id, ...changes });
      } catch (failure) {
        return giveUp(failure, () => {});
      }
      markSaved(texts);
      onSaved();
      return close;
    },
    {
      place: `zone ${zone._id}`,
      what: 'Your fan zone wasn’t changed.',
      reopen(_texts, back) {
        back();
        reopen();
      },
      showing: isVisible,
      readLatest: () => readZone(zone._id),
    },
  );

  return (
    <CardWindow
      isShown={isVisible}
      staysOpen
      title={Strings.fanzone.editFanzoneTitle}
      close={close}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.form}
      >
        <FormField
          form={form}
          name="name"
          look="stacked"
          label={Strings.createFanZone.zoneName}
          holds={(typed) => typed.replace(ODD_SIGNS, '')}
          textInputProps={{ autoCapitalize: 'words' }}
        />
        <PrivacyField form={form} />
        <DescriptionField form={form} />
      </ScrollView>
      <View style={styles.foot}>
        <AnimatedButton
          title={Strings.fanzone.editFanzoneButton}
          height={40}
          borderRadius={30}
          isLoading={form.isSending}
          onPress={form.submit}
        />
      </View>
    </CardWindow>
  );
}

const PADDING = 20;

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  form: { paddingHorizontal: PADDING },
  foot: { padding: PADDING, paddingTop: 15 },
});
