/*
 * Shows the three sections of a person's sports history below each other, all from a single
 * request. Each section lists its moments and leads to its full list, and the owner can also add
 * to it. Its title does more than head it: it is the key of the row, chooses how moments are
 * drawn, and tells the next page which section is meant.
 */
import { StyleSheet, View } from 'react-native';

import { PagedList } from '../../components/lists/PagedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { RowButton } from '../../components/RowButton';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { useRequest, useUserId } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { SportsHistorySection } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';
import { MomentRow, type Moment } from './MomentRow';

/**
 * One row of the list is a whole section, not a single moment.
 */
type Section = { title: SportsHistorySection; moments: Moment[] };

/** What somebody did in sports, lived through as a fan, and has yet to do. */
export function SportsHistory({ route, navigation }: ScreenProps<'SportHistory'>) {
  const { _id: user } = route.params.data;
  const isOwn = useUserId() === user;
  const ask = useRequest();

  // Renewing on focus brings in what was added or ticked off on the pages that open from here.
  const sections = usePagedList<Section>(
    async () => {
      // Without a person there is nobody to ask about, so the list ends empty and no request goes
      // out.
      if (!user) return { last: true };
      const { data } = await ask(lockerRoomActions.fetchUserSportsHistory, { user });
      // A missing result or a missing part of it becomes an empty list. The sections are there all
      // the same, so the owner still finds the button to add the first moment.
      const { athletics = [], fandom = [], bucketlist = [] } = data.result ?? {};
      // The order here is the order on the screen. As in the albums, only an explicit `false`
      // locks the page.
      return {
        rows: [
          { title: 'Athletics', moments: athletics },
          { title: 'Fandom', moments: fandom },
          { title: 'Bucket List', moments: bucketlist },
        ],
        last: true,
        isLocked: data.permission?.sportshistory === false,
      };
    },
    { keyOf: ({ title }) => title, renewOnFocus: true },
  );

  // An empty section looks different to each side: visitors read that there is nothing, while the
  // owner sees only the button to add. The link to the full list needs at least one moment.
  // Ticking off a task renews all three sections, since they come from one request.
  return (
    <PagedList
      {...sections}
      renderRow={({ title, moments }) => (
        <View role="group" aria-label={title} style={styles.section}>
          <View style={styles.header}>
            <View style={styles.mark} />
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            {user && moments.length > 0 && (
              <Pressable
                role="button"
                aria-label={`${Strings.seeAll}: ${title}`}
                onPress={() => navigation.navigate('SportsHistorySeeMore', { screen: title, user })}
              >
                <Text style={styles.seeAll}>{Strings.seeAll}</Text>
              </Pressable>
            )}
          </View>
          {moments.map((moment) => (
            <MomentRow
              key={moment._id}
              moment={moment}
              section={title}
              onDone={isOwn ? sections.renew : undefined}
            />
          ))}
          {moments.length === 0 && !isOwn && <Text style={styles.empty}>- No data found -</Text>}
          {isOwn && (
            <View style={styles.add}>
              <RowButton
                title="+  Add"
                isFilled
                onPress={() => navigation.navigate('AddSportsHistory', { screen: title })}
              />
            </View>
          )}
        </View>
      )}
    />
  );
}

/**
 * The title takes all the width that is left, which pushes the link to the right edge.
 */
const styles = StyleSheet.create({
  section: { paddingBottom: 15, borderBottomWidth: 4, borderColor: colors.lightGray },
  header: { flexDirection: 'row', alignItems: 'center', height: 50, paddingRight: 20 },
  mark: { width: 8, height: 26, backgroundColor: colors.primary },
  title: {
    flex: 1,
    marginLeft: 12,
    color: colors.blackTitleText,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
  },
  seeAll: { color: colors.secondary, fontFamily: font.semiBold, fontSize: fontSize.normal },
  empty: {
    paddingVertical: 15,
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
  add: { paddingHorizontal: 20, paddingTop: 8 },
});
