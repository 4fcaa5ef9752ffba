import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet } from '../../components/sheets/ActionSheet';
import { Avatar } from '../../components/Avatar';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useStanding } from '../../store/relations';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { RelationFlags, UserRow } from '../../types/records';
import { RowButton } from './RowButton';
import { useTeammate, type TeammateStep } from './useTeammate';

type Relation = {
  flag?: keyof RelationFlags;
  hint: string;
  steps: [step: TeammateStep, title: string][];
};

/** How somebody may stand to the viewer, and what can be done about it. */
const relations: Relation[] = [
  {
    flag: 'is_teammate_request_received',
    hint: Strings.addTeammateInstruction,
    steps: [
      ['reject', Strings.rejectRequest],
      ['accept', Strings.acceptRequest],
    ],
  },
  { flag: 'is_teammate', hint: 'Remove Teammate', steps: [['remove', 'Remove']] },
  {
    flag: 'is_teammate_request_sent',
    hint: Strings.teammateInstruction,
    steps: [['cancel', 'Cancel Request']],
  },
  { hint: Strings.teammateInstruction, steps: [['add', Strings.addTeammate]] },
];

type RelationSheetProps = {
  /** The sheet is open for as long as there is one. */
  person?: UserRow;
  close: () => void;
  /** The two stand differently to each other now. */
  onChange: () => void;
};

/** Becoming somebody's teammate, or no longer being one. */
export function RelationSheet({ person, close, onChange }: RelationSheetProps) {
  // The person stays while the sheet goes.
  const [shown, setShown] = useState(person);
  if (person && person !== shown) setShown(person);
  return (
    <ActionSheet isModalVisible={Boolean(person)} closeModal={close} title="" hidePulldownLine>
      {shown && <Content key={shown._id} person={shown} close={close} onChange={onChange} />}
    </ActionSheet>
  );
}

function Content({ person, close, onChange }: RelationSheetProps & { person: UserRow }) {
  const takeStep = useTeammate();
  const [isBusy, setIsBusy] = useState(false);
  const { hint, steps } = useStanding(person, relations);

  const take = async (step: TeammateStep) => {
    setIsBusy(true);
    await takeStep(step, person).finally(() => setIsBusy(false));
    onChange();
    return close;
  };

  return (
    <View style={styles.content}>
      <Avatar hasShadow size="average" title={person.display_name} source={person.picture} />
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {person.display_name}
      </Text>
      <Text style={styles.hint}>{hint}</Text>
      <View style={styles.steps}>
        {steps.length === 1 && (
          <View style={styles.icon}>
            <SvgImage icon="teammatesHint" width={50} height={20} />
          </View>
        )}
        {steps.map(([step, title]) => (
          <RowButton
            key={step}
            title={title}
            isFilled={step !== 'reject'}
            width={110}
            disabled={isBusy}
            onPress={() => take(step)}
          />
        ))}
      </View>
    </View>
  );
}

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
