import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { PagedList } from '../../components/lists/PagedList';
import { usePagedList } from '../../components/lists/usePagedList';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Window } from '../../components/sheets/Window';
import { Pressable } from '../../platform/pressable';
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
  <Window
    transparent
    isShown={of !== undefined}
    aria-label={Strings.fanzone.reports}
    onRequestClose={onClose}
  >
    <View style={styles.screen}>
      <View style={styles.dialog}>
        <Pressable role="button" aria-label="Close" onPress={onClose} style={styles.close}>
          <SvgImage icon="closeCross" width={15} height={15} color={colors.white} />
        </Pressable>
        <View style={styles.box}>
          <Text role="heading" style={styles.title}>
            {Strings.fanzone.reports}
          </Text>
          {of && <Reports of={of} fetchReports={fetchReports} />}
        </View>
      </View>
    </View>
  </Window>
);

function Reports({ of, fetchReports }: Required<Omit<TotalReportsProps, 'onClose'>>) {
  const reports = usePagedList(
    async () => ({
      rows: (result(await fetchReports(of)) ?? []).flatMap(
        ({ reported_details = [] }) => reported_details,
      ),
      last: true,
    }),
    { keyOf: ({ username, selectedReason, reason }) => username + selectedReason + reason },
  );
  return (
    <>
      {reports.state === 'ready' && (
        <Text style={styles.total}>{`${Strings.fanzone.totalReports} ${reports.rows.length}`}</Text>
      )}
      <PagedList
        {...reports}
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
        empty={<Text style={styles.none}>No reports found</Text>}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  dialog: { width: '90%', maxWidth: 500 },
  close: { alignSelf: 'flex-end', padding: 10 },
  box: { height: 300, padding: 20, gap: 6, borderRadius: 15, backgroundColor: colors.white },
  title: {
    textAlign: 'center',
    fontFamily: font.semiBold,
    fontSize: fontSize.large,
    color: colors.black,
  },
  total: { fontFamily: font.medium, fontSize: fontSize.average, color: colors.black3 },
  none: {
    textAlign: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: colors.pickerLabel,
  },
  report: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.lightBlue,
  },
  words: { flex: 1, gap: 2 },
  name: { fontFamily: font.semiBold, fontSize: fontSize.normal, color: colors.nameColor },
  username: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.pickerLabel },
  text: { fontFamily: font.regular, fontSize: fontSize.small, color: colors.black3 },
});
