import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { KeyboardAwareScrollView, KeyboardStickyView } from '../../platform/keyboard';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { useRequest } from '../../store/hooks';
import { settingsActions } from '../../store/settings';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { SettingsPages } from '../../types/routes';
import { FormField } from './FormField';
import { changePasswordValidation } from './formValidators';
import { useForm } from './useForm';

export function ChangePassword({
  navigation,
}: NativeStackScreenProps<SettingsPages, 'ChangePassword'>) {
  const ask = useRequest();
  const { bottom } = useSafeAreaInsets();
  const form = useForm(
    { oldPassword: '', newPassword: '', confirmPassword: '' },
    judge,
    async (passwords, { markSaved }) => {
      const { oldPassword, newPassword } = passwords;
      await ask(settingsActions.changePassword, { oldPassword, newPassword });
      // Another page may lie above.
      markSaved(passwords);
      showSnackbar('Password changed successfully', { duration: SNACKBAR.long });
      return navigation.goBack;
    },
  );

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <View style={styles.guidelines}>
          <View style={styles.heading}>
            <SvgImage icon="infoIcon" width={18} height={18} color={colors.secondary} />
            <Text style={styles.title}>{Strings.passGuidlines}</Text>
          </View>
          <Text style={styles.rules}>{Strings.passwordInfo}</Text>
        </View>
        <View role="form" style={styles.form}>
          <FormField
            form={form}
            name="oldPassword"
            label={Strings.oldPassword}
            kind="password"
            look="light"
            textInputProps={{ autoFocus: true }}
          />
          <FormField
            form={form}
            name="newPassword"
            label={Strings.newPassword}
            kind="newPassword"
            look="light"
          />
          <FormField
            form={form}
            name="confirmPassword"
            label={Strings.confirmPassword}
            kind="newPassword"
            look="light"
          />
        </View>
      </KeyboardAwareScrollView>
      <KeyboardStickyView
        offset={{ opened: bottom }}
        style={[styles.button, { paddingBottom: bottom + 15 }]}
      >
        <AnimatedButton
          title={Strings.changePassword}
          borderRadius={30}
          isLoading={form.isSending}
          onPress={form.submit}
        />
      </KeyboardStickyView>
    </View>
  );
}

type Passwords = Record<'oldPassword' | 'newPassword' | 'confirmPassword', string>;

/** Blanks count: a password may be made of them. */
function judge({ oldPassword, newPassword, confirmPassword }: Passwords) {
  const isRepeated = newPassword !== '' && newPassword === confirmPassword;
  const errors = {
    oldPasswordError: oldPassword ? '' : 'Please enter old password',
    newPasswordError: newPassword ? '' : 'Please enter a new password',
    confirmPasswordError: confirmPassword
      ? isRepeated
        ? ''
        : 'Password does not match'
      : 'Please enter new password to confirm',
  };
  if (!oldPassword || !isRepeated) return { ...errors, status: false };
  const { passwordError, status } = changePasswordValidation({ password: newPassword });
  return { ...errors, newPasswordError: passwordError, status };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: 20 },
  guidelines: { gap: 8, padding: 15, borderRadius: 10, backgroundColor: colors.lightBlue },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: colors.black4, fontFamily: font.semiBold, fontSize: fontSize.average },
  rules: {
    color: colors.grayBlack,
    fontFamily: font.regular,
    fontSize: fontSize.normal,
    lineHeight: 19,
  },
  form: { marginTop: 10 },
  button: { paddingHorizontal: 20, paddingTop: 10, backgroundColor: colors.white },
});
