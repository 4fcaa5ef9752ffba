/*
 * Shows one person in a sheet with the steps open to the viewer, in one section for teammates and
 * one for favourites. Each section gets the entry that fits the person from `useStanding` and
 * passes it through `useOffer`, which holds it still while a step runs. The request of a pressed
 * button goes through `onTake`, which resolves to `close` once the step has succeeded. A refused
 * step leaves the sheet open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RowButton } from '../../components/RowButton';
import { ActionSheet } from '../../components/sheets/ActionSheet';
import { useLastDefined } from '../../components/sheets/useLastDefined';
import { Avatar } from '../../components/Avatar';
import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useStanding } from '../../store/relations';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { RelationFlags, UserRow } from '../../types/records';
import { useFavouriteStep } from '../sports/useFavourite';
import { StepButtons, type StepButton } from './StepButtons';

/**
 * `steps` stand side by side in the order given here. The relation without a `flag` is the one for
 * people to whom no other applies.
 */
type Relation = { flag?: keyof RelationFlags; hint: string; steps: StepButton[] };

/** How somebody may stand to the viewer, and what can be done about it. */
const relations: Relation[] = [
  {
    flag: 'is_teammate_request_received',
    hint: Strings.addTeammateInstruction,
    steps: [
      { step: 'reject', title: Strings.rejectRequest },
      { step: 'accept', title: Strings.acceptRequest, isFilled: true },
    ],
  },
  {
    flag: 'is_teammate',
    hint: 'Remove Teammate',
    steps: [{ step: 'remove', title: 'Remove', isFilled: true }],
  },
  {
    flag: 'is_teammate_request_sent',
    hint: Strings.teammateInstruction,
    steps: [{ step: 'cancel', title: 'Cancel Request', isFilled: true }],
  },
  {
    hint: Strings.teammateInstruction,
    steps: [{ step: 'add', title: Strings.addTeammate, isFilled: true }],
  },
];

/**
 * The `step` goes to the function from `useFavouriteStep`, not to `StepButtons`, and knows only
 * two values.
 */
type FavouriteStep = { flag?: keyof RelationFlags; step: 'add' | 'remove'; title: string };

const favouriteSteps: FavouriteStep[] = [
  { flag: 'is_favourite', step: 'remove', title: Strings.removeFavorite },
  { step: 'add', title: Strings.addFavorite },
];

type RelationSheetProps = {
  /** The sheet is open for as long as there is one. */
  person?: UserRow;
  /**
   * Has to clear the caller's `person`: the sheet keeps no open state of its own, so it would stay
   * otherwise.
   */
  close: () => void;
};

/**
 * Becoming somebody's teammate, or no longer being one. A team, an athlete or the press can be a
 * favourite, too.
 */
export function RelationSheet({ person, close }: RelationSheetProps) {
  // `person` is undefined as soon as the sheet is to close; the last one is kept so that there is
  // still something to show while it goes. The `key` below mounts both sections afresh for another
  // person, so that no pressed offer is carried over.
  const shown = useLastDefined(person);
  return (
    <ActionSheet isModalVisible={Boolean(person)} closeModal={close} title="" hidePulldownLine>
      {shown && (
        <View key={shown._id} style={styles.content}>
          <Avatar hasShadow size="average" title={shown.name} source={shown.picture} />
          <Text role="heading" numberOfLines={2} style={styles.name}>
            {shown.display_name}
          </Text>
          <Teammate person={shown} close={close} />
          <Favourite person={shown} close={close} />
        </View>
      )}
    </ActionSheet>
  );
}

type SectionProps = { person: UserRow; close: () => void };

/**
 * What can be done by now. After a step the sheet goes: from the press on it offers the same, unless
 * the step is refused.
 */
function useOffer<Offer>(now: Offer, close: () => void) {
  // The offer as it stood at the press; undefined until then and after a refusal.
  const [pressed, setPressed] = useState<Offer>();
  const onTake = async (request: Promise<unknown>) => {
    // Set before the wait, because the standing can change while the request runs. Without it, a
    // press on the add button could turn the section into 'Cancel Request' before the sheet has
    // gone.
    setPressed(now);
    try {
      await request;
    } catch (refusal) {
      // The sheet stays after a refusal, so the section follows the current standing again.
      setPressed(undefined);
      // Without this, the code would run on to `return close`, and a refused step would shut the
      // sheet as if it had succeeded.
      throw refusal;
    }
    // Handed back uncalled: it is the next step on the screen for the button that runs the
    // request.
    return close;
  };
  return { ...(pressed ?? now), onTake };
}

function Teammate({ person, close }: SectionProps) {
  // The icon shows beside a single step only. An incoming request brings two buttons, reject and
  // accept, and goes without it.
  const { hint, steps, onTake } = useOffer(useStanding(person, relations), close);
  return (
    <Section hint={hint} icon={steps.length === 1 ? 'teammatesHint' : undefined}>
      <StepButtons person={person} steps={steps} width={110} onTake={onTake} />
    </Section>
  );
}

function Favourite({ person, close }: SectionProps) {
  const takeStep = useFavouriteStep(person);
  const { step, title, onTake } = useOffer(useStanding(person, favouriteSteps), close);
  // There is no section for a person without such a step. The check comes after `useOffer` and
  // `useStanding`, since hooks must run in the same order on every render.
  if (!takeStep) return null;
  return (
    <Section hint={Strings.addFavouriteInstruction} icon="followHint">
      <RowButton title={title} isFilled width={110} onPress={() => onTake(takeStep(step))} />
    </Section>
  );
}

type HintProps = { hint: string; icon?: IconName; children: ReactNode };

/**
 * The buttons keep to the right end with or without an icon: the row is packed to its end, and the
 * icon's automatic margin takes up the free space between them.
 */
const Section = ({ hint, icon, children }: HintProps) => (
  <>
    <Text style={styles.hint}>{hint}</Text>
    <View style={styles.steps}>
      {icon && (
        <View style={styles.icon}>
          <SvgImage icon={icon} width={50} height={20} />
        </View>
      )}
      {children}
    </View>
  </>
);

const styles = StyleSheet.create({
  // The picture stands half above the sheet's edge.
  content: { marginTop: -45, paddingHorizontal: 20, paddingBottom: 30, alignItems: 'center' },
  name: {
    marginTop: 10,
    textAlign: 'center',
    fontFamily: font.bold,
    fontSize: fontSize.medium,
    color: colors.black,
  },
  hint: {
    alignSelf: 'flex-start',
    marginTop: 20,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: colors.pickerLabel,
  },
  steps: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 15,
    marginTop: 15,
  },
  icon: { marginRight: 'auto' },
});
