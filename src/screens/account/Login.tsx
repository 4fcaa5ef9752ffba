import { useEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { handleCSRFToken } from '../../api/csrf';
import { AnimatedButton } from '../../components/AnimatedButton';
import { Text } from '../../components/Text';
import { useHiddenTicker } from '../../components/useHiddenTicker';
import { useAuth } from '../../services/auth';
import { openPage } from '../../services/navigation';
import { saveUserDetails } from '../../services/session';
import { authActions } from '../../store/auth';
import { useAsk } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';

export function Login() {
  useHiddenTicker();
  const { signIn } = useAuth();
  const ask = useAsk();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [problem, setProblem] = useState('');

  useEffect(() => void handleCSRFToken(), []);

  const logIn = async () => {
    try {
      const { data } = await ask(authActions.loginAction, {
        email: email.toLowerCase(),
        password,
        device_type: 'android',
      });
      const { token, user } = data.response;
      saveUserDetails(token, user);
      signIn(
        token.accessToken,
        user.first_time_login,
        user.status,
        user.role,
        user.official_zone_id,
      );
      openPage('Home');
    } catch (refusal) {
      setProblem((refusal as { message?: string }).message ?? '');
    }
  };

  return (
    <View style={styles.page}>
      <Text style={styles.title}>{Strings.loginToAccount}</Text>
      <TextInput
        aria-label={Strings.email}
        placeholder={Strings.email}
        value={email}
        onChangeText={setEmail}
        autoCapitalize="none"
        style={styles.field}
      />
      <TextInput
        aria-label={Strings.password}
        placeholder={Strings.password}
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        style={styles.field}
      />
      <Text style={styles.problem}>{problem}</Text>
      <AnimatedButton title={Strings.mainLogin} borderRadius={30} onPress={logIn} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 30, gap: 15 },
  title: { fontFamily: font.bold, fontSize: fontSize.ultraLarge },
  field: { height: 50, borderWidth: 1, borderColor: colors.borderColor, paddingHorizontal: 15 },
  problem: { color: colors.primary, fontFamily: font.regular },
});
