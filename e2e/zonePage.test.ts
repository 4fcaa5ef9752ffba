import { expect, test, type Page } from './app';
import {
  bell,
  field,
  holdBack,
  openAs,
  openPostMenu,
  openTab,
  post,
  press,
  pressAgain,
  scrollToPost,
  zone,
} from './steps';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const followers = (page: Page, count: number) => button(page, `Followers, ${count}`);

async function openZone(page: Page, name: string) {
  await openTab(page, 'Fan Zone');
  await page.getByRole('button', { name: new RegExp(`^${name}, P`) }).click();
}

async function openZoneAs(page: Page, who: string, name: string) {
  await openAs(page, who);
  await openZone(page, name);
}

const openDoor = {
  _id: 'zone-open-door',
  name: 'The Open Door',
  cover: 'pennants',
  owner: 'theo',
  league: 'nfl',
};
const backRoom = { ...openDoor, _id: 'zone-back-room', name: 'The Back Room', isPrivate: true };

test('whoever follows a public zone is in at once, and may write there', async ({
  page,
  server,
}) => {
  await server.seed({ zones: [{ ...openDoor, with: 'amina' }] });
  await openZoneAs(page, 'maya', 'The Open Door');
  await expect(page.getByText('No Feeds Found')).toBeVisible();
  await expect(button(page, 'New post')).toBeHidden();
  await server.fail('/zone/follow', 500, 1);
  await press(page, 'Follow');
  await expect(page.getByText('The server is taking a time-out.')).toBeVisible();
  await press(page, 'Fan zone options');
  await press(page, 'View Details');
  await expect(page.getByText('No Live Match')).toBeVisible();
  await server.fail('/zone/zone-open-door', 500, 1);
  await press(page, 'Follow');
  await expect(button(page, 'Unfollow')).toBeVisible();
  await press(page, 'Back');
  await expect(followers(page, 2)).toBeVisible();

  await button(page, 'Chat').dblclick();
  await expect(page.getByText('Say Hello!')).toBeVisible();
  await press(page, 'Back');

  await press(page, 'New post');
  await field(page, "What's on your mind?").fill('Is this seat taken?');
  await press(page, 'Post');
  await expect(post(page, 'Is this seat taken?')).toBeVisible();
  await openPostMenu(page, 'Is this seat taken?');
  await press(page, 'Delete');
  await press(page, 'Yes, Delete');
  await expect(page.getByText('Post deleted successfully.')).toBeVisible();
  await expect(page.getByText('No Feeds Found')).toBeVisible();

  await press(page, 'Back');
  await expect(
    page.getByRole('button', { name: 'The Open Door, Public, 2 followers' }),
  ).toBeVisible();
});

test('a private zone shows nothing of its inside until its owner has let one in', async ({
  page,
  server,
  newPhone,
}) => {
  await server.seed({
    zones: [backRoom],
    posts: [{ by: 'theo', text: 'Nobody hears us here.', zone: backRoom._id }],
  });
  await openZoneAs(page, 'maya', 'The Back Room');
  await press(page, 'Follow');
  await expect(button(page, 'Cancel Request')).toBeVisible();
  await expect(page.getByText('This zone is private')).toBeVisible();
  for (const inside of ['Chat', 'Fan zone options', 'New post']) {
    await expect(button(page, inside)).toBeHidden();
  }

  const theo = await newPhone();
  await openZoneAs(theo, 'theo', 'The Back Room');
  await press(theo, 'Fan zone options');
  await theo.getByRole('button', { name: /^Requests/ }).click();
  await expect(theo.getByText('Total Requests : 1')).toBeVisible();
  await server.waitForPhones(2);
  await press(page, 'Cancel Request');
  await expect(button(page, 'Follow')).toBeVisible();
  await press(theo, 'Accept');
  await expect(theo.getByText('This request has been answered or taken back.')).toBeVisible();
  await expect(theo.getByText('No requests found')).toBeVisible();

  await pressAgain(page, 'Follow', button(page, 'Cancel Request'));
  await press(theo, 'Accept');
  await expect(theo.getByText('Maya is in.')).toBeVisible();
  await expect(followers(theo, 1)).toBeVisible();
  await theo.close();
  await expect(button(page, 'Unfollow')).toBeVisible();

  await press(page, 'Back');
  await openZone(page, 'The Back Room');
  await expect(post(page, 'Nobody hears us here.')).toBeVisible();
  await press(page, 'Unfollow');
  await expect(page.getByText('This zone is private')).toBeVisible();
  await expect(post(page, 'Nobody hears us here.')).toBeHidden();
});

test('an owner who opens her zone while she lets somebody in finds them there in the end', async ({
  page,
}) => {
  await openAs(page, 'maya');
  await bell(page).click();
  const letGo = await holdBack(page, '/zone/acceptRejectFollowRequest');
  const request = page.getByRole('group', { name: /^Rafa/ }).first();
  await request.getByRole('button', { name: 'Accept' }).click();
  await press(page, 'Back');
  await openTab(page, 'Fan Zone');
  await openTab(page, 'Zones I Created');
  await zone(page, 'Front Row Rumours').click();
  await expect(followers(page, 1)).toBeVisible();
  letGo();
  await expect(followers(page, 2)).toBeVisible();
});

test('who comes to a zone that was public a moment ago asks to be let in, and the other way round', async ({
  page,
  server,
  newPhone,
}) => {
  await server.seed({ zones: [{ ...openDoor, description: 'Come in.' }] });
  const theo = await newPhone();
  await openZoneAs(theo, 'theo', 'The Open Door');
  const turn = async (from: string, to: string) => {
    await press(theo, 'Fan zone options');
    await press(theo, 'Edit Details');
    await press(theo, `Privacy, ${from}`);
    await theo.getByRole('checkbox', { name: to }).click();
    await press(theo, 'Edit Fan Zone');
    await expect(theo.getByText(to, { exact: true }).last()).toBeVisible();
  };

  await openZoneAs(page, 'maya', 'The Open Door');
  await expect(button(page, 'Follow')).toBeVisible();
  await turn('Public', 'Private');
  await press(page, 'Follow');
  await expect(page.getByText('Its owner has to let you in.')).toBeVisible();
  await expect(page.getByText('This zone is private')).toBeVisible();
  await turn('Private', 'Public');
  await press(page, 'Follow');
  await expect(button(page, 'Unfollow')).toBeVisible();
});

test('no way leads a post of a fan zone out of it, nor one of its photos', async ({
  page,
  server,
}) => {
  const text = 'Nobody hears us here, @maya.';
  await server.seed({
    zones: [{ ...backRoom, with: 'maya' }],
    posts: [{ by: 'theo', text, photos: 'scarves tip-off', zone: backRoom._id }],
  });
  await openAs(page, 'maya');
  await bell(page).click();
  await page.getByRole('group', { name: 'Theo mentioned you' }).first().getByRole('link').click();
  await expect(button(page, 'Flag, 0')).toBeVisible();
  await openPostMenu(page, 'Nobody hears us here');
  await expect(button(page, 'Report Post')).toBeVisible();
  await expect(button(page, 'Share via')).toBeHidden();
  const report = async () => {
    await press(page, 'Report Post');
    await page.getByRole('radio', { name: 'Spam' }).click();
    await field(page, 'Additional Info').fill('I hear you.');
    await press(page, 'Report');
  };
  await report();
  await expect(button(page, 'Flag, 1')).toBeVisible();
  await openPostMenu(page, 'Nobody hears us here');
  await report();
  await expect(page.getByText('You have reported this post already.')).toBeVisible();
  const photoLoaded = page.waitForResponse(/-media-1$/);
  await page.getByRole('button', { name: 'Open the photo' }).first().click();
  await (await photoLoaded).finished();
  await expect(page.getByRole('button', { name: /^Comment/ }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Share/ })).toBeHidden();
});

test('45 posts are read to their end, with a visit to an author in the middle', async ({
  page,
  server,
}) => {
  const posts = Array.from({ length: 45 }, (_, index) => ({
    by: 'theo',
    text: `No. ${index + 1}.`,
    zone: openDoor._id,
  }));
  await server.seed({ zones: [{ ...openDoor, with: 'maya' }], posts });
  await openZoneAs(page, 'maya', 'The Open Door');
  await scrollToPost(page, 'No. 25.');
  await post(page, 'No. 25.').getByRole('button', { name: 'Theo' }).first().click();
  await expect(page.getByRole('heading', { name: 'Theo' }).last()).toBeVisible();
  await press(page, 'Back');
  await expect(post(page, 'No. 25.')).toBeInViewport();
  await scrollToPost(page, 'No. 45.');

  // Between posts as short as these the button finds no room, but must not look for it above the screen.
  await post(page, 'No. 45.').hover();
  await page.mouse.wheel(0, -100);
  await press(page, 'New post');
  await expect(field(page, "What's on your mind?")).toBeVisible();
});

test('a zone is reported once, however often one presses, and its owner sees by whom', async ({
  page,
  server,
  newPhone,
}) => {
  await server.seed({ zones: [openDoor] });
  await server.delay('/zone/report', 500, 1);
  await openZoneAs(page, 'maya', 'The Open Door');
  await press(page, 'Fan zone options');
  await press(page, 'Report Fan zone');
  await page.getByRole('radio', { name: 'Spam' }).click();
  await field(page, 'Additional Info').fill('It is draughty.');
  await button(page, 'Report').dblclick();
  await expect(page.getByText('Fanzone has been reported successfully')).toBeVisible();
  await expect(button(page, 'Report')).toBeHidden();

  const theo = await newPhone();
  await openZoneAs(theo, 'theo', 'The Open Door');
  await press(theo, 'Fan zone options');
  await press(theo, 'Flags Reported');
  await expect(theo.getByText('Total Reports : 1')).toBeVisible();
  await expect(theo.getByText('Description: It is draughty.')).toBeVisible();
});

test('without a network no public zone calls itself private, and nothing is awaited for ever', async ({
  page,
  context,
  server,
}) => {
  await server.seed({
    zones: [openDoor, backRoom],
    posts: [{ by: 'theo', text: 'Mind the step.', zone: openDoor._id }],
  });
  await openAs(page, 'maya');
  await openTab(page, 'Fan Zone');
  await expect(page.getByRole('button', { name: /^The Open Door/ })).toBeVisible();
  await context.setOffline(true);
  for (const name of ['The Back Room', 'The Open Door']) {
    await openZone(page, name);
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeHidden();
    await expect(page.getByText('This zone is private')).toBeHidden();
    if (name === 'The Back Room') await press(page, 'Back');
  }
  await context.setOffline(false);
  await expect(post(page, 'Mind the step.')).toBeVisible();
});
