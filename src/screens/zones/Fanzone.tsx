import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { TabStrip } from '../../components/TabStrip';
import { startFanChat } from '../../services/chatService';
import { setFanzoneTabIndex } from '../../store/fanzone';
import { useDispatch, useIsSignedIn, useStore } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { FindTeam } from './explore/FindTeam';
import { MyFavZone } from './mine/MyFavZone';
import { ZonesCreateFollow } from './mine/ZonesCreateFollow';

/** In the order in which the store counts them. */
const tabs = [
  { value: 'explore', title: 'Explore', Content: FindTeam },
  { value: 'mine', title: 'Zones I Created / Follow', Content: ZonesCreateFollow },
  { value: 'favourites', title: 'Favorites', Content: MyFavZone },
] as const;
type Tab = (typeof tabs)[number]['value'];

/** The tab of the fan zones: those to find, one's own and one's favourites. Guests may only look around. */
export function Fanzone() {
  const dispatch = useDispatch();
  const isSignedIn = useIsSignedIn();
  const tabIndex = useStore(({ fanzone }) => fanzone.tabIndex);
  const { value: chosen, Content } = tabs[isSignedIn ? tabIndex : 0];

  // The zones' groups want it, and at the start of the session it may have failed.
  useEffect(() => void startFanChat(), []);

  const choose = (tab: Tab) => {
    if (isSignedIn) dispatch(setFanzoneTabIndex(tabs.findIndex(({ value }) => value === tab)));
    else if (tab !== chosen) askToLogIn();
  };

  return (
    <View style={styles.page}>
      <TabStrip tabs={tabs} chosen={chosen} onChoose={choose} style={styles.tabs} />
      <Content />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  tabs: { marginHorizontal: 10, marginTop: 10 },
});
