/*
 * Renders the strip with the picture viewer and the navigation replaced by functions that write
 * down what would open. The tests then compare the buttons on show and the latest note after a
 * tap.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';

import type { MediaType } from '../../types/records';
import { MediaStrip } from './MediaStrip';

/**
 * Shared by all tests and never emptied, so they look at the last entry only.
 */
const happened: string[] = [];
jest.mock('../../components/PictureViewer', () => ({
  showPictures: (photos: string[], index: number) => happened.push(`${photos} at ${index}`),
}));
jest.mock('../../services/navigation', () => ({
  openPage: (name: string, { videoUrl }: { videoUrl: string }) =>
    happened.push(`${name} ${videoUrl}`),
}));

const PHOTO = 'Open the photo';
const VIDEO = 'Play the video';

// what is shown, the items that have come, of how many, the buttons, what a tap on the last does
test.each<[string, MediaType, string, number, string[], string]>([
  ['three photos open together', 'image', 'abc', 3, [PHOTO, PHOTO, PHOTO], 'a,b,c at 2'],
  ['the third of more leads to all', 'image', 'abcd', 12, [PHOTO, PHOTO, '+9 more'], 'all'],
  ['a video plays by itself', 'video', 'ab', 2, [VIDEO, VIDEO], 'FullScreenVideo b'],
])('%s', (_title, type, letters, total, buttons, outcome) => {
  // One item for each letter, which is both its id and its url: "abcd" gives four items, though
  // the total may be 12.
  const items = [...letters].map((url) => ({ _id: url, url }));
  render(
    <MediaStrip items={items} total={total} type={type} onMore={() => happened.push('all')} />,
  );
  const shown = screen.getAllByRole('button');
  // A tile is known by its label. The button over the third has none, so its text is read: 12 - 3
  // gives "+9 more". The tile beneath it must not turn up as a button.
  const words = shown.map(
    (button) => button.props.accessibilityLabel ?? within(button).getByText(/./).props.children,
  );
  expect(words).toEqual(buttons);
  fireEvent.press(shown.at(-1)!);
  expect(happened.at(-1)).toBe(outcome);
});

test('an empty one says so', () => {
  render(<MediaStrip items={[]} total={0} type="video" onMore={() => {}} />);
  expect(screen.getByText('No Videos Found')).toBeTruthy();
});

test('a smaller copy of a photo is enough here, and the whole one opens', () => {
  const items = [{ _id: 'a', url: 'whole.jpg', url_medium: 'small.jpg' }];
  render(<MediaStrip items={items} total={1} type="image" onMore={() => {}} />);
  // The rendered tree contains the address of the picture it shows, so a search in its text tells
  // which copy was used.
  expect(JSON.stringify(screen.toJSON())).toMatch(/small.jpg/);
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/whole.jpg/);
  fireEvent.press(screen.getByRole('button'));
  expect(happened.at(-1)).toBe('whole.jpg at 0');
});
