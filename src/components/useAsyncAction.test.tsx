import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { navigationRef } from '../services/navigation';
import { useAsyncAction } from './useAsyncAction';

const Stack = createNativeStackNavigator();

let run: ReturnType<typeof useAsyncAction>['run'];
let show: (menu?: string) => void;

function Post() {
  const [menu, setMenu] = useState<string>();
  const action = useAsyncAction(menu);
  useEffect(() => {
    run = action.run;
    show = setMenu;
  }, [action.run]);
  return null;
}
const Elsewhere = () => null;

const steps = {
  'open the post': () => navigationRef.navigate('Post'),
  'go on': () => navigationRef.navigate('Elsewhere'),
  'come back': () => navigationRef.goBack(),
  'go home': () => navigationRef.dispatch(StackActions.popToTop()),
  'open the menu': () => show('menu'),
  'close the menu': () => show(undefined),
};
type Step = keyof typeof steps;

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Elsewhere} />
        <Stack.Screen name="Post" component={Post} />
        <Stack.Screen name="Elsewhere" component={Elsewhere} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(steps['open the post']);
});

const stories: [step: 'here' | 'elsewhere', who: string, before: Step[], meanwhile: Step[]][] = [
  ['here', 'stayed', [], []],
  ['elsewhere', 'went on', [], ['go on']],
  ['here', 'went on and came back', [], ['go on', 'come back']],
  ['elsewhere', 'closed the page', [], ['come back']],
  ['elsewhere', 'closed the page and opened it anew', [], ['come back', 'open the post']],
  ['here', 'stayed in the menu', ['open the menu'], []],
  ['elsewhere', 'closed the menu', ['open the menu'], ['close the menu']],
  [
    'elsewhere',
    'closed the menu and opened it anew',
    ['open the menu'],
    ['close the menu', 'open the menu'],
  ],
];

test.each(stories)('takes the step for %s: who %s', async (step, _who, before, meanwhile) => {
  before.forEach((step) => act(steps[step]));
  const taken: string[] = [];
  let answer = () => {};
  const action = async () => {
    await new Promise<void>((resolve) => (answer = resolve));
    return { here: () => taken.push('here'), elsewhere: () => taken.push('elsewhere') };
  };
  act(() => void run(action));
  meanwhile.forEach((step) => act(steps[step]));
  await act(async () => answer());
  expect(taken).toEqual([step]);
});

test.each<[string, Step[], times: number]>([
  ['waits for who went on', ['come back'], 1],
  ['is dropped once its page has closed', ['go home', 'open the post'], 0],
])('a mere step %s', async (_title, afterwards, times) => {
  const step = jest.fn();
  let answer = () => {};
  act(() => {
    run(async () => {
      await new Promise<void>((resolve) => (answer = resolve));
      return step;
    });
  });
  act(steps['go on']);
  await act(async () => answer());
  expect(step).not.toHaveBeenCalled();
  afterwards.forEach((next) => act(steps[next]));
  expect(step).toHaveBeenCalledTimes(times);
});
