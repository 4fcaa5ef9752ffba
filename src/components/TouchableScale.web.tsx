import { Pressable } from '../platform/pressable.web';
import type { TouchableScaleProps } from './TouchableScale';

/** The browser's style sheet does the same without a line of script. */
export const TouchableScale = (props: TouchableScaleProps) =>
  // Called, not drawn: a feed has hundreds of these buttons.
  Pressable({ answer: 'spring', role: 'button', ...props });
