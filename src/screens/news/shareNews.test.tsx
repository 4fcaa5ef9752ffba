/*
 * Runs both ways of sharing news through a real store and navigator, and looks at what is posted
 * and what stays on the screen. Only the server and the choice of where to share are replaced.
 * `open` comes first in each test: it resets the server and draws the page, after which `share`
 * sends as if a place had been chosen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '../../api/client';
import { SnackbarHost } from '../../components/sheets/SnackbarHost';
import { configureStore } from '../../store';
import type { MainPages } from '../../types/routes';
import type { WhereToShare } from '../write/WhereToShare';
import { newsPages } from './pages';

/** What the choice of where to share was told last. */
let mockChoice: Parameters<typeof WhereToShare>[0];
// Keeps the latest props, so that `send` has the current words in it, and draws just the children,
// which leaves the caption within reach of the tests.
jest.mock('../write/WhereToShare', () => ({
  WhereToShare: (props: typeof mockChoice) => (mockChoice = props).children,
}));
jest.mock('../../api/client', () => ({ api: { post: jest.fn() } }));
const post = jest.mocked(api.post);

/**
 * `Before` exists only in this test, as a page to return to.
 */
type Pages = Pick<MainPages, keyof typeof newsPages> & { Before: undefined };
const Stack = createNativeStackNavigator<Pages>();

const news = {
  _id: 'news',
  title: 'Goats eat the net',
  content: 'The mascot has been given a salad.',
  game: 'NBA',
  image: '',
  time_ago: '',
};

async function open(name: keyof typeof newsPages, isShare?: boolean) {
  // The reset drops calls of earlier tests, so `calls[0]` is the first of this one. Success is the
  // answer unless a test sets another.
  post.mockReset().mockResolvedValue({ data: { status: 1, message: '', data: {} } });
  // The page under test lies on top of `Before`, so that it can close after sharing.
  const state = { routes: [{ name: 'Before' }, { name, params: { shareData: news, isShare } }] };
  render(
    <Provider store={configureStore()}>
      <NavigationContainer initialState={state}>
        <Stack.Navigator>
          <Stack.Screen name="Before">{() => null}</Stack.Screen>
          <Stack.Screen name="FullScreenNews" component={newsPages.FullScreenNews} />
          <Stack.Screen name="BreakingNewsShare" component={newsPages.BreakingNewsShare} />
        </Stack.Navigator>
      </NavigationContainer>
      <SnackbarHost />
    </Provider>,
  );
  // Lets work already under way settle before the test goes on.
  await act(async () => {});
}
const share = () => act(async () => mockChoice.send(['homeplate']));
/**
 * `queryByText` gives null instead of throwing, which lets the tests check that the page has gone.
 */
const title = () => screen.queryByText(news.title);

test('news is shared whole, with one’s own words', async () => {
  await open('FullScreenNews', true);
  fireEvent.changeText(screen.getByLabelText('Say something about this'), 'Poor net');
  await share();
  const told = { ...news, news_share_text: 'Poor net', is_news_post: 1 };
  expect(post.mock.calls[0][1]).toEqual({ news: told, shareId: ['homeplate'], tags: [] });
  // After a success the page has closed, and the title with it.
  expect(title()).toBeNull();
});

test('without words it goes out as it came', async () => {
  await open('BreakingNewsShare');
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  // The preview is gone, and this page gives the choice no children that could show the title.
  expect(title()).toBeNull();
  await share();
  expect(post.mock.calls[0][1]).toEqual({ news, shareId: ['homeplate'] });
});

// A refusal is told in the server's own words; an answer without data gets the general text.
test.each([
  ['a refusal', { status: 0, message: 'Too much news today.' }, 'Too much news today.'],
  ['an empty answer', undefined, 'Unknown error. Please try again'],
])('%s says why, and the words stay', async (_, data, why) => {
  await open('FullScreenNews', true);
  fireEvent.changeText(screen.getByLabelText('Say something about this'), 'Poor net');
  // Has to follow `open`, which would set the answer back to success.
  post.mockResolvedValue({ data });
  await share();
  // The article is on the screen with the typed words still in the caption, so nothing has to be
  // written twice.
  expect(title()).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Poor net')).toBeOnTheScreen();
  expect(screen.getByText(why)).toBeOnTheScreen();
});
