import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomCheckBox } from '../../../components/CheckBoxes';
import { ActionSheet } from '../../../components/sheets/ActionSheet';
import { SvgImage } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { DraggableList } from '../../../platform/drag';
import { Pressable } from '../../../platform/pressable';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';

type FilterSheetProps = {
  isOpen: boolean;
  close: () => void;
  /** Stay in sight below what scrolls. */
  buttons?: ReactNode;
  children: ReactNode;
};

/** What a list can be narrowed down to. */
export const FilterSheet = ({ isOpen, close, buttons, children }: FilterSheetProps) => (
  <ActionSheet isModalVisible={isOpen} closeModal={close} title="" hidePulldownLine>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        Filters
      </Text>
      <Pressable role="button" aria-label="Close filters" onPress={close}>
        <SvgImage icon="closeCrossFilled" width={25} height={25} />
      </Pressable>
    </View>
    <DraggableList showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
      {children}
    </DraggableList>
    {buttons && <View style={styles.buttons}>{buttons}</View>}
  </ActionSheet>
);

const HEADING = 35;
const ROW = 44;
/** So high are so many options, in points. */
export const ticksHeight = (options: number, columns: number) =>
  HEADING + ROW * Math.ceil(options / columns);

type TicksProps<Value> = {
  title: string;
  options: readonly { value: Value; label: string }[];
  ticked?: Value;
  /** Also told when the ticked one is tapped again. */
  onTick: (value: Value) => void;
  /** So many stand side by side. */
  columns: 2 | 3;
  /** Stands in for the options when there are none. */
  empty?: ReactNode;
};

/** One of the things by which the list can be narrowed down. At most one option is ticked. */
export const Ticks = <Value extends string>({
  title,
  options,
  ticked,
  onTick,
  columns,
  empty,
}: TicksProps<Value>) => (
  <View role="group" aria-label={title} style={styles.ticks}>
    <Text role="heading" style={styles.heading}>
      {title}
    </Text>
    {options.map(({ value, label }) => (
      <View key={value} style={[styles.tick, { width: columns === 2 ? '50%' : '33%' }]}>
        <CustomCheckBox
          value={value === ticked}
          onValueChange={() => onTick(value)}
          label={label}
          labelStyle={styles.label}
        />
      </View>
    ))}
    {options.length === 0 && empty}
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGray,
  },
  title: { color: colors.black, fontFamily: font.bold, fontSize: fontSize.medium },
  body: { paddingHorizontal: 20, paddingBottom: 10 },
  buttons: {
    flexDirection: 'row',
    gap: 15,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  ticks: { flexDirection: 'row', flexWrap: 'wrap' },
  heading: {
    width: '100%',
    height: HEADING,
    paddingTop: 15,
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.average,
  },
  tick: { minHeight: ROW, justifyContent: 'center', paddingRight: 10 },
  label: {
    flexShrink: 1,
    marginLeft: 5,
    color: colors.black,
    fontFamily: font.regular,
    fontSize: fontSize.small,
  },
});
