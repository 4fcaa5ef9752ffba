/*
 * Shows the page of the vote: a card with either the voting box or the thanks, and below it the
 * ranking and an explanation. The text of the search is kept here and goes to useVote, which gives
 * back the ranking, the state of the vote and what the box needs. The box in turn is handed the
 * setter, so typing there leads to the next call of the hook. Two flags hold parts back: isChecked
 * the box and the thanks, isSearched all that depends on the search.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Image } from '../../platform/image';
import { KeyboardAwareScrollView } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Ranking } from './Ranking';
import { useVote } from './useVote';
import { VoteBox } from './VoteBox';

/**
 * Each text is also the React key of its paragraph, so no two may be the same. A dotted line goes
 * before each but the first: three texts, two lines.
 */
const explanation = [
  'The Buckeyes not only won the CFP National Championship, but Buckeye Fans also won the Varno CFP Tourney via our bracket competition.',
  "So now it's your decision – where would you like to see the coveted Varno CFP Cup for the next year.",
  'The Columbus bar that receives the most votes will host the Varno Cup for one year.',
];

/** The vote for the bar that is to host the cup. Nothing opens it: it goes in one piece after the campaign. */
export function PollBannerScreen() {
  // The hook needs the text, so it lives here and not in the box. It also outlasts the box, which
  // goes away when the thanks take its place.
  const [term, setTerm] = useState('');
  // What is taken out by name doesn't reach the box; whatever else the hook returns does, through
  // the spread below.
  const { ranking, hasVoted, isChecked, ...vote } = useVote(term);
  // Read without being taken out, as the box gets these two as well.
  const { isComingSoon, isSearched } = vote;

  // Once isChecked is true, exactly one of thanks and box appears. A user who has voted sees the
  // thanks, but with isComingSoon also true it is the box. The "handled" setting lets a tap on
  // something pressable count while the keyboard is open, instead of only closing it.
  return (
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
      <View style={styles.card}>
        <Image
          source={Images.main.pollBannerDetails}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        {isSearched && isComingSoon && <Text style={styles.badge}>Voting Starts Soon!</Text>}
        <Text role="heading" style={styles.headline}>
          Hey<Text style={styles.red}> Buckeye Fans</Text> – Help us find the
          <Text style={styles.red}> Best Bar</Text> in Columbus to Host the
          <Text style={styles.red}>{'  Varno CFP Cup'}</Text> now!
        </Text>
        {isChecked && hasVoted && !isComingSoon && (
          <View style={styles.pill}>
            <SvgImage icon="redtick" width={13} height={13} />
            <Text style={styles.thanks}>
              {' Your vote has been '}
              <Text style={styles.red}>Recorded</Text>. Thank you for participating!
            </Text>
          </View>
        )}
        {isChecked && (!hasVoted || isComingSoon) && (
          <VoteBox {...vote} term={term} search={setTerm} />
        )}
      </View>
      {isSearched && (
        <>
          <Ranking ranking={ranking} isComingSoon={isComingSoon} />
          <View style={styles.explanation}>
            <Text role="heading" style={styles.title}>
              Vote for the <Text style={styles.red}>Varno CFP Cup Host!</Text>
            </Text>
            {explanation.map((text, index) => (
              <Fragment key={text}>
                {index > 0 && <View style={styles.dots} />}
                <Text style={styles.step}>{text}</Text>
              </Fragment>
            ))}
          </View>
        </>
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * The card's hidden overflow cuts the picture behind it to the round corners. The dotted line is
 * the left border of an otherwise empty view, and flexShrink lets the thanks wrap beside their
 * icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  card: { gap: 15, margin: 15, padding: 15, borderRadius: 10, overflow: 'hidden' },
  badge: {
    alignSelf: 'center',
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 5,
    color: colors.white,
    backgroundColor: colors.primary,
    fontFamily: font.boldItalic,
    fontSize: fontSize.average,
  },
  headline: {
    textAlign: 'center',
    color: colors.white,
    fontFamily: font.boldItalic,
    fontSize: fontSize.veryLarge,
  },
  red: { color: colors.primary },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 10,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  thanks: { flexShrink: 1, fontFamily: font.medium, fontSize: fontSize.small, color: colors.black },
  explanation: { padding: 15, alignItems: 'center' },
  title: {
    marginBottom: 15,
    textAlign: 'center',
    color: colors.black,
    fontFamily: font.bold,
    fontSize: fontSize.large,
  },
  dots: { height: 20, borderLeftWidth: 2, borderStyle: 'dotted', borderColor: colors.idleTab },
  step: {
    alignSelf: 'stretch',
    padding: 15,
    borderRadius: 10,
    textAlign: 'center',
    color: colors.black,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.15)',
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
});
