/*
 * Makes a post out of a single web address. The typed text lives in the draft's `link`;
 * `useCardOf` waits for a pause, fetches the page and turns its markup into a card. Only with a
 * card can the post be sent, and its address, description and image all come from there.
 */
import { useEffect, useId, useReducer, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DoneBar } from '../../components/DoneBar';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { useOnReconnect } from '../../components/useOnReconnect';
import { Pressable } from '../../platform/pressable';
import { fetchHtml } from '../../platform/fetchHtml';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { disc } from '../../theme/styles';
import { LinkPreview } from '../post/LinkPreview';
import { addressIn, cardOf, type LinkCard } from './linkCard';
import type { WriterProps } from './postDraft';
import { ToolButton } from './ToolButton';
import { WritePage } from './WritePage';

/** A post that leads to a web page. */
export function LinkPost({ draft, keep, post, ...page }: WriterProps) {
  const { link = '' } = draft;
  const { card, isReading, isLost } = useCardOf(link);
  // Ties the field to its own `DoneBar`; a fixed id could clash with that of another field on the
  // screen.
  const doneBar = useId();
  // '' empties the field and stays with the link, while undefined takes the link out of the draft,
  // upon which `AddPost` shows the text writer again.
  const change = (text?: string) => keep((now) => ({ ...now, link: text }));

  // Uses the address of the card, not the raw text in the field. It serves as the post's text as
  // well, and there are no tags because nobody can be mentioned here.
  const share = ({ url, description, image }: LinkCard) =>
    post({
      text: url,
      tags: [],
      type: 'link',
      linkUrl: url,
      ogDescription: description,
      ogImage: image,
    });

  return (
    <WritePage
      {...page}
      tools={
        <ToolButton icon="addIconBlue" label="Back to text" onPress={() => change(undefined)} />
      }
      isReady={card !== undefined}
      onPost={() => card && share(card)}
    >
      <View style={styles.content}>
        <View style={styles.row}>
          <SvgImage icon="addLinkWithoutBg" width={40} height={40} color="none" />
          <TextInput
            autoFocus
            aria-label="Link"
            placeholder={Strings.urlPlaceholder}
            placeholderTextColor={colors.idleTab}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="url"
            inputAccessoryViewID={doneBar}
            readOnly={page.isSending}
            value={link}
            onChangeText={change}
            style={[styles.field, card && styles.found]}
          />
          {isReading && <ActivityIndicator aria-label="Loading" color={colors.primary} />}
          {card && !page.isSending && (
            <Pressable
              role="button"
              aria-label="Remove the link"
              onPress={() => change('')}
              style={styles.clear}
            >
              <SvgImage icon="closeCross" width={10} height={10} color={colors.white} />
            </Pressable>
          )}
        </View>
        {isLost && <Text style={styles.lost}>This page can’t be reached.</Text>}
        {card?.image && <LinkPreview title={card.title} image={card.image} />}
      </View>
      <DoneBar id={doneBar} />
    </WritePage>
  );
}

/** Whoever is typing an address hasn't finished it yet. In milliseconds. */
const TYPING = 400;

/** What the page behind the address says of itself. It counts as long as the address stands there. */
function useCardOf(text: string) {
  // Undefined when the text holds no address. Then nothing is fetched, and the hook reports no
  // card, no reading and no loss.
  const address = addressIn(text);
  // Kept together with the address it was fetched for. An answer without a card stands for a
  // failed fetch.
  const [answer, setAnswer] = useState<{ address: string; card?: LinkCard }>();
  // A higher number runs the effect again for an address that hasn't changed.
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!address) return;
    let isOver = false;
    // Ignores answers that come after the cleanup, so a slow page can't replace the answer for a
    // newer address.
    const take = (card?: LinkCard) => isOver || setAnswer({ address, card });
    // Two addresses typed 300 ms apart lead to one fetch, for the second: the cleanup clears the
    // first timer before its 400 ms are over.
    const timer = setTimeout(
      () =>
        fetchHtml(address).then(
          (markup) => take(cardOf(markup, address)),
          () => take(),
        ),
      TYPING,
    );
    // Both steps are needed: clearing the timer stops a fetch that hasn't begun, and the flag
    // silences one that is under way.
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [address, attempt]);

  // The old answer isn't deleted when the address changes; it just stops matching. Going from
  // address A to B makes this false, and `isReading` true, until B has answered.
  const isAnswered = answer !== undefined && answer.address === address;
  const isLost = isAnswered && !answer.card;
  // During a new attempt the failed answer still matches the address, so `isLost` stays true until
  // the next answer replaces it.
  useOnReconnect(isLost, tryAgain);
  return {
    card: isAnswered ? answer.card : undefined,
    isReading: address !== undefined && !isAnswered,
    isLost,
  };
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 15 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    minHeight: 40,
    paddingRight: 10,
    borderRadius: 5,
    backgroundColor: colors.textInputBg,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: 40,
    color: colors.textInputPlaceholder,
    fontFamily: font.regular,
    fontSize: fontSize.average,
  },
  found: { color: colors.blueDark },
  clear: { ...disc(24), backgroundColor: colors.transparentBlack },
  lost: { color: colors.pickerLabel, fontFamily: font.regular, fontSize: fontSize.small },
});
