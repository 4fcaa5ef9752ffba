import { View, type DimensionValue } from 'react-native';

import { colors } from '../theme/colors';
import { fontSize } from '../theme/fonts';
import { AnimatedButton, blueOutline } from './AnimatedButton';
import { useAsyncAction, type NextStep } from './useAsyncAction';

type RowButtonProps = {
  title: string;
  isFilled?: boolean;
  width?: DimensionValue;
  height?: number;
  disabled?: boolean;
  /** Spins for another request, too. */
  isBusy?: boolean;
  /**
   * The button spins until this has ended. Returns the next step on the screen, as in `useAsyncAction`. After
   * `false`, as for a question, the next press counts at once.
   */
  onPress: () => Promise<NextStep> | false | void;
};

/** The small button at the end of a row. */
export function RowButton({
  title,
  isFilled = false,
  width = 90,
  height = 28,
  disabled,
  isBusy = false,
  onPress,
}: RowButtonProps) {
  const { run, isRunning } = useAsyncAction();
  const press = () => {
    const request = onPress();
    if (request) run(() => request);
    return request;
  };
  return (
    <View style={{ width }}>
      <AnimatedButton
        title={title}
        {...(isFilled ? { btnColor: colors.secondary } : blueOutline)}
        height={height}
        borderRadius={30}
        textStyle={{ fontSize: fontSize.small }}
        isLoading={isRunning || isBusy}
        disabled={disabled}
        onPress={press}
      />
    </View>
  );
}
