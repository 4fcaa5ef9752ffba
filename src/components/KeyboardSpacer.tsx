import { useEffect, useState } from 'react';
import { Animated, Easing, Keyboard, Platform } from 'react-native';

// Android tells of its keyboard only once it stands.
const moment = Platform.OS === 'android' ? 'Did' : 'Will';

/**
 * Lifts what stands above it over the keyboard, as the last field of a sheet. Kept because sheets may want it:
 * none does.
 */
export function KeyboardSpacer() {
  const [height, setHeight] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const moveTo = (toValue: number, duration: number) =>
      Animated.timing(progress, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      }).start();

    const listeners = [
      Keyboard.addListener(`keyboard${moment}Show`, ({ endCoordinates, duration }) => {
        setHeight(endCoordinates.height);
        setIsOpen(true);
        moveTo(1, duration);
      }),
      Keyboard.addListener(`keyboard${moment}Hide`, ({ duration }) => {
        setIsOpen(false);
        moveTo(0, duration);
      }),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [progress]);

  return <Animated.View style={{ height: isOpen ? Animated.multiply(progress, height) : 0 }} />;
}
