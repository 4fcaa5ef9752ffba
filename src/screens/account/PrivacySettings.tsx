import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPrivacySettings } from '../../api/account';
import { AnimatedButton } from '../../components/AnimatedButton';
import { Choice, type Option } from '../../components/sheets/Choice';
import { Failure } from '../../components/Failure';
import { PrivacyPicker } from '../../components/sheets/PrivacyPicker';
import { Text } from '../../components/Text';
import { SNACKBAR, showErrorMessage, showSnackbar } from '../../services/snackbar';
import { useRequest } from '../../store/hooks';
import { result } from '../../store/request';
import { settingsActions } from '../../store/settings';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { PrivacySettings as PrivacySettingsRecord } from '../../types/requests';
import { useForm } from './useForm';

type Comments = PrivacySettingsRecord['commentsnofication'];
type Area = Exclude<keyof PrivacySettingsRecord, 'commentsnofication'>;

const areas: [Area, string][] = [
  ['general', Strings.general],
  ['account', Strings.account],
  ['gallery', Strings.gallery],
  ['favourites', Strings.favorites],
  ['timeline', Strings.timeline],
  ['teammates', Strings.teammates],
  ['sportshistory', Strings.sportHistory],
];

const whoMayComment: Option<Comments>[] = [
  { value: 'All', icon: 'public' },
  { value: 'Teammates', label: 'Teammates Only', icon: 'private' },
  { value: 'None', icon: 'Confidential' },
];

/** Who may see what. Nothing is saved before "Save Changes", and nothing that wasn't loaded. */
export function PrivacySettings() {
  const ask = useRequest();
  const { bottom } = useSafeAreaInsets();
  const [record, setRecord] = useState<PrivacySettingsRecord>();
  const [isLost, setIsLost] = useState(false);

  const load = useCallback(() => {
    ask(settingsActions.getPrivacySettings).then(
      ({ result }) => setRecord(result),
      (failure) => {
        showErrorMessage(failure);
        setIsLost(true);
      },
    );
  }, [ask]);
  useEffect(load, [load]);

  const form = useForm(
    record ?? ({} as PrivacySettingsRecord),
    () => ({ status: true }),
    async (texts, { markSaved, giveUp }) => {
      const changed = texts as PrivacySettingsRecord;
      try {
        await ask(settingsActions.updatePrivacySettings, changed);
      } catch (failure) {
        return giveUp(failure, () => showSnackbar('Update failed', { duration: SNACKBAR.long }));
      }
      setRecord(changed);
      markSaved(texts);
      showSnackbar('Privacy settings have been updated successfully', { duration: SNACKBAR.long });
    },
    {
      place: 'privacy',
      what: 'Your privacy settings weren’t saved.',
      readLatest: async () => result(await getPrivacySettings()),
    },
  );
  const settings = record && (form.texts as PrivacySettingsRecord);

  /** "General" stands for all areas. */
  const choose = (chosen: Area, value: PrivacySettingsRecord[Area]) =>
    areas.forEach(([area]) => (chosen === 'general' || chosen === area) && form.write(area, value));

  const tryAgain = () => {
    setIsLost(false);
    load();
  };

  if (isLost) return <Failure tryAgain={tryAgain} />;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.rows}>
        {areas.map(([area, title]) => (
          <Setting key={area} title={title} style={styles.ruled}>
            {settings && (
              <PrivacyPicker
                {...pill}
                chosen={settings[area]}
                onChoose={(value) => choose(area, value)}
              />
            )}
          </Setting>
        ))}
        <Setting title={Strings.commentsNotification}>
          {settings && (
            <Choice
              {...pill}
              options={whoMayComment}
              chosen={settings.commentsnofication}
              onChoose={(value) => form.write('commentsnofication', value)}
            />
          )}
        </Setting>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 15 }]}>
        <AnimatedButton
          title={Strings.save}
          height={45}
          borderRadius={30}
          isLoading={form.isSending}
          onPress={() => record !== undefined && form.submit()}
        />
      </View>
    </View>
  );
}

type SettingProps = { title: string; style?: ViewStyle; children?: ReactNode };

/** Until it has been loaded, a shape holds the place of its choice. */
const Setting = ({ title, style, children }: SettingProps) => (
  <View role="group" aria-label={title} style={[styles.item, style]}>
    <Text style={styles.title}>{title}</Text>
    {children ?? <View style={styles.valueToCome} />}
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

const pill = { hasIcon: false, backgroundColor: colors.white, containerStyle: styles.value };
