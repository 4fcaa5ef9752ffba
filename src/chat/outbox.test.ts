import { failedIn, isLost } from './outbox';

jest.mock('../platform/uploadFile', () => ({ isStillThere: (url: string) => url === 'kept.jpg' }));
jest.mock('../services/session', () => {
  const photo = (url: string) => ({ attachments: [{ url, name: 'photo.jpg' }] });
  const left = [
    { _id: 'on its way' },
    { _id: 'not sent', error: { code: 503 } },
    { _id: 'reply to nothing', error: { code: 404 } },
    { _id: 'photo', data: photo('kept.jpg') },
    { _id: 'photo that is gone', data: photo('gone.jpg') },
  ];
  const saved = JSON.stringify(left.map((message) => ({ place: 'here', message })));
  return {
    ...jest.requireActual('../services/session'),
    getUnsentMessages: async () => saved,
  };
});

test('after a restart nothing unsent is missing, and what can’t be sent any more is known', async () => {
  await new Promise(setImmediate);
  expect(failedIn('here').map((message) => [message._id, isLost(message)])).toEqual([
    ['on its way', false],
    ['not sent', false],
    ['reply to nothing', true],
    ['photo', false],
    ['photo that is gone', true],
  ]);
});
