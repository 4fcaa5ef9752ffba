import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BetaAlertView, type BetaAlertHandle } from '../../components/sheets/BetaAlertView';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { Pressable } from '../../platform/pressable';
import { useAuth } from '../../services/auth';
import { setAccountStatus } from '../../services/session';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { authActions } from '../../store/auth';
import { useRequest } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { SettingsPages } from '../../types/routes';

type SettingsMenuItem = {
  title: string;
  icon: IconName;
  iconColor?: string;
  color?: string;
} & ({ screen: keyof SettingsPages } | { action: keyof typeof accountActions });

/** What a person can do to the whole account. Either ends the session. */
const accountActions = {
  deactivate: {
    request: authActions.deactivateAccount,
    question: Strings.deactivateAccountAlert,
    explanation: Strings.deactivateAccountsub,
    icon: 'deactivateAccount',
    yes: 'Yes, Deactivate',
    done: 'Your account is deactivated',
  },
  delete: {
    request: authActions.deleteAccount,
    question: Strings.deleteAccountQuestion,
    explanation: Strings.deleteAccountDescription,
    icon: 'deleteAccount',
    yes: 'Yes, Delete',
    done: 'Your account is deleted',
  },
} as const;

const menu: { title: string; data: SettingsMenuItem[] }[] = [
  {
    title: 'Account Management',
    data: [
      { title: Strings.editProfile, icon: 'editProfile', screen: 'EditProfile' },
      { title: Strings.changePassword, icon: 'changePassword', screen: 'ChangePassword' },
    ],
  },
  {
    title: 'Privacy and Security',
    data: [
      { title: Strings.privacySettings, icon: 'privacySettings', screen: 'PrivacySettings' },
      { title: Strings.blockedUser, icon: 'blockPost', iconColor: 'black', screen: 'BlockedUser' },
    ],
  },
  {
    title: 'Account Actions',
    data: [
      { title: Strings.deactivateAccount, icon: 'deactivateAccount', action: 'deactivate' },
      { title: Strings.deleteAccount, icon: 'trashIcon', color: colors.chatRed, action: 'delete' },
    ],
  },
];

export function Settings({ navigation }: NativeStackScreenProps<SettingsPages, 'Settings'>) {
  const { signOut } = useAuth();
  const ask = useRequest();
  const { run } = useAsyncAction();
  const confirmation = useRef<BetaAlertHandle>(null);
  const outcome = useRef<BetaAlertHandle>(null);

  const endAccount = (action: keyof typeof accountActions) =>
    run(async () => {
      const { request, done } = accountActions[action];
      const { status, message = done } = await ask(request, {});
      if (status !== 1) return;
      // If the app ends before "OK", it knows at its next start.
      if (action === 'deactivate') setAccountStatus(0);
      const leave = () => signOut(['HomePlate']);
      return {
        here: () =>
          outcome.current?.setValues('success', 'Success', message, [
            { title: 'OK', onPress: leave },
          ]),
        // The server refuses the account from now on, whatever page is open.
        elsewhere() {
          showSnackbar(message, { duration: SNACKBAR.long });
          leave();
        },
      };
    });

  const confirm = (action: keyof typeof accountActions) => {
    const { question, explanation, icon, yes } = accountActions[action];
    confirmation.current?.setValues(
      'lightRed',
      question,
      explanation,
      [
        { title: 'No, Cancel', textColor: colors.secondary, borderColor: colors.secondary },
        {
          title: yes,
          backgroundColor: colors.primary,
          borderColor: colors.primary,
          textColor: colors.white,
          onPress: () => endAccount(action),
        },
      ],
      icon,
    );
  };

  const select = (item: SettingsMenuItem) =>
    'screen' in item ? navigation.navigate(item.screen) : confirm(item.action);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {menu.map(({ title, data }) => (
        <View key={title}>
          <Text role="heading" style={styles.section}>
            {title}
          </Text>
          {data.map((item) => (
            <SettingsItem key={item.title} data={item} onSelect={select} />
          ))}
        </View>
      ))}
      <BetaAlertView
        ref={confirmation}
        svgSize={24}
        titleStyle={styles.question}
        descriptionStyle={styles.explanation}
      />
      <BetaAlertView ref={outcome} />
    </ScrollView>
  );
}

type SettingsItemProps = { data: SettingsMenuItem; onSelect: (item: SettingsMenuItem) => void };

const SettingsItem = ({ data, onSelect }: SettingsItemProps) => (
  <Pressable role="button" onPress={() => onSelect(data)} style={styles.item}>
    <SvgImage icon={data.icon} width={20} height={21} color={data.iconColor ?? 'white'} />
    <Text style={[styles.title, { color: data.color ?? colors.black4 }]}>{data.title}</Text>
    <SvgImage icon="rightArrow" width={10} height={12} />
  </Pressable>
);

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  section: {
    marginHorizontal: 20,
    marginTop: 25,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderLine,
    color: colors.black4,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    minHeight: 52,
    paddingHorizontal: 20,
  },
  title: { flex: 1, fontFamily: font.medium, fontSize: fontSize.average },
  question: { fontSize: fontSize.medium },
  explanation: { fontSize: fontSize.normal },
});
