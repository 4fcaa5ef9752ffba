import { enqueue } from './requestQueue';

test('a request waits for the one before it, even for one that fails', async () => {
  const arrived: string[] = [];
  const send = (text: string, time: number) =>
    enqueue('here', async () => {
      await new Promise((resolve) => setTimeout(resolve, time));
      arrived.push(text);
      if (text === 'lost') throw new Error();
    }).catch(() => {});
  await Promise.all([send('slow', 30), send('lost', 20), send('quick', 0)]);
  expect(arrived).toEqual(['slow', 'lost', 'quick']);
});
