/*
 * Draws one form for two tasks: with a `zone_id` it edits that zone, without one it creates a new
 * one. `useZoneForm` holds the texts, the chosen team and the submission, while the page keeps
 * just whether the team window is open. League and team depend on each other: a new league clears
 * the team, and the team window lists the teams of the current league. `hasUnsaved` feeds the
 * question that is asked before leaving.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton, blueOutline } from '../../../components/AnimatedButton';
import { LeaveQuestion } from '../../../components/sheets/LeaveQuestion';
import { Text } from '../../../components/Text';
import { KeyboardAwareScrollView, KeyboardStickyView } from '../../../platform/keyboard';
import { colors } from '../../../theme/colors';
import { NAME_REJX } from '../../../theme/constants';
import { font, fontSize } from '../../../theme/fonts';
import { Strings } from '../../../theme/strings';
import type { ScreenProps } from '../../../types/screens';
import { FormField, PickedField } from '../../account/FormField';
import { NameField } from '../../account/NameField';
import { TeamWindow } from '../../sports/SelectTeam';
import { leagues } from '../../sports/TeamScope';
import { useZoneForm } from './useZoneForm';
import { DescriptionField, LONGEST_DESCRIPTION, PrivacyField } from './zoneFormParts';

const words = Strings.createFanZone;

/** Starts a fan zone or, when it is told which, changes one. Its league and its team stay for good. */
export function CreateFanZone({ route, navigation }: ScreenProps<'CreateFanzone'>) {
  // The page may be opened without any params. Both values are then undefined, which gives an
  // empty form for a new zone with its league and team fields.
  const { zone_id, isAllTeamSelected } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  const [isPickingTeam, setIsPickingTeam] = useState(false);
  const { form, isComplete, hasUnsaved, team, chooseTeam } = useZoneForm(
    route.params,
    navigation.goBack,
  );
  const { league, description } = form.texts;

  // A layout effect sets the title before the screen is painted, so an edit doesn't first flash
  // the title for creating. A new zone keeps the title that the navigator gave it.
  useLayoutEffect(() => {
    if (zone_id) navigation.setOptions({ title: Strings.fanzone.editDetails });
  }, [navigation, zone_id]);

  // `as const` keeps 'stacked' a literal type; as a plain string it could not be checked against a
  // fixed set of looks.
  const look = { form, look: 'stacked' } as const;
  const action = { height: 40, borderRadius: 30, textStyle: { fontSize: fontSize.average } };

  // Name, description and privacy are there in both tasks. League appears for a new zone, and team
  // for a new zone that isn't meant for all teams. Choosing the same league again keeps the team;
  // a different one clears it, since it belonged to the old league. The buttons keep clear of the
  // bottom inset: an inset of 34 gives a padding of 54. The submit button stays disabled until
  // `isComplete`, and its colour shows the same.
  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <View role="form">
          <FormField
            {...look}
            name="name"
            label={words.zoneName}
            holds={(typed) => typed.replace(NAME_REJX, '')}
            textInputProps={{ autoCapitalize: 'words' }}
          />
          <DescriptionField form={form} />
          <Text style={styles.count}>{`${description.length} / ${LONGEST_DESCRIPTION}`}</Text>
          {!zone_id && (
            <NameField
              form={form}
              name="league"
              label={league ? words.league : words.selectLeague}
              rows={leagues.map((name) => ({ name, code: name }))}
              onChoose={(chosen) => chosen !== league && chooseTeam(undefined)}
            />
          )}
          {!zone_id && !isAllTeamSelected && (
            <PickedField
              {...look}
              name="team"
              label={team ? words.team : words.selectTeam}
              onPress={() => setIsPickingTeam(true)}
            />
          )}
          <PrivacyField form={form} />
        </View>
      </KeyboardAwareScrollView>
      <KeyboardStickyView
        offset={{ opened: bottom }}
        style={[styles.buttons, { paddingBottom: bottom + 20 }]}
      >
        {zone_id && (
          <View style={styles.button}>
            <AnimatedButton
              {...action}
              title={Strings.cancel}
              {...blueOutline}
              onPress={navigation.goBack}
            />
          </View>
        )}
        <View style={styles.button}>
          <AnimatedButton
            {...action}
            title={zone_id ? words.editFanzone : words.createZone}
            btnColor={isComplete ? colors.primary : colors.mediumGray}
            borderColor="transparent"
            disabled={!isComplete}
            isLoading={form.isSending}
            onPress={form.submit}
          />
        </View>
      </KeyboardStickyView>
      <LeaveQuestion isAsked={hasUnsaved} />
      <TeamWindow
        isShown={isPickingTeam}
        close={() => setIsPickingTeam(false)}
        league={league || leagues[0]}
        chosen={team}
        onChoose={(chosen) => {
          // The window shows for as long as `isPickingTeam` is true, so a choice has to turn it
          // off just as `close` does. Until a league is chosen, the window falls back on the first
          // of `leagues`.
          setIsPickingTeam(false);
          chooseTeam(chosen);
        }}
      />
    </View>
  );
}

/**
 * The negative top margin draws the character count up towards the description that it belongs to.
 * With `flex: 1` on each button, Cancel and the submit button share the row equally in an edit,
 * and the submit button fills it alone for a new zone.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: 20 },
  count: {
    alignSelf: 'flex-end',
    marginTop: -12,
    marginBottom: 5,
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.small,
  },
  buttons: {
    flexDirection: 'row',
    gap: 20,
    paddingHorizontal: 20,
    paddingTop: 10,
    backgroundColor: colors.white,
  },
  button: { flex: 1 },
});
