import type { TextProps } from 'react-native';

import { Text } from '../../components/Text';

const units = [
  ['year', 31_536_000],
  ['month', 2_592_000],
  ['week', 604_800],
  ['day', 86_400],
  ['hour', 3600],
  ['minute', 60],
  ['second', 1],
] as const;

/** "3 hours ago". */
export function timeAgo(time: string) {
  const elapsed = Math.floor((Date.now() - new Date(time).getTime()) / 1000);
  if (elapsed < 29) return 'Just now';
  for (const [unit, seconds] of units) {
    const count = Math.floor(elapsed / seconds);
    if (count > 0) return `${count} ${unit}${count === 1 ? '' : 's'} ago`;
  }
  return '';
}

/** How long ago something was made, as it was when the text was drawn. */
export const TimeAgo = ({ time, ...props }: TextProps & { time: string }) => (
  <Text {...props}>{timeAgo(time)}</Text>
);
