import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { SvgImage } from '../SvgImage';
import { Text } from '../Text';
import { SnackbarHost } from './SnackbarHost';
import { Window } from './Window';

export const CARD_WIDTH = Math.min(340, Dimension.width - 36);

type CardWindowProps = {
  isShown: boolean;
  title: string;
  close: () => void;
  /** A tap beside the card does nothing, such as the second of two that opened it. */
  staysOpen?: boolean;
  /** For something to read: the title stands in the middle, and the cross above the card. */
  isCrossAbove?: boolean;
  children?: ReactNode;
};

/** A card in the middle of the screen, with a title and a cross. It keeps clear of the keyboard. */
export const CardWindow = ({ isShown, ...card }: CardWindowProps) => (
  <Window transparent isShown={isShown} aria-label={card.title} onRequestClose={card.close}>
    <Card {...card} />
    <SnackbarHost />
  </Window>
);

function Card({
  title,
  close,
  staysOpen,
  isCrossAbove,
  children,
}: Omit<CardWindowProps, 'isShown'>) {
  const { top, bottom } = useSafeAreaInsets();
  const cross = (
    <Pressable
      role="button"
      aria-label="Close"
      onPress={close}
      style={isCrossAbove && styles.crossAbove}
    >
      {isCrossAbove ? (
        <SvgImage icon="closeCross" width={15} height={15} color={colors.white} />
      ) : (
        <SvgImage icon="closeCrossFilled" width={25} height={25} />
      )}
    </Pressable>
  );
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Pressable
        isStill
        aria-hidden
        tabIndex={-1}
        onPress={staysOpen ? undefined : close}
        style={styles.backdrop}
      />
      <View style={[styles.place, { marginTop: top + 20, marginBottom: bottom + 20 }]}>
        {isCrossAbove && cross}
        <View style={styles.card}>
          <View style={[styles.heading, isCrossAbove && styles.centred]}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            {!isCrossAbove && cross}
          </View>
          {children}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  place: { flexShrink: 1, width: CARD_WIDTH, pointerEvents: 'box-none' },
  crossAbove: { alignSelf: 'flex-end', padding: 12 },
  card: {
    flexShrink: 1,
    paddingTop: 15,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 15,
    paddingHorizontal: 20,
    paddingBottom: 10,
  },
  centred: { justifyContent: 'center' },
  title: {
    flexShrink: 1,
    // A browser would rather push the cross out than break a long word.
    minWidth: 0,
    color: colors.black,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
  },
});
