import { useEffect, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onBackButton } from '../platform/backButton';
import { GestureHandlerRootView } from '../platform/gestures';
import { colors } from '../theme/colors';
import { Dimension } from '../theme/designFrame';
import { font, fontSize } from '../theme/fonts';
import { SnackbarHost } from './SnackbarHost';
import { SvgImage } from './SvgImage';
import { Text } from './Text';
import { useDrag } from './useDrag';
import { useNativeDriver } from './usePressScale';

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
  /** The content scrolls, so that only the header closes the sheet by a swipe. */
  propagateSwipe?: boolean;
  disableAvoidKeyboard?: boolean;
  children?: ReactNode;
};

/** How far a swipe must go to close the sheet, in points. */
const SWIPE = 100;

/** The app's sheet: it rises over the page and holds whatever the screen puts into it. */
export function ActionSheet({
  isModalVisible,
  closeModal,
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
}: ActionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const { isDrawn, place, backdrop } = useRise(isModalVisible);
  // On its way out it takes the rest of a double tap, and does nothing with it.
  const close = isModalVisible ? closeModal : undefined;

  useEffect(() => close && onBackButton(close), [close]);

  const isLeft = swipeDirection === 'left';
  const settle = (shouldClose: boolean) => {
    // It comes back unless the screen lets it go.
    Animated.spring(place, { toValue: { x: 0, y: 0 }, bounciness: 0, useNativeDriver }).start();
    if (shouldClose) close?.();
  };
  const swipe = useDrag({
    wants: ({ dx, dy }) => (isLeft ? -dx > 8 && -dx > Math.abs(dy) : dy > 8 && dy > Math.abs(dx)),
    onMove: ({ dx, dy }) =>
      place.setValue(isLeft ? { x: Math.min(0, dx), y: 0 } : { x: 0, y: Math.max(0, dy) }),
    onEnd: (way) => settle(way !== undefined && (isLeft ? -way.dx : way.dy) > SWIPE),
  });
  const pull = useDrag({
    wants: ({ dy }, { nativeEvent }) => dy > 0 && nativeEvent.pageY < Dimension.height / 6,
    onMove: ({ dy }) => place.setValue({ x: 0, y: Math.max(0, dy) }),
    onEnd: (way) => settle(way !== undefined && way.dy > SWIPE),
  });

  const header =
    hidePulldownLine && title === '' ? (
      <View style={styles.space} />
    ) : (
      <View style={styles.header} {...(propagateSwipe ? swipe : pull)}>
        {title === '' ? <DragLine /> : <Text style={styles.title}>{title}</Text>}
      </View>
    );

  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isDrawn}
      onRequestClose={close}
      aria-label={title || undefined}
    >
      <GestureHandlerRootView style={styles.screen}>
        <KeyboardAvoidingView
          behavior="padding"
          enabled={!disableAvoidKeyboard}
          pointerEvents={isModalVisible ? 'box-none' : 'none'}
          style={[styles.room, centerSheet ? styles.centred : styles.atBottom]}
        >
          <Animated.View
            pointerEvents="box-none"
            style={[
              centerSheet ? styles.middle : styles.wide,
              { transform: place.getTranslateTransform() },
            ]}
          >
            {renderClose && (
              <Pressable
                role="button"
                aria-label="Close"
                hitSlop={12}
                onPress={close}
                style={styles.close}
              >
                <SvgImage icon="closeCross" width={15} height={15} color={colors.white} />
              </Pressable>
            )}
            <View
              style={[
                styles.panel,
                centerSheet ? styles.card : [styles.sheet, { paddingBottom: bottom }],
              ]}
              {...(propagateSwipe ? undefined : swipe)}
            >
              {showPullDownLinewithTitle && <DragLine />}
              {header}
              {showUnderLine && <View style={styles.underLine} />}
              {children}
            </View>
          </Animated.View>
        </KeyboardAvoidingView>
        <Animated.View style={[styles.backdrop, { opacity: backdrop }]}>
          <Pressable
            role="button"
            aria-label="Close"
            aria-hidden={renderClose}
            focusable={!renderClose}
            onPress={close}
            style={styles.screen}
          />
        </Animated.View>
        <SnackbarHost />
      </GestureHandlerRootView>
    </Modal>
  );
}

const DragLine = () => <View style={styles.dragLine} />;

/** Moves the sheet in and out. It is drawn until it has left the screen. */
function useRise(isVisible: boolean) {
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  const [place] = useState(() => new Animated.ValueXY({ x: 0, y: Dimension.height }));

  useEffect(() => {
    const move = Animated.timing(place, {
      toValue: { x: 0, y: isVisible ? 0 : Dimension.height },
      duration: 250,
      useNativeDriver,
    });
    move.start(({ finished }) => finished && !isVisible && setIsDrawn(false));
    return () => move.stop();
  }, [isVisible, place]);

  const backdrop = place.y.interpolate({
    inputRange: [0, Dimension.height],
    outputRange: [0.6, 0],
  });
  return { isDrawn, place, backdrop };
}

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
    aria-selected={active}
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
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
  wide: { width: '100%' },
  middle: { width: '90%' },
  close: { alignSelf: 'flex-end', height: 40, marginRight: 20 },
  panel: { backgroundColor: colors.white },
  sheet: {
    maxHeight: Dimension.height - 100,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    boxShadow: `0 -3px 3px ${colors.shadowColor}`,
  },
  card: {
    minHeight: Dimension.height / 2,
    maxHeight: Dimension.height - 200,
    borderRadius: 15,
    overflow: 'hidden',
    justifyContent: 'center',
  },
  header: {
    height: 40,
    alignItems: 'center',
    backgroundColor: colors.white,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
  },
  space: { height: 15 },
  title: {
    marginTop: 15,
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
  item: { padding: 15, backgroundColor: colors.white },
  activeItem: { backgroundColor: colors.lightBlue },
  itemLabel: {
    paddingHorizontal: 10,
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.average,
  },
});
