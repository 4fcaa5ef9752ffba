import { View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { useErrand, type NextStep } from '../../components/useErrand';
import { colors } from '../../theme/colors';
import { fontSize } from '../../theme/fonts';

type RowButtonProps = {
  title: string;
  isFilled?: boolean;
  width?: number;
  height?: number;
  disabled?: boolean;
  /** The button turns until its request has ended. What comes next on the screen is given back. */
  onPress: () => Promise<NextStep> | void;
};

/** The small button at the end of a row. */
export function RowButton({
  title,
  isFilled = false,
  width = 90,
  height = 28,
  disabled,
  onPress,
}: RowButtonProps) {
  const { run, isRunning } = useErrand();
  const press = () => {
    const request = onPress();
    if (request) run(() => request);
  };
  return (
    <View style={{ width }}>
      <AnimatedButton
        title={title}
        btnType={isFilled ? 'primary' : 'secondary'}
        btnColor={isFilled ? colors.secondary : colors.white}
        borderColor={colors.secondary}
        loadingcolor={isFilled ? colors.white : colors.secondary}
        height={height}
        borderRadius={30}
        textStyle={{ fontSize: fontSize.small }}
        isLoading={isRunning}
        disabled={disabled}
        onPress={press}
      />
    </View>
  );
}
