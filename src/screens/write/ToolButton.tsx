import { SvgImage, type IconName } from '../../components/SvgImage';
import { Pressable } from '../../platform/pressable';

type ToolButtonProps = { icon: IconName; label: string; onPress: () => void };

/** Adds something to what is being written. */
export const ToolButton = ({ icon, label, onPress }: ToolButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress}>
    <SvgImage icon={icon} width={41} height={40} color="none" />
  </Pressable>
);
