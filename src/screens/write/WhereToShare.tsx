import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';

import { afterPaint } from '../../components/afterPaint';
import { TickBox } from '../../components/CheckBoxes';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { usePagedList } from '../../components/lists/usePagedList';
import { Choice } from '../../components/sheets/Choice';
import { Text } from '../../components/Text';
import { PageAboveKeyboard } from '../../platform/keyboard';
import { Pressable } from '../../platform/pressable';
import { showSnackbar } from '../../services/snackbar';
import { fanzoneActions } from '../../store/fanzone';
import { useRequest } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { FanZone, Id } from '../../types/records';
import { ZoneGrid } from '../zones/ZoneGrid';
import { PeopleAboveBar } from './MentionField';
import { SendBar } from './SendBar';

const { homeplate, fanzoneText, both } = Strings;
const places = [{ value: homeplate }, { value: fanzoneText }, { value: both }];

type WhereToShareProps = {
  what: 'post' | 'news';
  isSending: boolean;
  /** Is told "homeplate", the ids of fan zones, or both. */
  send: (shareId: ('homeplate' | Id)[]) => void;
  /** What is shared, and the words for it: they stand above the choice and scroll away with it. */
  children?: ReactNode;
};

/**
 * The page on which one shares something: to the home plate, to some of one's fan zones, or to both.
 * It scrolls by itself, so it lies in no other list. "Share" stays in sight below.
 */
export function WhereToShare({ what, isSending, send, children }: WhereToShareProps) {
  const ask = useRequest();
  const [place, setPlace] = useState(homeplate);
  const [ids, setIds] = useState<Id[]>([]);
  const [isAll, setIsAll] = useState(false);
  const zones = usePagedList(
    async () => {
      const { result } = await ask(fanzoneActions.getConnectedZones, {});
      return { rows: result, last: true };
    },
    { renewOnFocus: true },
  );
  const [people, showPeople] = useState<ReactNode>();
  const isToZones = place !== homeplate;

  // Below a photo nobody would see the zones come.
  const list = useRef<FlashListRef<FanZone>>(null);
  const listHeight = useRef(0);
  const choice = useRef<LayoutRectangle>(undefined);
  const choose = (next: string) => {
    setPlace(next);
    const { y = 0, height = 0 } = choice.current ?? {};
    if (next === homeplate || y + height < listHeight.current / 2) return;
    afterPaint(() => list.current?.scrollToOffset({ offset: y, animated: true }));
  };

  const toggle = ({ _id }: FanZone) =>
    setIds(ids.includes(_id) ? ids.filter((id) => id !== _id) : [...ids, _id]);
  const toggleAll = () => {
    setIsAll(!isAll);
    setIds(isAll ? [] : zones.rows.map(({ _id }) => _id));
  };

  const share = () => {
    // In the order in which they are seen, not in that of the taps.
    const picked = zones.rows.map(({ _id }) => _id).filter((id) => ids.includes(id));
    if (isToZones && picked.length === 0) {
      showSnackbar('No Fan zones selected');
      return false;
    }
    send(place === fanzoneText ? picked : ['homeplate', ...(isToZones ? picked : [])]);
  };

  return (
    <PageAboveKeyboard style={styles.page}>
      <View
        onLayout={({ nativeEvent }) => (listHeight.current = nativeEvent.layout.height)}
        style={styles.list}
      >
        <ZoneGrid
          ref={list}
          zones={isToZones ? zones : { ...zones, rows: [], state: 'ready', isRefreshing: false }}
          picked={{ ids, toggle }}
          empty={
            isToZones ? (
              <ListEmptyComponent
                icon="feedEmpty"
                title="Please create or follow fanzones to start sharing"
              />
            ) : (
              <></>
            )
          }
          above={
            <View style={styles.above}>
              <PeopleAboveBar value={showPeople}>{children}</PeopleAboveBar>
              <View
                onLayout={({ nativeEvent }) => (choice.current = nativeEvent.layout)}
                style={styles.choice}
              >
                <Text role="heading" style={styles.title}>
                  {Strings.whereToShare + what}?
                </Text>
                <Choice
                  options={places}
                  chosen={place}
                  onChoose={choose}
                  backgroundColor={colors.lightBlue}
                />
                {isToZones && zones.rows.length > 0 && (
                  <Pressable
                    role="checkbox"
                    aria-checked={isAll}
                    aria-label="Select All"
                    onPress={toggleAll}
                    style={styles.all}
                  >
                    <TickBox isTicked={isAll} style={styles.box} />
                    <Text style={styles.allText}>Select All</Text>
                  </Pressable>
                )}
              </View>
            </View>
          }
        />
      </View>
      {people}
      <SendBar
        title={Strings.share}
        width={100}
        height={40}
        isLoading={isSending}
        onPress={share}
      />
    </PageAboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1 },
  // The grid keeps its tiles off the edges; what is shared may reach them.
  above: { marginTop: -15, marginHorizontal: -10 },
  choice: { gap: 15, paddingVertical: 20, paddingHorizontal: 15 },
  title: { color: colors.black, fontFamily: font.regular, fontSize: fontSize.average },
  all: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  box: { borderColor: colors.mediumGray },
  allText: { color: colors.black, fontFamily: font.regular, fontSize: fontSize.small },
});
