import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgImage, type IconName } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { Pressable } from '../../../platform/pressable';
import { colors } from '../../../theme/colors';
import { font, fontSize } from '../../../theme/fonts';

export const LIST_BAR_HEIGHT = 50;

type ListBarProps = {
  title?: string;
  /** Buttons that narrow the list down. */
  children: ReactNode;
};

/** Stands above a list of zones or invitations. */
export const ListBar = ({ title, children }: ListBarProps) => (
  <View style={styles.bar}>
    {title && (
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

type ListBarButtonProps = {
  icon: IconName;
  label: string;
  /** A small tick tells that it is at work. */
  isOn?: boolean;
  onPress: () => void;
};

export const ListBarButton = ({ icon, label, isOn = false, onPress }: ListBarButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-pressed={isOn || undefined}
    onPress={onPress}
    style={styles.button}
  >
    <SvgImage icon={icon} width={18} height={18} color={colors.black} />
    {isOn && (
      <View style={styles.tick}>
        <SvgImage icon="acceptedIcon" width={14} height={14} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: LIST_BAR_HEIGHT,
    paddingLeft: 15,
    paddingRight: 10,
  },
  title: { flex: 1, color: colors.black, fontFamily: font.bold, fontSize: fontSize.medium },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  tick: { position: 'absolute', right: -5 },
});
