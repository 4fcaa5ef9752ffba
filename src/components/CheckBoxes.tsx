/*
 * Offers tick and radio controls whose chosen state belongs to the parent: they draw what they are
 * given and report presses, but don't flip themselves. Two are pressable rows, and two are bare
 * marks for use inside a row that handles the press. Only the sliding row keeps state of its own,
 * its measured width and an animated fill, and an effect moves the fill whenever the choice or the
 * width changes.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Image } from '../platform/image';
import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { disc } from '../theme/styles';
import { SvgImage, type IconName } from './SvgImage';
import { Text } from './Text';

type CustomCheckBoxProps = {
  value: boolean;
  /**
   * Gets the opposite of the current `value`. The tick changes once the parent passes the new
   * value back.
   */
  onValueChange: (value: boolean) => void;
  /**
   * When it is missing or empty, no text is drawn and the box has no spoken name from here.
   */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
};

export const CustomCheckBox = ({
  value,
  onValueChange,
  label,
  labelStyle,
}: CustomCheckBoxProps) => (
  <Pressable
    role="checkbox"
    aria-checked={value}
    aria-label={label}
    onPress={() => onValueChange(!value)}
    style={styles.row}
  >
    <View style={[styles.box, { borderColor: value ? 'red' : 'black' }]}>
      {value && <SvgImage icon="simpleTick" width={12} height={12} color="red" />}
    </View>
    {label ? <Text style={labelStyle}>{label}</Text> : null}
  </Pressable>
);

/** A check box without a button: the row around it is pressed. */
export const TickBox = ({
  isTicked,
  style,
}: {
  /**
   * The ticked look comes after `style`, so its background wins over the caller's while ticked.
   */
  isTicked: boolean;
  /** Its place, and its look while it is empty. */
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.tickBox, style, isTicked && styles.ticked]}>
    {isTicked && <SvgImage icon="simpleTick" width={10} height={10} color={colors.white} />}
  </View>
);

/**
 * `color` fills the dot and `ringColor` draws the ring, which looks the same whether chosen or
 * not.
 */
type RadioRingProps = { isChosen: boolean; color: string; ringColor: string };

/** A radio button without a button: the row around it is pressed. */
export const RadioRing = ({ isChosen, color, ringColor }: RadioRingProps) => (
  <View style={[styles.ring, { borderColor: ringColor }]}>
    {isChosen && <View style={[styles.dot, { backgroundColor: color }]} />}
  </View>
);

/**
 * `Data` ties the type of `data` to what `onPress` receives, so a caller gets its own row type
 * back without a cast.
 */
type CustomCheckButtonProps<Data> = {
  id?: string;
  data?: Data;
  /**
   * Set by the parent. A press reports the row and leaves this as it was.
   */
  active?: boolean;
  label?: string;
  activeColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
  /**
   * Wins over `iconImage` when both are given.
   */
  icon?: IconName;
  /** The address of a picture, for rows without an icon. */
  iconImage?: string;
  onPress?: (row: { id?: string; data?: Data }) => void;
};

/** A row that can be chosen. A colour slides over it when it is. */
export function CustomCheckButton<Data>({
  id,
  data,
  active = false,
  label = '--',
  activeColor = colors.primary,
  activeTextColor = colors.white,
  inactiveTextColor = colors.unselectText,
  icon,
  iconImage,
  onPress,
}: CustomCheckButtonProps<Data>) {
  // Zero until the first layout. A row that starts out active therefore aims at 0 first; when the
  // layout reports, say, 320, the effect runs again and the colour slides from 0 to 320.
  const [width, setWidth] = useState(0);
  // Held in state with a lazy initialiser so that one value lasts through all renders. A new one
  // in each render would lose the fill's position.
  const [fill] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver can't animate a layout property such as width, so this runs in JavaScript.
    const slide = Animated.timing(fill, {
      toValue: active ? width : 0,
      duration: 300,
      useNativeDriver: false,
    });
    slide.start();
    // Stops the old slide before the next one starts, and on unmount. A row switched off while its
    // fill is at 160 goes back from 160 rather than jumping to full width first.
    return () => slide.stop();
  }, [active, fill, width]);

  return (
    <Pressable
      role="checkbox"
      aria-checked={active}
      aria-label={label}
      onPress={() => onPress?.({ id, data })}
      style={styles.button}
    >
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.track}>
        <Animated.View style={[styles.fill, { width: fill, backgroundColor: activeColor }]} />
      </View>
      {icon ? (
        <SvgImage
          icon={icon}
          width={35}
          height={35}
          color={active ? colors.white : inactiveTextColor}
        />
      ) : iconImage ? (
        <Image source={{ uri: iconImage }} style={styles.picture} />
      ) : null}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, { color: active ? activeTextColor : inactiveTextColor }]}
      >
        {label}
      </Text>
      {active && (
        <View style={styles.tick}>
          <SvgImage icon="tickIcon" />
        </View>
      )}
    </Pressable>
  );
}

/**
 * The track lies at -1 to stay behind icon and label, and the button's own `zIndex` of 0 keeps it
 * in front of the row's white background. As the track is absolutely placed, the row's padding
 * doesn't narrow it, and the measured width spans the padding too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: 16,
    height: 16,
    marginRight: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
  },
  tickBox: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
  },
  ticked: { backgroundColor: colors.secondary },
  ring: { ...disc(20), borderWidth: 2 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  button: {
    zIndex: 0,
    flexDirection: 'row',
    alignItems: 'center',
    // Long names are smaller, their rows aren't.
    minHeight: 40,
    padding: 10,
    borderRadius: 5,
    borderBottomWidth: 1,
    borderColor: colors.lightBlue,
    backgroundColor: colors.white,
  },
  track: { ...StyleSheet.absoluteFill, zIndex: -1 },
  fill: { height: '100%', borderRadius: 5 },
  picture: { width: 35, height: 35 },
  label: {
    flex: 1,
    marginLeft: 10,
    // Room for the tick.
    marginRight: 40,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
  },
  tick: { position: 'absolute', top: 0, bottom: 0, right: 20, justifyContent: 'center' },
});
