import { ScrollView, StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Window } from '../../components/sheets/Window';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ReportEntry } from '../../types/records';

type TotalReportsProps = { isVisible: boolean; onClose: () => void; reports?: ReportEntry[] };

/** Who reported a post or a fan zone, and why. */
export function TotalReports({ isVisible, onClose, reports = [] }: TotalReportsProps) {
  const all = reports.flatMap(({ reported_details }) => reported_details);
  return (
    <Window
      transparent
      isShown={isVisible}
      aria-label={Strings.fanzone.reports}
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        <View style={styles.dialog}>
          <Pressable role="button" aria-label="Close" onPress={onClose} style={styles.close}>
            <SvgImage icon="closeCross" width={15} height={15} color={colors.white} />
          </Pressable>
          <View style={[styles.box, { height: all.length > 0 ? 300 : 200 }]}>
            <Text role="heading" style={styles.title}>
              {Strings.fanzone.reports}
            </Text>
            <Text style={styles.total}>{`${Strings.fanzone.totalReports} ${all.length}`}</Text>
            {all.length === 0 ? (
              <Text style={styles.none}>No reports found</Text>
            ) : (
              <ScrollView>
                {all.map((report, index) => (
                  <View key={index} style={styles.report}>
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
                ))}
              </ScrollView>
            )}
          </View>
        </View>
      </View>
    </Window>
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
  box: { padding: 20, gap: 6, borderRadius: 15, backgroundColor: colors.white },
  title: {
    textAlign: 'center',
    fontFamily: font.semiBold,
    fontSize: fontSize.large,
    color: colors.black,
  },
  total: { fontFamily: font.medium, fontSize: fontSize.average, color: colors.black3 },
  none: {
    marginTop: 30,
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
