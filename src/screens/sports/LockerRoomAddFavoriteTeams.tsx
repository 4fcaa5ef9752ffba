import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AnimatedButton, blueOutline } from '../../components/AnimatedButton';
import { Layer } from '../../components/Layer';
import { SearchBar } from '../../components/lists/SearchBars';
import { PickingPage } from '../../components/PickingPage';
import { Text } from '../../components/Text';
import { useAsyncAction } from '../../components/useAsyncAction';
import { useSelection, type Selection } from '../../components/useSelection';
import { useThrottledPress } from '../../components/useThrottledPress';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { Id, Sport } from '../../types/records';
import type { ScreenProps } from '../../types/screens';
import { AccountPicture } from './AccountPicture';
import {
  Found,
  LeagueStep,
  PlayerStep,
  SportStep,
  TeamStep,
  shownOf,
  usePickedLeagues,
} from './favouriteSteps';
import type { Account } from './PickGrid';
import { done, useAddFavourites } from './useFavourite';

const kinds = {
  team: {
    title: Strings.addFavTeams,
    caption: `${Strings.selectFavTeamCaption}teams`,
    searchFor: Strings.searchForTeams,
  },
  celebrity: {
    title: Strings.addFavPlayer,
    caption: `${Strings.selectFavTeamCaption}players`,
    searchFor: Strings.searchForPlayers,
  },
};

const idOf = ({ _id }: { _id: Id }) => _id;

/** Leads from sports and leagues to teams, and on to players. A search finds them without the way. */
export function LockerRoomAddFavoriteTeams({
  route,
  navigation,
}: ScreenProps<'LockerRoomAddFavoriteTeams'>) {
  const role = route.params.isAddingFavTeam ? 'team' : 'celebrity';
  const kind = kinds[role];
  const addFavourites = useAddFavourites();
  const { run, isRunning: isAdding } = useAsyncAction();
  const [typed, setTyped] = useState('');
  const isSearching = typed.length > 2;

  const [held, setHeld] = useState<Id[]>([]);
  const sports = useSelection<Sport>(idOf);
  const leagues = usePickedLeagues();
  // On the way to players, those of a league that was given up are out of sight.
  const teams = shownOf(
    useSelection<Account>(idOf),
    ({ sportsdata_league }) =>
      role === 'team' || leagues.leagues.picked.some(({ league }) => league === sportsdata_league),
  );
  const players = useSelection<Account>(idOf);
  const wanted = role === 'team' ? teams : players;
  const latest = useRef(wanted.picked);
  useEffect(() => void (latest.current = wanted.picked));

  // Until a list has come there is nothing to pick, and what was picked before may have gone.
  const [isWaiting, setIsWaiting] = useState(false);

  const steps = [
    {
      view: <SportStep onWait={setIsWaiting} picks={sports} onHeld={setHeld} />,
      count: sports.picked.length,
      missing: Strings.selectSportWarning,
    },
    {
      view: <LeagueStep onWait={setIsWaiting} sports={sports.picked} picks={leagues} />,
      count: leagues.leagues.picked.length,
      missing: Strings.selectLeagueWarning,
    },
    {
      // On the way to players a favourite team is as good as any.
      view: (
        <TeamStep
          onWait={setIsWaiting}
          from={leagues}
          picks={teams}
          held={role === 'team' ? held : undefined}
        />
      ),
      count: teams.picked.length,
      missing: Strings.chooseTeams,
    },
    {
      view: <PlayerStep onWait={setIsWaiting} from={teams.picked} picks={players} held={held} />,
      count: players.picked.length,
      missing: Strings.choosePlayer,
    },
  ].slice(0, role === 'team' ? 3 : 4);

  const [step, setStep] = useState(0);
  const last = steps.length - 1;

  // The phone's own way back leads from step to step, too.
  const isLeaving = useRef(false);
  usePreventRemove(step > 0, ({ data: { action } }) => {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (isBack && !isLeaving.current) setStep(step - 1);
    else navigation.dispatch(action);
  });
  const leave = () => {
    isLeaving.current = true;
    navigation.goBack();
  };

  const goOn = () => {
    // Whoever searches adds what was found, however far the way has led.
    const { count, missing } = steps[typed ? last : step];
    if (isWaiting && (count === 0 || !typed)) return false;
    if (count === 0) {
      showSnackbar(missing, { duration: SNACKBAR.long });
      return false;
    }
    if (!typed && step < last) return setStep(step + 1);
    run(async () => {
      const { message = done.add } = await addFavourites(role, wanted.picked);
      showSnackbar(message, { duration: SNACKBAR.long });
      // What was picked meanwhile waits for the next press.
      const isNew = (account: Account) => !wanted.picked.includes(account);
      return () => (latest.current.some(isNew) ? wanted.keep(isNew) : leave());
    });
  };

  // The list of teams may no longer hold one whose players are about to be shown.
  const inSight = step === 2 && !isSearching ? teams : wanted;
  return (
    <PickingPage
      header={
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {kind.title}
          </Text>
          <Text style={styles.caption}>{kind.caption}</Text>
        </View>
      }
      picked={inSight.picked.length > 0 && <Picked {...inSight} />}
      footer={
        <BackAndNext
          // Whoever has picked something since the last press means the next one.
          key={steps.map(({ count }) => count).join()}
          step={step}
          next={step === last ? Strings.add : Strings.next}
          isBusy={isAdding}
          onBack={navigation.goBack}
          onNext={goOn}
        />
      }
    >
      <View style={styles.search}>
        <SearchBar
          placeholder={kind.searchFor}
          value={typed}
          onChangeText={setTyped}
          onClear={() => setTyped('')}
        />
      </View>
      <View style={styles.steps}>
        {steps.slice(0, step + 1).map(({ view }, index) => (
          <Layer key={index} isInFront={index === step && !isSearching}>
            {view}
          </Layer>
        ))}
        {isSearching && (
          <Layer isInFront>
            <Found onWait={setIsWaiting} role={role} keyword={typed} picks={wanted} held={held} />
          </Layer>
        )}
      </View>
    </PickingPage>
  );
}

type BackAndNextProps = {
  step: number;
  next: string;
  isBusy: boolean;
  onBack: () => void;
  onNext: () => unknown;
};

/** Two taps within this time are one, in milliseconds. */
const DOUBLE_TAP = 500;

/** A double tap leads one step on, or back, and not two. */
function BackAndNext({ step, next, isBusy, onBack, onNext }: BackAndNextProps) {
  const press = useThrottledPress((take: () => unknown) => take(), DOUBLE_TAP, isBusy);
  return (
    // With buttons of its own a step needn't wait for the long pause that they take after a press.
    <View key={step} style={styles.buttons}>
      <View style={styles.button}>
        <AnimatedButton
          title={Strings.back}
          {...blueOutline}
          borderRadius={30}
          onPress={() => press(onBack)}
        />
      </View>
      <View style={styles.button}>
        <AnimatedButton
          title={next}
          borderRadius={30}
          isLoading={isBusy}
          onPress={() => press(onNext)}
        />
      </View>
    </View>
  );
}

/** All that has been picked, wherever it was found. */
const Picked = ({ picked, toggle }: Selection<Account>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.wanted}
  >
    {picked.map((account) => (
      <AccountPicture
        key={account._id}
        account={account}
        size={40}
        onClose={() => toggle(account)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  header: { marginHorizontal: 20, marginTop: 10, gap: 4 },
  title: { color: colors.black4, fontFamily: font.bold, fontSize: fontSize.ultraLarge },
  caption: { color: colors.pickerLabel, fontFamily: font.regular, fontSize: fontSize.average },
  search: { marginHorizontal: 20, marginTop: 12 },
  steps: { flex: 1, marginTop: 10 },
  wanted: { gap: 12, paddingBottom: 12, paddingTop: 4 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
