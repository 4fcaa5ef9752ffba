/*
 * Loads the sports when the page gains focus, lets the user tick some, and saves them before going
 * on to the teams. The request's promise tells only that loading has ended; the sports themselves
 * are read from the store. The selection lives in this component and is lost with it, so the ids
 * of the saved sports travel to the next page as a route parameter.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Failure } from '../../components/Failure';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useSelection } from '../../components/useSelection';
import { Image } from '../../platform/image';
import { Pressable } from '../../platform/pressable';
import { UNKNOWN_ERROR } from '../../services/failures';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { CANCELLED, useRequest, useStore } from '../../store/hooks';
import { onboardingActions } from '../../store/onboarding';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Sport } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { useNavigateToSetupJersey } from './OnboardingHeader';
import { OnboardingPage } from './OnboardingPage';

/** The first step: any number of sports. */
export function UserFavoriteSports({ route, navigation }: ScreenProps<'UserFavoriteSports'>) {
  // Pictures are matched to sports by position, so both lists must have the same order. A sport
  // beyond the end of the pictures gets undefined and is drawn without one.
  const { preloadedImages = [] } = route.params ?? {};
  const ask = useRequest();
  const { run, isRunning: isSaving } = useAsyncAction();
  const navigateToSetupJersey = useNavigateToSetupJersey();
  const sports = useStore(({ onboarding }) => onboarding.favSports);
  // Starts as true, so that the first render, before any request has gone out, shows the spinner
  // and not the failure.
  const [isDue, setIsDue] = useState(true);
  const { picked, isPicked, toggle } = useSelection<Sport>(({ _id }) => _id);

  // Also serves as the retry, hence the reset to true at its start. A cancelled request leaves the
  // spinner standing, since it says nothing about whether the sports can be had. The callback must
  // stay the same between renders: the focus effect runs again whenever it changes.
  const loadSports = useCallback(() => {
    setIsDue(true);
    ask(onboardingActions.fetchSports).then(
      () => setIsDue(false),
      (failure) => failure !== CANCELLED && setIsDue(false),
    );
  }, [ask]);
  // Runs on every return to the page too. Sports already in the store stay visible meanwhile,
  // because the render looks for them before it looks at isDue.
  useFocusEffect(loadSports);

  // Shows a message for either result, the server's own if there is one. Only status 1 gives a way
  // on, handed to run as "here" instead of being taken at once; any other status gives nothing,
  // and the user stays with the selection intact.
  const save = async () => {
    const { status, message } = await ask(onboardingActions.addFavourites, {
      id: picked.map(({ _id, name }) => ({ _id, name })),
      type: 'Sport',
    });
    showSnackbar(message ?? (status === 1 ? 'Added to favorites' : UNKNOWN_ERROR), {
      duration: SNACKBAR.long,
    });
    if (status !== 1) return;
    const selectedSports = picked.map(({ _id }) => _id);
    return { here: () => navigation.navigate('UserFavoriteTeams', { selectedSports }) };
  };

  // Gives false when nothing is picked, so no empty list is ever sent. Otherwise it starts the
  // saving without waiting for it; the page shows the progress through isSaving.
  const goOn = () => {
    if (picked.length === 0) {
      showSnackbar(Strings.chooseSports, { duration: SNACKBAR.long });
      return false;
    }
    run(save);
  };

  // The order of the cases matters: sports first, then waiting, then failure. A request that
  // succeeds but leaves the store without sports also ends at the failure with its retry.
  return (
    <OnboardingPage
      step={1}
      title={Strings.pickFavSports}
      isLoading={isSaving}
      onNext={goOn}
      skipPress={navigateToSetupJersey}
    >
      {sports?.length ? (
        <ScrollView contentContainerStyle={styles.list}>
          {sports.map((sport, position) => (
            <SportRow
              key={sport._id}
              name={sport.name}
              picture={preloadedImages[position]}
              isPicked={isPicked(sport)}
              onPress={() => toggle(sport)}
            />
          ))}
        </ScrollView>
      ) : isDue ? (
        <ActivityIndicator size="large" color={colors.primary} style={styles.wait} />
      ) : (
        <Failure tryAgain={loadSports} />
      )}
    </OnboardingPage>
  );
}

type SportRowProps = { name: string; picture?: string; isPicked: boolean; onPress: () => void };

function SportRow({ name, picture, isPicked, onPress }: SportRowProps) {
  // Read at the first render only. A row without a picture starts uncovered, as there is no
  // loading whose end could lift the cover.
  const [isLoading, setIsLoading] = useState(Boolean(picture));
  return (
    <Pressable
      role="checkbox"
      aria-checked={isPicked}
      aria-label={name}
      onPress={onPress}
      style={[styles.row, isPicked && styles.picked]}
    >
      <Image source={picture} style={styles.picture} onLoadEnd={() => setIsLoading(false)} alt="" />
      <Text style={styles.name}>{name}</Text>
      {isLoading ? (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={colors.primary} />
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * The cover lies over the whole row, but with pointerEvents "none" it lets taps through, so a
 * sport can be picked before its picture has come.
 */
const styles = StyleSheet.create({
  wait: { flex: 1 },
  list: { padding: 20, gap: 15 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderLine,
    backgroundColor: colors.white,
  },
  picked: { borderColor: colors.blueDark, backgroundColor: colors.lightBlue },
  picture: { width: 70, height: 70, borderRadius: 10, backgroundColor: colors.lightGray },
  name: { flex: 1, color: colors.black4, fontFamily: font.semiBold, fontSize: fontSize.medium },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
