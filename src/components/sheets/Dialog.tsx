/*
 * Draws an alert card that its parent fills and opens through the ref, not through props.
 * `setValues` arms the buttons, stores the content and shows the window. The first press disarms
 * them, hides the window and leaves the button's action to a timeout. The content stays in state
 * until the next call replaces it, while signs and colours are looked up through the props
 * `icons`, `themes` and `buttonLook`.
 */
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { ICON_BLOCK, ICON_INFO, ICON_SUCCESS, REMOVE_ICON } from '../../icons/AlertIcons';
import { LOGOUT_DOOR_ICON } from '../../icons/FirstIcons';
import { Drawing } from '../../platform/drawing';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import { Text } from '../Text';
import { Window } from './Window';

/** The icons that both dialogs have. */
export const commonIcons = {
  success: ICON_SUCCESS,
  info: ICON_INFO,
  block: ICON_BLOCK,
  remove: REMOVE_ICON,
  logout: LOGOUT_DOOR_ICON,
};

export type DialogButton = {
  /**
   * Also the React key, so the buttons of one dialog need different titles.
   */
  title: string;
  /** Runs once the dialog has closed. */
  onPress?: () => void;
  /**
   * `Dialog` doesn't read the three colours itself: they reach `buttonLook` with the button, and
   * that returns what is drawn.
   */
  backgroundColor?: string;
  borderColor?: string;
  textColor?: string;
};

/**
 * What one call of `setValues` leaves behind. It is replaced as a whole, so an icon from an
 * earlier showing can't linger in the next.
 */
type Content<Theme, Icon> = {
  theme: Theme;
  title: string;
  description: string;
  buttons: DialogButton[];
  /**
   * Goes before the icon of the theme, for this showing only.
   */
  icon?: Icon;
};

export type DialogHandle<Theme, Icon> = {
  /** Fills the dialog and shows it. */
  setValues: (
    theme: Theme,
    title: string,
    description: string,
    buttons?: DialogButton[],
    icon?: Icon,
  ) => void;
};

/** The texts and the icon that a screen may change. */
export type DialogLook = {
  svgSize?: number;
  /**
   * Comes after the dialog's own style, so whatever it sets wins.
   */
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

type DialogProps<Theme extends string, Icon extends string> = DialogLook & {
  ref: Ref<DialogHandle<Theme, Icon>>;
  icons: Record<Icon, string>;
  /**
   * Each theme names its sign by a key of `icons`, not by the markup.
   */
  themes: Record<Theme, { circle: string; icon: Icon }>;
  /** Fills the shapes of the sign that have no colour of their own. */
  svgColor: string;
  /** Takes the place of the sign in its circle. */
  logo?: ReactNode;
  /**
   * Asked for every button at each drawing, so it should only compute. `fill` and `outline` colour
   * the button, `title` styles its words.
   */
  buttonLook: (
    button: DialogButton,
    theme: Theme,
  ) => { fill: string; outline: string; title: TextStyle };
};

/** The card that both of the app's dialogs are drawn with. Only its buttons close it. */
export function Dialog<Theme extends string, Icon extends string>({
  ref,
  icons,
  themes,
  svgColor,
  svgSize = 35,
  logo,
  titleStyle,
  descriptionStyle,
  buttonLook,
}: DialogProps<Theme, Icon>) {
  const [isShown, setIsShown] = useState(false);
  // Undefined until the first `setValues`, and until then nothing is drawn at all.
  const [content, setContent] = useState<Content<Theme, Icon>>();
  // One press for each showing: a double tap on "Delete" must not delete twice.
  const isArmed = useRef(false);

  // Without a dependency list the handle is made anew after each render. An older one works just
  // the same, since it touches only the ref and the state setters.
  useImperativeHandle(ref, () => ({
    // Left out, `buttons` becomes a single OK that just closes. An empty array is not replaced, so
    // pass at least one button, or nothing on the card can close it.
    setValues(theme, title, description, buttons = [{ title: 'OK' }], icon) {
      isArmed.current = true;
      setContent({ theme, title, description, buttons, icon });
      setIsShown(true);
    },
  }));

  const press = ({ onPress }: DialogButton) => {
    // A ref changes at once. State would still hold its old value for a second tap that comes
    // before the next render.
    if (!isArmed.current) return;
    isArmed.current = false;
    setIsShown(false);
    // After the dialog has gone: the action may show it again.
    setTimeout(() => onPress?.());
  };

  if (!content) return null;
  const { theme, title, description, buttons, icon } = content;

  // The description names the window when the title is empty, as in `setValues('danger', '',
  // 'Delete this post?')`.
  return (
    <Window transparent isShown={isShown} aria-label={title || description}>
      <View style={styles.screen}>
        <View style={styles.backdrop} />
        <View role="alertdialog" aria-label={title || description} style={styles.card}>
          {logo || (
            <View style={[styles.circle, { backgroundColor: themes[theme].circle }]}>
              <Drawing
                markup={icons[icon ?? themes[theme].icon]}
                width={svgSize}
                height={svgSize}
                fill={svgColor}
              />
            </View>
          )}
          {title ? (
            <Text textBreakStrategy="balanced" style={[styles.title, titleStyle]}>
              {title}
            </Text>
          ) : null}
          <Text
            numberOfLines={10}
            textBreakStrategy="balanced"
            style={[styles.description, descriptionStyle]}
          >
            {description}
          </Text>
          <View style={styles.buttons}>
            {buttons.map((button) => {
              const look = buttonLook(button, theme);
              return (
                <Pressable
                  key={button.title}
                  role="button"
                  onPress={() => press(button)}
                  style={[styles.button, { backgroundColor: look.fill, borderColor: look.outline }]}
                >
                  <Text
                    numberOfLines={1}
                    adjustsFontSizeToFit
                    style={[styles.buttonTitle, look.title]}
                  >
                    {button.title}
                  </Text>
                </Pressable>
              );
            })}
          </View>
        </View>
      </View>
    </Window>
  );
}

/** Between the buttons: a small phone needs the room for their words. */
const SIDE_BY_SIDE = Dimension.width < 360 ? 8 : 20;

/**
 * With a `Dimension.width` of 390 the card is 310 wide and 270 inside its padding, so two buttons
 * get (270 - 20) / 2 = 125 each. At 350 the narrower gap leaves them (230 - 8) / 2 = 111.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)', opacity: 0.6 },
  card: {
    width: Dimension.width - 80,
    maxWidth: '90%',
    padding: 20,
    borderRadius: 18,
    backgroundColor: colors.white,
    alignItems: 'center',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.6)',
  },
  circle: disc(55),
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
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: SIDE_BY_SIDE,
    height: 35,
    marginTop: 20,
  },
  button: {
    flex: 1,
    paddingHorizontal: 4,
    borderRadius: 100,
    borderWidth: 0.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonTitle: { fontFamily: font.medium },
});
