/*
 * Draws a modal dialog whose content arrives through an imperative handle instead of props. A call
 * of `setValues` arms the press guard, stores the content and raises the shown flag, and the
 * render then derives icon, circle and button colours from that content. A button press runs the
 * other way: it disarms the guard, hides the modal and leaves the button's action to a timer.
 * Content outlives the closing, so the card still has its words while it fades out.
 */
import { Image } from 'expo-image';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Modal, Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { ICON_ALERT, ICON_BLOCK, ICON_INFO, ICON_SUCCESS, REMOVE_ICON } from '../icons/AlertIcons';
import { LOGOUT_DOOR_ICON } from '../icons/CommonIcons';
import { colors } from '../theme/colors';
import { Dimension } from '../theme/designFrame';
import { font } from '../theme/fonts';
import { Images } from '../theme/images';
import { Drawing } from './SvgImage';
import { Text } from './Text';

const icons = {
  alert: ICON_ALERT,
  success: ICON_SUCCESS,
  info: ICON_INFO,
  block: ICON_BLOCK,
  remove: REMOVE_ICON,
  logout: LOGOUT_DOOR_ICON,
};
type AlertIcon = keyof typeof icons;

/**
 * `satisfies` checks the entries but keeps their literal keys, so `Content['theme']` accepts these
 * four names and no other string. `block` and `logout` have no theme: a caller reaches them
 * through the `icon` argument.
 */
const themes = {
  alert: { circle: 'rgba(227, 87, 87, 0.18)', icon: 'alert' },
  success: { circle: 'green', icon: 'success' },
  info: { circle: '#1e88e5', icon: 'info' },
  remove: { circle: 'rgba(227, 87, 87, 0.18)', icon: 'remove' },
} satisfies Record<string, { circle: string; icon: AlertIcon }>;

export type AlertButton = {
  title: string;
  /** Runs once the dialog has closed. */
  onPress?: () => void;
  /**
   * Falls back to `defaultButtonStyle.color`. The result also decides how the title is coloured,
   * see `titleColour`.
   */
  backgroundColor?: string;
  borderColor?: string;
  /** Counts on a coloured button only. */
  textColor?: string;
};

/**
 * One showing's worth of content. `setValues` replaces it whole, so an icon or a button from the
 * last showing can't linger.
 */
type Content = {
  theme: keyof typeof themes;
  title: string;
  description: string;
  /**
   * Titles serve as React keys, so two buttons of one dialog need different ones.
   */
  buttons: AlertButton[];
  /**
   * Replaces the theme's icon; the circle keeps the theme's colour.
   */
  icon?: AlertIcon;
};

export type AlertHandle = {
  /** Fills the dialog and shows it. */
  setValues: (
    theme: Content['theme'],
    title: string,
    description: string,
    buttons?: AlertButton[],
    icon?: AlertIcon,
  ) => void;
};

type AlertViewProps = {
  ref: Ref<AlertHandle>;
  /** Shows the brand in place of an icon. */
  renderVarnoLogo?: boolean;
  svgColor?: string;
  svgSize?: number;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  defaultButtonStyle?: { color: string; textStyle: TextStyle };
  /**
   * Beats a button's own `textColor`, but on a coloured button only.
   */
  buttonTextColor?: string;
};

/**
 * Faces that count as coloured. The comparison is by exact string: '#e35757' in small letters
 * would not match.
 */
const COLOURED = ['#E35757', colors.primary, colors.secondary];

/** The app's general dialog. A screen holds one and fills it through `setValues`. */
export function AlertView({
  ref,
  renderVarnoLogo = false,
  svgColor = colors.chatRed,
  svgSize = 35,
  titleStyle,
  descriptionStyle,
  defaultButtonStyle = { color: 'white', textStyle: { color: 'black', fontSize: 14 } },
  buttonTextColor,
}: AlertViewProps) {
  const [isShown, setIsShown] = useState(false);
  // Undefined until the first `setValues`; until then the component renders nothing.
  const [content, setContent] = useState<Content>();
  // One press for each showing: a double tap on "Delete" must not delete twice.
  const isArmed = useRef(false);

  useImperativeHandle(ref, () => ({
    // The default stands in for a missing list, not for an empty one. Pass at least one button,
    // because a button press is what hides the dialog; one without `onPress`, like this 'OK', just
    // closes it.
    setValues(theme, title, description, buttons = [{ title: 'OK' }], icon) {
      isArmed.current = true;
      setContent({ theme, title, description, buttons, icon });
      setIsShown(true);
    },
  }));

  const press = ({ onPress }: AlertButton) => {
    // The guard is a ref because it changes at once. A state value would still read as armed if
    // the second tap came before the next render.
    if (!isArmed.current) return;
    isArmed.current = false;
    setIsShown(false);
    // After the dialog has gone: the action may show it again.
    setTimeout(() => onPress?.());
  };

  // Must stay below the hooks, which have to run in the same order in each render.
  if (!content) return null;
  const theme = themes[content.theme];

  // Picks the title's style from the button's face. A '#E35757' button with `textColor` 'white'
  // and no `buttonTextColor` gets the default text style, size 14, in white. A button whose face
  // isn't in `COLOURED` gets `colors.secondary`, and its `textColor` is ignored.
  const titleColour = ({ backgroundColor, textColor }: AlertButton): TextStyle => {
    if (!COLOURED.includes(backgroundColor ?? defaultButtonStyle.color)) {
      return { color: colors.secondary };
    }
    // The colour comes after the spread, or the default text style's own colour would win.
    return {
      ...defaultButtonStyle.textStyle,
      color: buttonTextColor ?? textColor ?? defaultButtonStyle.textStyle.color ?? 'black',
    };
  };

  return (
    <Modal transparent statusBarTranslucent animationType="fade" visible={isShown}>
      <View style={styles.screen}>
        <View style={styles.backdrop} />
        <View
          role="alertdialog"
          aria-label={content.title || content.description}
          style={styles.card}
        >
          {renderVarnoLogo ? (
            <Image source={Images.main.varnoSportsMedia} contentFit="contain" style={styles.logo} />
          ) : (
            <View style={[styles.circle, { backgroundColor: theme.circle }]}>
              <Drawing
                markup={icons[content.icon ?? theme.icon]}
                width={svgSize}
                height={svgSize}
                fill={svgColor}
              />
            </View>
          )}
          {content.title ? <Text style={[styles.title, titleStyle]}>{content.title}</Text> : null}
          <Text numberOfLines={10} style={[styles.description, descriptionStyle]}>
            {content.description}
          </Text>
          <View style={styles.buttons}>
            {content.buttons.map((button) => (
              <Pressable
                key={button.title}
                role="button"
                onPress={() => press(button)}
                style={[
                  styles.button,
                  {
                    backgroundColor: button.backgroundColor ?? defaultButtonStyle.color,
                    borderColor: button.borderColor ?? colors.mediumGray,
                  },
                ]}
              >
                <Text numberOfLines={1} style={[styles.buttonTitle, titleColour(button)]}>
                  {button.title}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * The backdrop's alpha and opacity multiply: 0.8 × 0.6 darkens the page by 0.48. Buttons share
 * their row equally: in a frame 390 wide, two of them get (390 - 80 - 40 - 20) / 2 = 125 each.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)', opacity: 0.6 },
  card: {
    width: Dimension.width - 80,
    padding: 20,
    borderRadius: 18,
    backgroundColor: colors.white,
    alignItems: 'center',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.6)',
  },
  logo: { width: 130, height: 50, marginVertical: 10 },
  circle: {
    width: 55,
    height: 55,
    borderRadius: 35,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    width: '100%',
    marginTop: 25,
    textAlign: 'center',
    color: 'black',
    fontFamily: font.semiBold,
    fontSize: 20,
  },
  description: {
    marginTop: 15,
    textAlign: 'center',
    color: '#263238',
    fontFamily: font.regular,
    fontSize: 14,
  },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 20, height: 35, marginTop: 20 },
  buttonTitle: { fontFamily: font.medium },
  button: {
    flex: 1,
    borderRadius: 100,
    borderWidth: 0.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
