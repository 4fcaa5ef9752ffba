import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet } from 'react-native';

import { askToLogIn } from '../components/sheets/LoginPrompt';
import { SvgImage, type IconName } from '../components/SvgImage';
import { Text } from '../components/Text';
import { Box } from '../platform/box';
import { Pressable } from '../platform/pressable';
import { useIsSignedIn } from '../store/hooks';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import type { TabPages } from '../types/routes';

type TabLook = {
  label: string;
  icon: IconName;
  width: number;
  height: number;
  stroke?: boolean;
  padding?: number;
};

const looks: Record<string, TabLook> = {
  HomePlate: { label: 'Home Plate', icon: 'home', width: 30, height: 30 },
  lockerRoom: { label: 'Locker Room', icon: 'profile', width: 25, height: 25, stroke: true },
  VarnoTourney: {
    label: 'March Madness',
    icon: 'VarnoTourney',
    width: 25,
    height: 23,
    padding: 3,
  },
  PressBoxWidget: { label: 'Scores Plus', icon: 'store', width: 30, height: 25, stroke: true },
  Fanzone: { label: 'Fan Zone', icon: 'fanzone', width: 30, height: 30, stroke: true },
} satisfies Record<keyof TabPages, TabLook>;

/** The library's own bar would be a fifth of all that the start draws: each icon twice, in six views. */
export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const isSignedIn = useIsSignedIn();
  return (
    <Box role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map(({ key, name, params }, index) => {
        const isOpen = index === state.index;
        const open = () => {
          const press = { type: 'tabPress', target: key, canPreventDefault: true } as const;
          const { defaultPrevented } = navigation.emit(press);
          if (!isOpen && !defaultPrevented) navigation.navigate(name, params);
        };
        // Guests have no locker room: they are asked to log in and stay where they are.
        const isClosed = name === 'lockerRoom' && !isSignedIn;
        return (
          <Tab
            key={key}
            {...looks[name]}
            isOpen={isOpen}
            onPress={isClosed ? () => askToLogIn({ from: 'Home' }) : open}
          />
        );
      })}
    </Box>
  );
}

type TabProps = TabLook & { isOpen: boolean; onPress: () => void };

const Tab = ({ label, padding = 0, isOpen, onPress, ...icon }: TabProps) => (
  <Pressable role="tab" aria-selected={isOpen} onPress={onPress} style={styles.tab}>
    <Box style={styles.icon}>
      <Box style={[styles.pill, { paddingVertical: padding }, isOpen && styles.open]}>
        <SvgImage {...icon} color={isOpen ? colors.white : colors.idleTab} />
      </Box>
    </Box>
    <Text
      numberOfLines={2}
      style={[styles.label, { color: isOpen ? colors.primary : colors.idleTab }]}
    >
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
    elevation: 8,
  },
  // On a small phone a long name takes a second line, and the bar is as much higher.
  tab: { flex: 1, alignItems: 'center', minHeight: 50, paddingVertical: 3 },
  icon: { height: 30, justifyContent: 'center' },
  pill: { borderRadius: 30, paddingHorizontal: 10 },
  open: { backgroundColor: colors.primary },
  label: {
    maxWidth: '100%',
    textAlign: 'center',
    fontFamily: font.medium,
    fontSize: fontSize.smallest,
    lineHeight: 13,
  },
});
