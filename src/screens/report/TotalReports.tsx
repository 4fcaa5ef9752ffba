/*
 * Shows in a card window who reported something, with the chosen reason and the description of
 * each report. The window is open for as long as `of` is defined, and the inner `Reports` is
 * mounted only while there is an id, so its list begins and ends with it. There the answer is
 * flattened into single rows for a counted list.
 */
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { CountedList } from '../../components/lists/CountedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { CardWindow } from '../../components/sheets/CardWindow';
import { Text } from '../../components/Text';
import { result } from '../../store/request';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { HttpReply } from '../../types/api';
import type { Id, ReportEntry } from '../../types/records';

type TotalReportsProps = {
  /** The post or the fan zone. Without it nothing shows. */
  of?: Id;
  fetchReports: (id: Id) => Promise<HttpReply<{ result: ReportEntry[] }>>;
  onClose: () => void;
};

/** Who reported a post or a fan zone, and why. */
export const TotalReports = ({ of, fetchReports, onClose }: TotalReportsProps) => (
  <CardWindow
    isCrossAbove
    isShown={of !== undefined}
    title={Strings.fanzone.reports}
    close={onClose}
  >
    {of && <Reports of={of} fetchReports={fetchReports} />}
  </CardWindow>
);

/**
 * Takes the id as required, because a hook can't be called on a condition: the parent mounts this
 * component instead once it has an id.
 */
function Reports({ of, fetchReports }: Required<Omit<TotalReportsProps, 'onClose'>>) {
  // One entry can hold several details: two entries with 2 and 3 of them give 5 rows. The answer
  // is taken as the whole list, hence `last`. The key joins name, reason and description, so that
  // one person can stand in several rows, as long as these differ.
  const reports = usePagedList(
    async () => ({
      rows: result(await fetchReports(of)).flatMap(({ reported_details }) => reported_details),
      last: true,
    }),
    { keyOf: ({ username, selectedReason, reason }) => username + selectedReason + reason },
  );
  return (
    <CountedList
      {...reports}
      total={Strings.fanzone.totalReports}
      none="No reports found"
      renderRow={(report) => (
        <View style={styles.report}>
          <Avatar
            size="small"
            title={report.user_display_name}
            source={report.user_image || undefined}
          />
          <View style={styles.words}>
            <Text style={styles.name}>{report.user_display_name}</Text>
            <Text style={styles.username}>{report.username}</Text>
            <Text style={styles.text}>Reason: {report.selectedReason}</Text>
            <Text style={styles.text}>Description: {report.reason}</Text>
          </View>
        </View>
      )}
    />
  );
}

/**
 * `words` takes the width beside the picture, so a long description wraps there.
 */
const styles = StyleSheet.create({
  report: {
    flexDirection: 'row',
    gap: 10,
    marginHorizontal: 20,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.lightBlue,
  },
  words: { flex: 1, gap: 2 },
  name: { fontFamily: font.semiBold, fontSize: fontSize.normal, color: colors.nameColor },
  username: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.pickerLabel },
  text: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.black3 },
});
