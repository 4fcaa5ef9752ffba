/*
 * Draws the board below the vote: a picture of the last cup while voting is still to come,
 * otherwise one row for each bar. Rows keep the order in which the ranking is handed in, and a
 * bar's place is its position there; nothing is sorted here. The place then decides the look of
 * the row, gold for the first and plain for the others, while the votes are counted from the list
 * of voters.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Image } from '../../platform/image';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { VoteCandidate } from '../../types/records';

type RankingProps = { ranking: VoteCandidate[]; isComingSoon: boolean };

/** The bars with their votes. Before the vote it is last year's champion. */
export function Ranking({ ranking, isComingSoon }: RankingProps) {
  // Follows the window, also when it is turned. A window 392 wide gives a picture of 287 by 188,
  // and the height below keeps that proportion for other widths.
  const width = useWindowDimensions().width - 105;
  return (
    <View style={styles.band}>
      <Image source={Images.main.leaderBg} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.card}>
        <SvgImage icon="leaderBoard" width={60} height={60} />
        <Text role="heading" style={styles.title}>
          {isComingSoon ? "Last Year's Champion" : 'Top Bars in the Race'}
        </Text>
        {isComingSoon ? (
          <Image
            source={Images.main.prevCup}
            contentFit="fill"
            alt="Last Year's Champion"
            style={{ width, height: (width * 188) / 287, borderRadius: 15 }}
          />
        ) : (
          ranking.map((bar, index) => <Place key={bar._id} bar={bar} rank={index + 1} />)
        )}
      </View>
      <Text style={styles.text}>
        The biggest trophy in college sports, the Varno Cup rivals the size of the Stanley Cup!
      </Text>
    </View>
  );
}

const GOLD = ['#ECB500', '#FF9A35'] as const;
/**
 * White twice makes a gradient that looks flat, so all places can share one component.
 */
const PLAIN = [colors.white, colors.white] as const;

/**
 * Bars with equal votes don't share a place: two with 3 votes each at the top get 01 and 02, and
 * only the upper one is gold.
 */
function Place({ bar, rank }: { bar: VoteCandidate; rank: number }) {
  // A bar without a list of voters has 0 votes. Further down, the plural starts at 2, so that
  // reads "0 vote".
  const votes = bar.voted_users?.length ?? 0;
  const isFirst = rank === 1;
  const text = isFirst ? styles.first : styles.other;
  return (
    <View style={styles.place}>
      <View style={styles.medal}>
        <SvgImage
          icon="leaderBoardBadge"
          width={28}
          height={28}
          color={isFirst ? '#FF9A35' : '#1D58BE'}
        />
        <Text style={styles.rank}>{String(rank).padStart(2, '0')}</Text>
      </View>
      <LinearGradient
        colors={isFirst ? GOLD : PLAIN}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.bar}
      >
        <Text style={[styles.name, text]}>{bar.title}</Text>
        <Text style={text}>{`${votes} ${votes > 1 ? 'votes' : 'vote'}`}</Text>
      </LinearGradient>
    </View>
  );
}

/**
 * The rank is positioned absolutely so that its number lies on the badge and not below it. In the
 * bar, the name takes the spare width, which pushes the votes to the right edge.
 */
const styles = StyleSheet.create({
  band: { gap: 15, padding: 15, backgroundColor: '#F0F4FF' },
  card: {
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderRadius: 15,
    backgroundColor: colors.white,
  },
  title: { color: colors.black, fontFamily: font.bold, fontSize: fontSize.large },
  text: {
    textAlign: 'center',
    color: colors.black,
    fontFamily: font.medium,
    fontSize: fontSize.average,
  },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8, alignSelf: 'stretch' },
  medal: { alignItems: 'center' },
  rank: {
    position: 'absolute',
    top: 6,
    color: colors.white,
    fontFamily: font.bold,
    fontSize: 8,
  },
  bar: {
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 8,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  name: { flex: 1 },
  first: { color: colors.white, fontFamily: font.bold, fontSize: fontSize.average },
  other: { color: colors.black, fontFamily: font.regular, fontSize: fontSize.average },
});
