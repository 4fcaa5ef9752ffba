import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../components/AnimatedButton';
import { SvgImage } from '../components/SvgImage';
import { Text } from '../components/Text';
import { Pressable } from '../platform/pressable';
import { useAuth } from '../services/auth';
import { readSession, setAccountStatus } from '../services/session';
import { authActions } from '../store/auth';
import { useRequest } from '../store/hooks';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { Strings } from '../theme/strings';

/** All that a deactivated account sees. */
export function InactiveScreen() {
  const { signIn, signOut } = useAuth();
  const ask = useRequest();
  const [isBusy, setIsBusy] = useState(false);
  const { top } = useSafeAreaInsets();

  const reactivate = async () => {
    setIsBusy(true);
    const reply = await ask(authActions.reactivateAccount, {}).catch(() => undefined);
    setIsBusy(false);
    if (reply?.status !== 1) return;
    setAccountStatus(1);
    signIn({ ...(await readSession()), initialLogin: 0, accountStatus: 1 });
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Pressable role="button" aria-label="Back" onPress={() => signOut()} style={styles.back}>
        <SvgImage icon="back" width={25} height={15} color="black" />
      </Pressable>
      <View style={styles.content}>
        <Text style={styles.notice}>Your Account was deactivated.</Text>
        <AnimatedButton title={Strings.reactivateAccount} isLoading={isBusy} onPress={reactivate} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  back: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1, justifyContent: 'center', gap: 30, paddingHorizontal: 30 },
  notice: {
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.medium,
    color: colors.black,
  },
});
