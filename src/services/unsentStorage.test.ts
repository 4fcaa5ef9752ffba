import AsyncStorage from '@react-native-async-storage/async-storage';

import { unsentStorage } from './unsentStorage';

type Draft = { text: string };

test('two windows keep what is written in either, and nothing that one of them has sent', async () => {
  await AsyncStorage.setItem('USER_ID', 'maya');
  const [one, other, later] = [1, 2, 3].map(() => unsentStorage<Draft>('DRAFT', 'DRAFTS'));
  await one.save('maya', [{ text: 'sent soon' }]);
  const [seen] = await other.read();
  await one.save('maya', [{ text: 'in one' }]);
  await other.save('maya', [{ text: 'in the other' }, seen]);
  expect(await later.read()).toEqual([{ text: 'in the other' }, { text: 'in one' }]);
});

test('what its author doesn’t come back for goes after a month', async () => {
  const storage = unsentStorage<Draft>('MESSAGE', 'UNSENT_MESSAGES');
  await AsyncStorage.setItem('USER_ID', 'leo');
  await storage.save('leo', [{ text: 'old' }]);
  const days = (count: number) => Date.now() + count * 24 * 60 * 60 * 1000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(days(40));
  expect(await storage.read()).toHaveLength(1);
  await AsyncStorage.setItem('USER_ID', 'maya');
  expect(await storage.read()).toEqual([]);
  clock.mockRestore();
  await AsyncStorage.setItem('USER_ID', 'leo');
  expect(await storage.read()).toEqual([]);
});
