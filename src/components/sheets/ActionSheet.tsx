import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Draggable } from '../../platform/drag';
import { GestureHandlerRootView } from '../../platform/gestures';
import { Modal } from '../../platform/modal';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { OverOfflineAlert } from '../OfflineAlert';
import { SvgImage } from '../SvgImage';
import { Text } from '../Text';
import { SnackbarHost } from './SnackbarHost';
import { useSheetMotion } from './useSheetMotion';

type ActionSheetProps = {
  isModalVisible: boolean;
  /** The screen owns the sheet's visibility: every way to close it only asks for it. */
  closeModal: () => void;
  /** An empty text puts a line to drag in its place. */
  title?: string;
  /** A card in the middle instead of a sheet at the bottom. */
  centerSheet?: boolean;
  /** With an empty title: a little space instead of the line. */
  hidePulldownLine?: boolean;
  renderClose?: boolean;
  showPullDownLinewithTitle?: boolean;
  showUnderLine?: boolean;
  swipeDirection?: 'down' | 'left';
  /** The content has swipes of its own, so that only the header closes the sheet by one. */
  propagateSwipe?: boolean;
  disableAvoidKeyboard?: boolean;
  children?: ReactNode;
};

let drawnSheets = 0;
/** Also on its way out: an iPhone opens no window beside it. */
export const isAnySheetDrawn = () => drawnSheets > 0;

/** The app's sheet: it rises over the page and holds whatever the screen puts into it. */
export function ActionSheet({ isModalVisible, closeModal, ...look }: ActionSheetProps) {
  // It is drawn until it has left the screen.
  const [isDrawn, setIsDrawn] = useState(isModalVisible);
  if (isModalVisible && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (!isDrawn) return;
    drawnSheets += 1;
    return () => void (drawnSheets -= 1);
  }, [isDrawn]);
  // On its way out it takes the rest of a double tap, and does nothing with it.
  const close = () => {
    if (isModalVisible) closeModal();
  };
  // A tap on a notification leads to another page, whatever is open here.
  const isPageInFront = useIsFocused();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isPageInFront) leave();
  }, [isPageInFront]);
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isDrawn}
      onRequestClose={close}
      aria-label={look.title || 'Options'}
    >
      <OverOfflineAlert>
        <Sheet
          {...look}
          isVisible={isModalVisible}
          close={close}
          onGone={() => setIsDrawn(false)}
        />
      </OverOfflineAlert>
    </Modal>
  );
}

type SheetProps = Omit<ActionSheetProps, 'isModalVisible' | 'closeModal'> & {
  isVisible: boolean;
  close: () => void;
  onGone: () => void;
};

function Sheet({
  title,
  centerSheet = false,
  hidePulldownLine = false,
  renderClose = false,
  showPullDownLinewithTitle = false,
  showUnderLine = false,
  swipeDirection = 'down',
  propagateSwipe = false,
  disableAvoidKeyboard = false,
  children,
  ...visibility
}: SheetProps) {
  const { isVisible, close } = visibility;
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { transform, shown, measure, follow } = useSheetMotion(visibility);
  const hasHeader = !(hidePulldownLine && title === '');

  return (
    <GestureHandlerRootView style={styles.screen}>
      <KeyboardAvoidingView
        behavior="padding"
        enabled={!disableAvoidKeyboard}
        pointerEvents={isVisible ? 'box-none' : 'none'}
        style={[styles.room, centerSheet ? styles.centred : styles.atBottom]}
      >
        <Animated.View
          pointerEvents="box-none"
          onLayout={measure}
          style={[centerSheet ? styles.middle : styles.wide, { transform }]}
        >
          {renderClose && (
            <Pressable role="button" aria-label="Close" onPress={close} style={styles.close}>
              <SvgImage icon="closeCross" width={15} height={15} color={colors.white} />
            </Pressable>
          )}
          <Draggable
            {...follow(swipeDirection)}
            isEnabled={!propagateSwipe}
            style={[
              styles.panel,
              centerSheet
                ? [styles.card, { minHeight: height / 2, maxHeight: height - 200 }]
                : [styles.sheet, { maxHeight: height - 100, paddingBottom: bottom }],
            ]}
          >
            {showPullDownLinewithTitle && <DragLine />}
            {hasHeader ? (
              <Draggable
                {...follow('down')}
                isEnabled={propagateSwipe || swipeDirection === 'left'}
                style={styles.header}
              >
                {title === '' ? (
                  <DragLine />
                ) : (
                  <Text numberOfLines={2} style={styles.title}>
                    {title}
                  </Text>
                )}
              </Draggable>
            ) : (
              <View style={styles.space} />
            )}
            {showUnderLine && <View style={styles.underLine} />}
            {children}
          </Draggable>
        </Animated.View>
      </KeyboardAvoidingView>
      <Animated.View style={[styles.backdrop, { opacity: shown }]}>
        <Pressable
          isStill
          role="button"
          aria-label="Close"
          aria-hidden={renderClose}
          tabIndex={renderClose ? -1 : 0}
          onPress={close}
          style={styles.screen}
        />
      </Animated.View>
      <SnackbarHost />
    </GestureHandlerRootView>
  );
}

const DragLine = () => <View style={styles.dragLine} />;

type ActionSheetItemProps<Data> = {
  id?: string;
  data?: Data;
  label: string;
  active?: boolean;
  onPress: (item: { id?: string; data?: Data; label: string }) => void;
};

/** A row that can be chosen. */
export const ActionSheetItem = <Data,>({
  id,
  data,
  label,
  active = false,
  onPress,
}: ActionSheetItemProps<Data>) => (
  <Pressable
    role="button"
    aria-pressed={active || undefined}
    onPress={() => onPress({ id, data, label })}
    style={[styles.item, active && styles.activeItem]}
  >
    <Text style={styles.itemLabel}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  room: { flex: 1, zIndex: 1 },
  atBottom: { justifyContent: 'flex-end' },
  centred: { justifyContent: 'center', alignItems: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  wide: { width: '100%' },
  middle: { width: '90%' },
  close: { alignSelf: 'flex-end', height: 40, marginRight: 20 },
  panel: { backgroundColor: colors.white },
  sheet: {
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    boxShadow: `0 -3px 3px ${colors.shadowColor}`,
  },
  card: {
    borderRadius: 15,
    overflow: 'hidden',
    justifyContent: 'center',
  },
  header: {
    minHeight: 40,
    alignItems: 'center',
    paddingHorizontal: 20,
    backgroundColor: colors.white,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
  },
  space: { height: 15 },
  title: {
    marginTop: 15,
    marginBottom: 5,
    textAlign: 'center',
    color: colors.black,
    fontFamily: font.bold,
    fontSize: fontSize.average,
  },
  dragLine: {
    alignSelf: 'center',
    width: 55,
    height: 3,
    marginVertical: 10,
    borderRadius: 2.5,
    backgroundColor: colors.textInput,
  },
  underLine: { height: 1, marginVertical: 4, backgroundColor: colors.lightGray },
  item: {
    padding: 15,
    borderBottomWidth: 1,
    borderColor: colors.lightBlue,
    backgroundColor: colors.white,
  },
  activeItem: { backgroundColor: colors.lightBlue },
  itemLabel: {
    paddingHorizontal: 10,
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.average,
  },
});
