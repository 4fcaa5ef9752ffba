import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { DropDownIconButton } from '../../components/Buttons';
import { Failure } from '../../components/Failure';
import { PrivacyPicker } from '../../components/PrivacyPicker';
import { Text } from '../../components/Text';
import { SNACKBAR, sayWhy, showSnackbar } from '../../services/snackbar';
import { useAsk } from '../../store/hooks';
import { settingsActions } from '../../store/settings';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { PrivacySettings as PrivacySettingsRecord } from '../../types/requests';

type Key = keyof PrivacySettingsRecord;

const rows: [Key, string][] = [
  ['general', Strings.general],
  ['account', Strings.account],
  ['gallery', Strings.gallery],
  ['favourites', Strings.favorites],
  ['timeline', Strings.timeline],
  ['teammates', Strings.teammates],
  ['sportshistory', Strings.sportHistory],
  ['commentsnofication', Strings.commentsNotification],
];

/** "General" stands for all areas. */
function withChoice(record: PrivacySettingsRecord, key: Key, value: string) {
  const changed = key === 'general' ? rows.slice(0, -1).map(([area]) => area) : [key];
  return { ...record, ...Object.fromEntries(changed.map((area) => [area, value])) };
}

/** Who may see what. Nothing is saved before "Save Changes", and nothing that wasn't loaded. */
export function PrivacySettings() {
  const ask = useAsk();
  const { bottom } = useSafeAreaInsets();
  const [record, setRecord] = useState<PrivacySettingsRecord>();
  const [isLost, setIsLost] = useState(false);
  const [picking, setPicking] = useState<Key>();
  const [isSaving, setIsSaving] = useState(false);

  const load = useCallback(() => {
    ask(settingsActions.getPrivacySettings).then(
      (data) => (data?.result ? setRecord(data.result) : setIsLost(true)),
      (failure) => {
        sayWhy(failure);
        setIsLost(true);
      },
    );
  }, [ask]);
  useEffect(load, [load]);

  const choose = (value: string) => {
    if (record && picking) setRecord(withChoice(record, picking, value));
    setPicking(undefined);
  };

  const tryAgain = () => {
    setIsLost(false);
    load();
  };

  const save = async () => {
    if (!record) return;
    setIsSaving(true);
    const outcome = await ask(settingsActions.updatePrivacySettings, record).then(
      () => 'Privacy settings have been updated successfully',
      () => 'Update failed',
    );
    setIsSaving(false);
    showSnackbar(outcome, { duration: SNACKBAR.long });
  };

  const picker = { closePicker: () => setPicking(undefined), onSelect: choose };
  const isAboutComments = picking === 'commentsnofication';

  if (isLost) return <Failure tryAgain={tryAgain} />;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.rows}>
        {rows.map(([privacyKey, title]) => (
          <PrivacyItem
            key={privacyKey}
            title={title}
            data={record?.[privacyKey]}
            onSelect={() => setPicking(privacyKey)}
            borderBottom={privacyKey !== 'commentsnofication'}
          />
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 15 }]}>
        <AnimatedButton
          title={Strings.save}
          height={45}
          borderRadius={30}
          isLoading={isSaving}
          onPress={save}
        />
      </View>
      <PrivacyPicker
        {...picker}
        showPicker={picking !== undefined && !isAboutComments}
        selectedValue={picking && record?.[picking]}
      />
      <PrivacyPicker
        {...picker}
        commentPicker
        showPicker={isAboutComments}
        selectedValue={record?.commentsnofication}
      />
    </View>
  );
}

type PrivacyItemProps = {
  title: string;
  data?: string;
  onSelect: () => void;
  borderBottom: boolean;
};

const PrivacyItem = ({ title, data, onSelect, borderBottom }: PrivacyItemProps) => (
  <View role="group" aria-label={title} style={[styles.item, borderBottom && styles.ruled]}>
    <Text style={styles.title}>{title}</Text>
    {data === undefined ? (
      <View style={styles.valueToCome} />
    ) : (
      <DropDownIconButton
        title={data}
        hasIcon={false}
        backgroundColor={colors.white}
        containerStyle={styles.value}
        onPress={onSelect}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingHorizontal: 20 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 62,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.lightBlue },
  title: { color: colors.black4, fontFamily: font.medium, fontSize: fontSize.average },
  value: { minWidth: 110, borderWidth: 1, borderColor: colors.borderLine },
  valueToCome: { width: 110, height: 37, borderRadius: 30, backgroundColor: colors.lightestGray },
  footer: { paddingHorizontal: 20, paddingTop: 10 },
});
