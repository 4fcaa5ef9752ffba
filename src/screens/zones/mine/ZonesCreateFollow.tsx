import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choice } from '../../../components/sheets/Choice';
import { colors } from '../../../theme/colors';
import { Strings } from '../../../theme/strings';
import { InviteReceived } from './InviteReceived';
import { LIST_BAR_HEIGHT } from './ListBar';
import { MyZones } from './MyZones';

const { zonesICreated, zonesIFollow, invites } = Strings.fanzone;
const views = [{ value: zonesICreated }, { value: zonesIFollow }, { value: invites }];

/** The zones that the viewer has created or follows, and the invitations into others. */
export function ZonesCreateFollow() {
  const [view, setView] = useState(zonesICreated);
  return (
    <View style={styles.page}>
      {/* It lies in the bar of whichever list is shown, and stays while they change. */}
      <View style={styles.choice}>
        <Choice
          options={views}
          chosen={view}
          onChoose={setView}
          hasIcon={false}
          containerStyle={styles.pill}
        />
      </View>
      {view === invites ? (
        <InviteReceived />
      ) : (
        <MyZones key={view} which={view === zonesICreated ? 'created' : 'followed'} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  choice: {
    position: 'absolute',
    zIndex: 1,
    left: 15,
    right: 95,
    height: LIST_BAR_HEIGHT,
    justifyContent: 'center',
  },
  pill: { height: 30, paddingVertical: 0 },
});
