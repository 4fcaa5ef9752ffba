/*
 * Opens an entry in a window, with its photos above and its words below. The photos sit in a pager
 * that is moved by a timer, by the dots or by hand. Whichever it was, the pager reports the page
 * through `onPage`, and that one number marks the dot and starts the next wait.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { capitalizeWords } from '../../components/letters';
import { CARD_WIDTH, CardWindow } from '../../components/sheets/CardWindow';
import { Text } from '../../components/Text';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import type { FandomEntry } from '../../types/records';
import { Pager, type PagerHandle } from '../post/Pager';

/** In milliseconds. */
const TURNS_EVERY = 7000;

/**
 * There is no separate flag for being open: an entry shows the window and `undefined` hides it.
 * The window's content is built in both cases, so it has to cope without an entry.
 */
type EntryViewerProps = { entry?: FandomEntry; close: () => void };

/** An entry of an album with all its photos, and what its owner has to say about it. */
export const EntryViewer = ({ entry, close }: EntryViewerProps) => (
  <CardWindow
    isShown={entry !== undefined}
    staysOpen
    title={capitalizeWords(entry?.title)}
    close={close}
  >
    {entry?.medias?.length ? <Photos photos={entry.medias.map(({ url }) => url)} /> : null}
    <ScrollView style={styles.words} contentContainerStyle={styles.room}>
      <Text style={styles.description}>{entry?.description}</Text>
    </ScrollView>
  </CardWindow>
);

/** They turn by themselves, and stay at the last one. */
function Photos({ photos }: { photos: string[] }) {
  // The timer and the dots only ask the pager to turn. Neither sets `shown` itself, so the dots
  // can't run ahead of the pager.
  const pager = useRef<PagerHandle>(null);
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // One timer per page shown. With three photos it asks for page 1, then for page 2, each after
    // seven seconds. From there it asks for 3, which doesn't exist, and as long as `shown` stays
    // the same no other timer is started.
    const turn = setTimeout(() => pager.current?.turnTo(shown + 1), TURNS_EVERY);
    // Turning by hand changes `shown` too, which ends the old wait and gives the new photo its
    // full time. It also stops the timer when the viewer goes away.
    return () => clearTimeout(turn);
  }, [shown]);

  return (
    <>
      <View style={styles.photos}>
        <Pager
          ref={pager}
          pages={photos.length}
          width={CARD_WIDTH}
          height={PHOTO_HEIGHT}
          onPage={setShown}
          renderPage={(page) => (
            <Picture
              source={photos[page]}
              contentFit="contain"
              alt={`Photo ${page + 1} of ${photos.length}`}
              style={styles.photo}
            />
          )}
        />
      </View>
      <View style={styles.dots}>
        {photos.map((_photo, page) => (
          <Pressable
            key={page}
            role="button"
            aria-label={`Photo ${page + 1}`}
            aria-current={page === shown}
            onPress={() => pager.current?.turnTo(page)}
            style={styles.dotRoom}
          >
            <View style={[styles.dot, page === shown && styles.activeDot]} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

/**
 * Half as high as the screen is wide, so 195 on a screen of 390. The pager and the picture both
 * use it and have to agree. `contain` fits tall photos in without cropping them.
 */
const PHOTO_HEIGHT = Dimension.width / 2;

/**
 * The words may shrink but not grow, so a long text scrolls while the photos keep their height.
 * The room around each dot makes it easier to hit than its 8 points would.
 */
const styles = StyleSheet.create({
  photos: { backgroundColor: colors.lightGray },
  photo: { width: CARD_WIDTH, height: PHOTO_HEIGHT },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dotRoom: { paddingHorizontal: 8, paddingVertical: 14 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.dotLightBlue },
  activeDot: { backgroundColor: colors.blueDark },
  words: { flexGrow: 0, flexShrink: 1 },
  room: { paddingHorizontal: 20, paddingBottom: 20 },
  description: {
    color: colors.black3,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 21,
  },
});
