/*
 * Checks that `MediaPreview` forgets how far it was scrolled once a single photo is left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';

import { MediaPreview } from './MediaPreview';

const photos = (...names: string[]) =>
  names.map((name) => ({ type: 'image' as const, url: `${name}.jpg` }));

test('after all but one were removed, the next ones are counted from the first', () => {
  const preview = (...names: string[]) => <MediaPreview media={photos(...names)} />;
  render(preview('a', 'b'));
  const { width } = Dimensions.get('window');
  // An offset of one whole width means the second photo, hence '2 / 2'.
  const nativeEvent = { contentOffset: { x: width }, layoutMeasurement: { width } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  expect(screen.getByText('2 / 2')).toBeOnTheScreen();

  // A position kept from before would read '2 / 3' at the end.
  screen.rerender(preview('a'));
  screen.rerender(preview('a', 'c', 'd'));
  expect(screen.getByText('1 / 3')).toBeOnTheScreen();
});
