/*
 * Draws things to pick as rows of chips, and the page around them while their list loads, fails or
 * has come. `Chips` keeps no picks: it asks the `Selection` it is given and toggles there, so the
 * owner knows the picks and several groups can share them. `ChipsPage` shows `Waiting` during
 * loading, and the mounting and unmounting of that view tell the owner when a list is awaited.
 */
import { useEffect, type ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Failure } from '../../components/Failure';
import type { PagedRows } from '../../components/lists/usePagedList';
import { Text } from '../../components/Text';
import type { Selection } from '../../components/useSelection';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

type ChipsProps<Thing> = {
  title?: string;
  things: Thing[];
  /**
   * Also gives the React key, so the labels within one group must differ.
   */
  labelOf: (thing: Thing) => string;
  picks: Selection<Thing>;
  /** The picked ones are filled, and not only outlined. */
  isFilled?: boolean;
};

/** Short words to pick, side by side for as long as there is room. */
export function Chips<Thing>({
  title,
  things,
  labelOf,
  picks,
  isFilled = false,
}: ChipsProps<Thing>) {
  // Leaves out the title as well, so that no heading stands above nothing.
  if (things.length === 0) return null;
  // Laid over the plain chip only when it is picked; without a pick both variants look alike.
  const [pickedChip, pickedLabel] = isFilled
    ? [styles.filled, styles.onFilled]
    : [styles.outlined, styles.onOutlined];
  return (
    <View role="group" aria-label={title} style={styles.group}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.chips}>
        {things.map((thing) => {
          const isPicked = picks.isPicked(thing);
          const label = labelOf(thing);
          return (
            <Pressable
              key={label}
              role="checkbox"
              aria-checked={isPicked}
              aria-label={label}
              onPress={() => picks.toggle(thing)}
              style={[styles.chip, isPicked && pickedChip]}
            >
              <Text style={[styles.label, isPicked && pickedLabel]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

export type WaitingProps = {
  /** Is told when a list is awaited, and when no longer. */
  onWait: (isWaiting: boolean) => void;
};

/** Stands in for a list to pick from. */
export function Waiting({ onWait }: WaitingProps) {
  // The cleanup ends the wait whether the list came, the load failed or the page was left.
  // `onWait` should stay the same function between renders, as a state setter does: a new one each
  // time would tell false and then true again after every render.
  useEffect(() => {
    onWait(true);
    return () => onWait(false);
  }, [onWait]);
  return (
    <ActivityIndicator
      aria-label="Loading"
      size="large"
      color={colors.primary}
      style={styles.wait}
    />
  );
}

type ChipsPageProps = WaitingProps &
  Pick<PagedRows<unknown>, 'state' | 'tryAgain'> & { children: ReactNode };

/** Groups of chips below each other, once the list that they are made of has come. */
export function ChipsPage({ state, tryAgain, onWait, children }: ChipsPageProps) {
  // A failure replaces `Waiting`, so the owner is no longer told to wait while the retry is on
  // offer.
  if (state === 'failed') return <Failure tryAgain={tryAgain} />;
  if (state === 'loading') return <Waiting onWait={onWait} />;
  // With "handled", a tap on a chip picks it even while the keyboard is open, and isn't spent on
  // closing the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1 },
  page: { paddingHorizontal: 20, paddingBottom: 20, gap: 20 },
  group: { gap: 10 },
  title: { color: colors.black4, fontFamily: font.bold, fontSize: fontSize.medium },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.mediumGray,
  },
  outlined: { borderColor: colors.primary },
  filled: { borderColor: colors.primary, backgroundColor: colors.primary },
  label: { color: colors.pickerLabel, fontFamily: font.semiBold, fontSize: fontSize.average },
  onOutlined: { color: colors.primary },
  onFilled: { color: colors.white },
});
